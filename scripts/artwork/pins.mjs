/*
 * Draws the map pins of the three brands as SVG strings. All share one outline, designed on a grid
 * of 57 by 76, which `pin` scales to the wanted size together with the emblem in its head. Emblems
 * are therefore written in grid units, whatever the size of the finished pin.
 */
import { mervosMark, nobixMark, zaqMark } from '../../mobile/src/assets/images/logoShapes.ts';
import { disc, logoAt, mervosColors, nobixColors, picture, shape, zaqColors } from './svg.mjs';

/**
 * The head is a circle around (28.5, 28.5), where the emblems are centered, and the tip is at y =
 * 74.
 */
const OUTLINE = 'M28.5 74C12 58 2 44 2 28.5a26.5 26.5 0 0 1 53 0C55 44 45 58 28.5 74z';
const HOUSE = 'M28.5 14 44 28h-4v14h-8v-9h-7v9h-8V28h-4z';

/**
 * The height sets the scale, and spare width is split between both sides. For 34 by 42, the scale
 * is 0.55 and the pin 31.5 wide, which leaves 1.25 on each side.
 */
function pin(width, height, color, emblem) {
  const scale = height / 76;
  const body = shape(OUTLINE, color, 'stroke="#fff" stroke-width="2.5" stroke-linejoin="round"') + emblem;
  return picture(width, height, `<g transform="translate(${(width - 57 * scale) / 2}) scale(${scale})">${body}</g>`);
}

const mark = (logo, color) => logoAt(logo, 28.5, 28.5, 32, color);
/**
 * For small pins: at a height of 32, its radius shrinks to about 4.2.
 */
const dot = (color) => disc(28.5, 28.5, 10, color);

/** As SVG, by file name. */
export const pins = {
  'MapPins/store_pin_Mervos': pin(24, 32, mervosColors.mediumRed, dot(mervosColors.white)),
  'MapPins/store_pin_ZAQ': pin(24, 32, zaqColors.black, dot(zaqColors.yellow)),
  'MapPins/store_pin_Nobix': pin(34, 42, nobixColors.midnight, ''),
  'MapPins/store_focused_pin_Mervos': pin(57, 76, mervosColors.passionRed, mark(mervosMark, mervosColors.white)),
  'MapPins/store_focused_pin_ZAQ': pin(57, 76, zaqColors.yellow, mark(zaqMark, zaqColors.black)),
  'MapPins/store_focused_pin_Nobix': pin(59, 76, nobixColors.cherry, mark(nobixMark, nobixColors.white)),
  'MapPins/checkout_pin_Nobix': pin(59, 76, nobixColors.midnight, mark(nobixMark, nobixColors.white)),
  // Marks the delivery address. The Mervos app uses this pin, too, so don't add ZAQ's yellow.
  'MapPins/favorite_pin_ZAQ': pin(57, 76, zaqColors.black, shape(HOUSE, zaqColors.white)),
  'MapPins/favorite_pin_Nobix': pin(59, 76, nobixColors.sky, shape(HOUSE, nobixColors.white)),
};
