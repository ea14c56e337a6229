import { quietButton } from '../../../kit/buttons';

const TOOL = { height: 56, size: 26 };
const GAP = 8;

/** Picks many words at once, and hides what they mean: in rows of `across`, each `width` wide. */
export const wordTools = (at: { x: number; y: number; width: number; across: 2 | 4; skin?: string }) => {
  const { skin = 'img/common/kk.png' } = at;
  const place = (index: number) => ({
    x: at.x + at.width / 2 + (index % at.across) * (at.width + GAP),
    width: at.width,
    ...TOOL,
    skin,
    y: at.y + TOOL.height / 2 + Math.floor(index / at.across) * (TOOL.height + GAP),
  });
  return [
    quietButton({ var: 'allSelect', text: '全选', ...place(0) }),
    quietButton({
      var: 'orderSelect',
      text: '顺选10个',
      ...place(1),
      // The hand has room between the button and what the owl says.
      handFrom: 'above',
      handAt: { scale: 0.75 },
    }),
    quietButton({ var: 'randomSelect', text: '随机10个', ...place(2) }),
    quietButton({ var: 'cnSwitch', switches: true, text: '关闭释义', textVar: 'cnWitchTxt', ...place(3) }),
  ] as const;
};
