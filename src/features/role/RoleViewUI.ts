import { prices } from '../../core/tables/prices';
import { node } from '../../engine/layout/description';
import { viewLayout } from '../../engine/layout/layout';
import { backButton, pillButton } from '../../kit/buttons';
import { BACKDROP, backdrop, box, MIDDLE, picture, SCREEN } from '../../kit/panels';
import { title } from '../../kit/text';

export type RoleId = 101 | 102 | 103;

/** Where the roles stand, from left to right. The role in front is nearer, so larger and lower. */
export const ROLE_PLACES = [
  { x: 287, y: 387, scaleX: 0.6, scaleY: 0.6 },
  { x: 644, y: 418, scaleX: 0.8, scaleY: 0.8 },
  { x: 1000, y: 381, scaleX: 0.6, scaleY: 0.6 },
];

/** How far the feet are below the middle of a role's box. */
const FEET = 145;

/** The area on which a role can be tapped: itself, its pet and the islet. */
const AREA = { x: -200, y: -270, width: 400, height: 500 };

const EDGE = '#0a3a5e';

const islet = ({ x, y, scaleX }: (typeof ROLE_PLACES)[0]) =>
  picture('img/role/islet.png', {
    x,
    y: y + FEET * scaleX,
    scaleX,
    scaleY: scaleX * 0.8,
    anchorX: 0.5,
    anchorY: 0.3,
  });

/** A child with the pet that comes along. */
const role = <const R extends string, const P extends string>(
  name: R,
  petBox: P,
  place: number,
  petPlace: { x: number; y: number },
) =>
  box(
    {
      var: name,
      name: name.replace('role', ''),
      hitArea: AREA,
      ...ROLE_PLACES[place],
      handFrom: 'below',
      handAt: { x: 110, y: 180, scale: 1.5 },
    },
    box({ name: 'aniBox', x: -80, y: FEET }),
    box({ var: petBox, ...petPlace }),
  );

/** Beside the button that pays: what another role costs, and what else it changes. */
const priceBox = box(
  { var: 'priceBox', x: 806, y: 634, visible: false },
  node('Rect', { x: -12, y: -32, width: 346, height: 98, radius: 30, fillColor: EDGE, alpha: 0.45 }),
  picture('img/common/金币.png', { x: 20, width: 40, height: 40, ...MIDDLE }),
  title({ text: `${prices.role.coins}`, x: 48, size: 32, anchorX: 0, edge: EDGE }),
  title({ text: '精灵和衣服也会一起变', y: 40, size: 28, anchorX: 0, edge: EDGE }),
);

export class RoleViewUI extends viewLayout(
  box(
    SCREEN,
    backdrop('img/role/bg_role.png'),
    ...ROLE_PLACES.map(islet),
    picture('img/role/xuanze.png', { var: 'titleImg', x: 650, y: 30, anchorX: 0.5 }),
    box(
      { var: 'ring' },
      role('role102', 'petBox102', 0, { x: 60, y: 135 }),
      role('role101', 'petBox101', 2, { x: 60, y: 135 }),
      role('role103', 'petBox103', 1, { x: 60, y: 145 }),
    ),
    pillButton({
      var: 'okBtn',
      textVar: 'okLabel',
      text: '创建角色',
      x: 650,
      y: 652,
      width: 260,
      height: 76,
      size: 36,
    }),
    priceBox,
    box({ var: 'topsp' }, box({ var: 'top_left' }, backButton({ var: 'returnBtn' }))),
    box(
      { var: 'showPetBox', visible: false, mouseEnabled: true, width: 1300, height: 700 },
      node('Rect', { var: 'selectBg', ...BACKDROP, fillColor: '#0a2540', alpha: 0.72 }),
      node('Animation', {
        var: 'petHalo',
        x: 650,
        y: 345,
        ...MIDDLE,
        width: 1000,
        height: 1000,
        scaleX: 0.6,
        scaleY: 0.6,
      }),
      title({ text: '获得精灵', x: 650, y: 76, size: 60 }),
      box({ var: 'selectPetBox', x: 650, y: 470 }),
      pillButton({ var: 'sureBtn', text: '确定', x: 650, y: 630, width: 240, height: 76, size: 36 }),
    ),
  ),
) {}
