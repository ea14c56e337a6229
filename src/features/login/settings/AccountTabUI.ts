/*
 * Lays out the account tab: a panel that scrolls a column of rows, and an arrow outside of it that
 * stays put. Small helpers build the rows, so that they share size, ground and place of the
 * button. Nothing reacts to a tap here; `AccountTab` extends the class and reaches the nodes by
 * their `var` names.
 */
import { type Description, node } from '../../../engine/layout/description';
import { viewLayout } from '../../../engine/layout/layout';
import { button, pillButton } from '../../../kit/buttons';
import { box, picture, SCROLLS } from '../../../kit/panels';
import { COLOR } from '../../../kit/style';
import { label } from '../../../kit/text';
import { PAGE } from './NewSettingDialogUI';

const { width } = PAGE;
/**
 * With the space of 8 in the column, a row begins every 84.
 */
const ROW = { width, height: 76 };
/** Where the middle of each row's button lies. */
const BUTTON = { width: 160, x: width - 110, y: 40, size: 28 };

/** What belongs together stands on ground of one colour. */
const GROUND = { access: '#ffe6d6', play: '#ece4ff', rules: '#dff4ff', contact: '#e2f8d0' };

/**
 * Only a row that has to be hidden or removed later needs a `name`. The ground comes first, so
 * that the icon and texts lie on top of it. `C` keeps the exact types of the further children, and
 * with them the names given inside the row.
 */
const row = <const V extends string | undefined = undefined, const C extends readonly Description[] = []>(
  { name, icon, text, about }: { name?: V; icon: string; text: string; about: keyof typeof GROUND },
  ...more: C
) =>
  box(
    { var: name, ...ROW },
    node('Rect', { ...ROW, radius: 26, fillColor: GROUND[about] }),
    picture(`img/setting/${icon}.png`, { x: 20, y: 8, width: 60, height: 60 }),
    label({ text, x: 104, y: 20, size: 28, bold: true }),
    ...more,
  );

/**
 * The button's middle is 110 from the right edge and half its width is 80, which leaves 30 free
 * beside it.
 */
const action = <const V extends string>(name: V, text: string, tone: 'green' | 'blue' = 'green') =>
  pillButton({ var: name, text, tone, ...BUTTON });

/**
 * To be spread before whatever differs: the countdown gives its own `color` after it, and the
 * later one wins.
 */
const remark = { x: 420, y: 24, size: 24, color: COLOR.soft };

/**
 * The panel has no height here; the dialog sets it to fit the screen. In `logoffBox` the two
 * buttons are centred as a pair: measured from the middle, the first reaches from -185 to 5 and
 * the second from 25 to 185. Their `x` and `width` must follow the spread of BUTTON to take
 * effect.
 */
export class AccountTabUI extends viewLayout(
  box(
    {},
    node(
      'Panel',
      { var: 'panel', width, ...SCROLLS },
      node(
        'VBox',
        { width, space: 8 },
        row(
          { name: 'resetAccountBox', icon: 'reset', text: '重置账号数据', about: 'access' },
          label({ var: 'resetTimeTxt', ...remark, color: '#e0781a' }),
          action('resetAccountBtn', '重置', 'blue'),
        ),
        row({ icon: 'password', text: '重置密码', about: 'access' }, action('resetPassBtn', '重置', 'blue')),
        row({ icon: 'story', text: '剧情回顾', about: 'play' }, action('showStoryBtn', '回顾')),
        row(
          { icon: 'role', text: '切换角色', about: 'play' },
          label({ text: '10000金币切换角色', ...remark }),
          action('changeBtn', '切换', 'blue'),
        ),
        row(
          { name: 'agreementItem', icon: 'agreement', text: '用户协议', about: 'rules' },
          action('agreementBtn', '查看'),
        ),
        row(
          { icon: 'phone', text: '绑定手机号', about: 'contact' },
          label({ var: 'bindMobileTxt', ...remark }),
          action('bindPhoneBtn', '绑定'),
        ),
        row({ icon: 'policy', text: '用户隐私政策', about: 'rules' }, action('policyBtn', '查看')),
        row({ icon: 'advice', text: '意见反馈', about: 'contact' }, action('adviceBtn', '反馈')),
        row({ icon: 'account', text: '账号管理', about: 'access' }, action('accountSetBtn', '查看', 'blue')),
        box(
          { var: 'logoffBox', ...ROW },
          // The button stands beside the column of buttons: the row scrolls to where the finger has just tapped.
          pillButton({ var: 'logoffBtn', text: '注销账号', ...BUTTON, x: width / 2 - 90, width: 190 }),
          pillButton({ var: 'hideLogoffBtn', text: '取消', tone: 'blue', ...BUTTON, x: width / 2 + 105 }),
        ),
        box(
          { width, height: 82 },
          pillButton({ var: 'logoutBtn', text: '退出登录', tone: 'blue', width: 300, x: width / 2, y: 42 }),
          label({ var: 'versionTxt', x: width - 24, y: 28, anchorX: 1, size: 22, color: COLOR.soft }),
        ),
      ),
    ),
    button('img/dialog/next.png', { var: 'moreBtn', x: width / 2, rotation: 90 }),
  ),
) {}
