import { zaqBrandColors } from '../../theme/colors/zaq';
import { constant, createAnimation, easeInOut, fill, type Layer, path } from './lottie';

// The flame's bottom is at the origin, so that it grows from the ground when it is scaled.
const flame = path([
  [0, 0, 80, 0, -80, 0],
  [-135, -130, 0, 75, 0, -60],
  [-85, -260, -22, 30, 6, 28],
  [-55, -212, -18, -12, 4, -80],
  [25, -400, -62, 42, -4, 115],
  [135, -130, 0, -115, 0, 75],
]);

function tongue(color: string, size: number, delay: number): Layer {
  const flicker = [24, 33, 42, 51, 60].map((frame, beat): [number, number[]] => [
    frame + delay,
    beat % 2 ? [size * 0.96, size * 1.06] : [size * 1.03, size * 0.95],
  ]);
  return {
    shapes: [flame, fill(color)],
    position: constant([256, 476]),
    scale: easeInOut([delay, [0, 0]], [delay + 13, [size, size * 1.12]], ...flicker, [79, [size, size]]),
  };
}

/** For the message that the customer has reached the elite tier. */
export const BigFlame = createAnimation({ name: 'lfvideo2lottie', frameRate: 23, frames: 80, size: 512 }, [
  tongue(zaqBrandColors.yellow, 42, 6),
  tongue(zaqBrandColors.blue, 72, 3),
  tongue(zaqBrandColors.hotRed, 100, 0),
]);
