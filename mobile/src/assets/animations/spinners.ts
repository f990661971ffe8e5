/*
 * Builds the loading animations of the three brands as Lottie data. Each layer joins shapes with a
 * position and, where needed, an opacity, scale or rotation that changes between keyframes. All of
 * them share one canvas and loop length, so every keyframe has to fit in that loop and the last
 * state must match the first, or the picture jumps.
 */
import { mervosBrandColors } from '../../theme/colors/mervos';
import { nobixBrandColors } from '../../theme/colors/nobix';
import { zaqBrandColors } from '../../theme/colors/zaq';
import { circle, constant, createAnimation, easeInOut, fill, linear, path, stroke, trimPath } from './lottie';

/**
 * 36 frames at 30 per second make a loop of 1.2 seconds. The keyframes below are absolute: the
 * last wisp ends at 8 + 28 = 36, so a shorter loop would cut it off.
 */
const LOOP = { frameRate: 30, frames: 36, size: 100 };
const CENTRE = constant([50, 50]);

/**
 * The first point is the lower end, because y grows downwards. Trimming therefore starts at the
 * bowl: with a delay of 4, the wisp grows upwards in frames 4 to 20 and vanishes from below in
 * frames 16 to 32.
 */
const wisp = path(
  [
    [0, 18, 0, 0, -9, -8],
    [0, 0, -8, 7, 8, -7],
    [0, -18, 9, 8],
  ],
  { closed: false },
);
const bowl = path([
  [-30, 0, 0, 14],
  [30, 0, 0, 0, 0, 14],
  [13, 25, 10, -4],
  [13, 29],
  [-13, 29],
  [-13, 25, 0, 0, -10, -4],
]);

/** Steam rises from a bowl. */
export const MervosSpinnerAnimation = createAnimation({ name: 'Mervos spinner', ...LOOP }, [
  ...[34, 50, 66].map((x) => ({
    shapes: [wisp, stroke(mervosBrandColors.passionRed, 5)],
    position: constant([x, 31]),
    opacity: constant(15),
  })),
  ...[0, 4, 8].map((delay, place) => ({
    shapes: [
      wisp,
      trimPath(easeInOut([delay + 12, 0], [delay + 28, 100]), easeInOut([delay, 0], [delay + 16, 100])),
      stroke(mervosBrandColors.passionRed, 5),
    ],
    position: constant([34 + 16 * place, 31]),
  })),
  { shapes: [bowl, fill(mervosBrandColors.mediumRed)], position: constant([50, 57]) },
]);

const slantedBar = path([
  [-2, -24],
  [14, -24],
  [2, 24],
  [-14, 24],
]);

/** Three slanted bars grow and shrink, one after the other. */
export const ZaqSpinnerAnimation = createAnimation(
  { name: 'ZAQ spinner', ...LOOP },
  [zaqBrandColors.yellow, zaqBrandColors.blue, zaqBrandColors.black].map((color, place) => ({
    shapes: [slantedBar, fill(color)],
    position: constant([28 + 22 * place, 50]),
    scale: easeInOut([5 * place, [65, 65]], [5 * place + 11, [110, 110]], [5 * place + 24, [65, 65]]),
  })),
);

/** Despite its name, not only for the menu: three balls of ice cream bounce. */
export const NobixMenuLoadingAnimation = createAnimation(
  { name: 'Nobix menu loading', ...LOOP },
  [nobixBrandColors.cherry, nobixBrandColors.frost, nobixBrandColors.lemonade].map((color, place) => {
    // The loader cuts off the animation's edges.
    const x = 39 + 11 * place;
    // The last ball rises from frame 10 to 20 and is down again at 30, before the loop ends.
    return {
      shapes: [circle(9), fill(color)],
      position: easeInOut([5 * place, [x, 53]], [5 * place + 10, [x, 43]], [5 * place + 20, [x, 53]]),
    };
  }),
);

/** For overlays: an arc that turns. */
export const NobixSpinnerAnimation = createAnimation({ name: 'Nobix spinner', ...LOOP }, [
  {
    shapes: [
      circle(64),
      trimPath(constant(0), easeInOut([0, 8], [18, 55], [36, 8])),
      stroke(nobixBrandColors.cherry, 10),
    ],
    position: CENTRE,
    rotation: linear([0, 0], [36, 360]),
  },
  { shapes: [circle(64), stroke(nobixBrandColors.frost, 10)], position: CENTRE, opacity: constant(45) },
]);
