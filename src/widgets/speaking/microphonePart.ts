import { node } from '../../engine/layout/description';
import { box } from '../../kit/panels';
import { COLOR } from '../../kit/style';
import { label } from '../../kit/text';

/** The one thing to tap before a word is read. */
export const microphone = (at: { x: number; y: number }) =>
  box(
    { var: 'micBox', ...at },
    box({ var: 'wavesBox' }),
    node('Pie', { var: 'timePie', radius: 72, fillColor: '#ffb52e', startAngle: -90, endAngle: -90 }),
    node('Circle', { var: 'micGlow', radius: 66, fillColor: '#fff3cf' }),
    node('Box', { var: 'startRecord', x: -76, y: -76, width: 152, height: 152 }),
    node('Image', {
      var: 'loadingBox',
      skin: 'img/pronounce/ear.png',
      runtime: 'runTime/BreathLightRunTime',
      anchorX: 0.5,
      anchorY: 0.5,
      visible: false,
    }),
    label({ var: 'recordLabel', size: 22, color: COLOR.soft, y: 86, anchorX: 0.5, anchorY: 0.5 }),
  );
