/*
 * Lays out one prize across the middle of the screen, with its name above and its count at the
 * lower right. The picture starts empty and the count hidden.
 */
import { layout } from '../../engine/layout/layout';
import { closeButton } from '../../kit/buttons';
import { box, picture, SCREEN } from '../../kit/panels';
import { title } from '../../kit/text';

/**
 * Anchored in the middle, the band of 2600 reaches from 650 - 1300 = -650 to 1950.
 */
const MIDDLE = { x: 650, anchorX: 0.5, anchorY: 0.5 };

export class MarketAwardDialogUI extends layout(
  box(
    SCREEN,
    // From edge to edge, also of a window much wider than the design.
    picture('img/market/组74.png', { ...MIDDLE, y: 360, width: 2600, height: 300 }),
    picture('img/market/获得奖励.png', { var: 'titleImg', ...MIDDLE, y: 210 }),
    title({ var: 'nameTxt', x: 650, y: 284, size: 28 }),
    picture('', { var: 'propImg', ...MIDDLE, y: 376, width: 120, height: 120 }),
    title({ var: 'numTxt', x: 720, y: 424, size: 30, visible: false }),
    closeButton({ x: 650, y: 540 }),
  ),
) {}
