/*
 * Pops up a heart while a ring spreads and fades behind it, all within one second (25 frames at 25
 * per second).
 */
import { colors } from '../../theme/colors/colors';
import { circle, constant, createAnimation, easeInOut, fill, path, stroke } from './lottie';

/**
 * Half of the size of 900, so both layers grow from the middle.
 */
const CENTRE = constant([450, 450]);

const heart = path([
  [0, 300, 110, -70, -110, -70],
  [-330, -100, 0, 190, 0, -105],
  [-160, -280, -95, 0, 70, 0],
  [0, -185, -30, -58, 30, -58],
  [160, -280, -70, 0, 95, 0],
  [330, -100, 0, -105, 0, 190],
]);

export const FavoriteIconAnimation = createAnimation({ name: 'lfvideo2lottie', frameRate: 25, frames: 25, size: 900 }, [
  {
    shapes: [heart, fill(colors.primary)],
    position: CENTRE,
    scale: easeInOut([0, [0, 0]], [9, [120, 120]], [15, [90, 90]], [21, [100, 100]]),
  },
  {
    shapes: [circle(840), stroke(colors.primary, 40)],
    position: CENTRE,
    scale: easeInOut([2, [20, 20]], [16, [100, 100]]),
    opacity: easeInOut([6, 70], [16, 0]),
  },
]);
