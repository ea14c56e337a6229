import { type PointerEvent, startDrag } from '../../engine/pointer';
import { stage } from '../../engine/stage';
import { TimeFormat } from '../../text/TimeFormat';
import type { CustomVideoUI } from './CustomVideoUI';

const MARKER_Y = 11;

/** A player with the film that its time bar shows. Times are in seconds. */
interface Player extends CustomVideoUI {
  currentTime: number;
  totalTime: number;
  isDraging: boolean;
  play(): void;
  pause(): void;
}

const minutes = (seconds: number) => TimeFormat.format(TimeFormat.TimeEnum.mmss, seconds);

/** Shows where the film stands. */
export function drawTime({ currentTime, totalTime, timeTxt, timebarBg, timeBar, posflag }: Player) {
  timeTxt.text = `${minutes(currentTime)} / ${minutes(totalTime)}`;
  const part = totalTime ? Math.min(currentTime / totalTime, 1) : 0;
  posflag.x = timebarBg.width * part;
  timeBar.width = Math.max(posflag.x, 1);
}

/** A tap on the bar takes the film there, and so does a drag of its marker, which then lets it play. */
export function letWind(player: Player) {
  const { timebarBg, posflag } = player;

  const windTo = (x: number) => {
    player.currentTime = player.totalTime * Math.min(Math.max(x / timebarBg.width, 0), 1);
  };
  const tapped = ({ target, x, y }: PointerEvent) => {
    if (target === timebarBg) windTo(timebarBg.fromStage(x, y).x);
  };
  const taken = () => {
    player.isDraging = true;
    player.pause();
    startDrag(posflag, { x: 0, y: MARKER_Y, width: timebarBg.width, height: 0 });
    stage.once('up', dropped, player);
  };
  const dropped = () => {
    player.isDraging = false;
    windTo(posflag.x);
    player.play();
  };

  timebarBg.on('click', tapped, player);
  posflag.on('down', taken, player);
}
