/*
 * Lays out a pet as seven equal squares on one spot: the body and six for equipment.
 */
import { viewLayout } from '../engine/layout/layout';
import { box, picture } from '../kit/panels';

/** All pictures of a pet are squares that fit onto each other. */
const square = { x: 50, width: 243, height: 243 };

/**
 * The squares are centred: 50 + 243 + 50 = 343. The anchor is the middle of the bottom edge.
 */
export class PetUI extends viewLayout(
  box(
    { width: 343, height: 243, anchorX: 0.5, anchorY: 1 },
    picture('', { var: 'petImg', ...square }),
    picture('', { var: 'equipImg1', ...square }),
    picture('', { var: 'equipImg2', ...square }),
    picture('', { var: 'equipImg3', ...square }),
    picture('', { var: 'equipImg4', ...square }),
    picture('', { var: 'equipImg5', ...square }),
    picture('', { var: 'equipImg6', ...square }),
  ),
) {}
