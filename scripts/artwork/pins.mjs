import { mervosMark, nobixMark, zaqMark } from '../../mobile/src/assets/images/logoShapes.ts';
import { disc, logoAt, mervos, nobix, picture, shape, zaq } from './svg.mjs';

const OUTLINE = 'M28.5 74C12 58 2 44 2 28.5a26.5 26.5 0 0 1 53 0C55 44 45 58 28.5 74z';
const HOUSE = 'M28.5 14 44 28h-4v14h-8v-9h-7v9h-8V28h-4z';

function pin(width, height, color, emblem) {
  const scale = height / 76;
  const body = shape(OUTLINE, color, 'stroke="#fff" stroke-width="2.5" stroke-linejoin="round"') + emblem;
  return picture(width, height, `<g transform="translate(${(width - 57 * scale) / 2}) scale(${scale})">${body}</g>`);
}

const mark = (logo, color) => logoAt(logo, 28.5, 28.5, 32, color);
const dot = (color) => disc(28.5, 28.5, 10, color);

export const pins = {
  'MapPins/store_pin_Mervos': pin(24, 32, mervos.mediumRed, dot(mervos.white)),
  'MapPins/store_pin_ZAQ': pin(24, 32, zaq.black, dot(zaq.yellow)),
  'MapPins/store_pin_Nobix': pin(34, 42, nobix.midnight, ''),
  'MapPins/store_focused_pin_Mervos': pin(57, 76, mervos.passionRed, mark(mervosMark, mervos.white)),
  'MapPins/store_focused_pin_ZAQ': pin(57, 76, zaq.yellow, mark(zaqMark, zaq.black)),
  'MapPins/store_focused_pin_Nobix': pin(59, 76, nobix.cherry, mark(nobixMark, nobix.white)),
  'MapPins/checkout_pin_Nobix': pin(59, 76, nobix.midnight, mark(nobixMark, nobix.white)),
  // Marks the delivery address, for Mervo's too: hence no yellow.
  'MapPins/favorite_pin_ZAQ': pin(57, 76, zaq.black, shape(HOUSE, zaq.white)),
  'MapPins/favorite_pin_Nobix': pin(59, 76, nobix.sky, shape(HOUSE, nobix.white)),
};
