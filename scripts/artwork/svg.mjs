import { mervosBrandColors } from '../../mobile/src/theme/colors/mervos.ts';
import { nobixBrandColors } from '../../mobile/src/theme/colors/nobix.ts';
import { zaqBrandColors } from '../../mobile/src/theme/colors/zaq.ts';

export const mervosColors = { ...mervosBrandColors, cream: '#FBF1E4' };
/** The color that the app's theme calls `blue` is an orange. */
export const zaqColors = { ...zaqBrandColors, orange: zaqBrandColors.blue };
export const nobixColors = nobixBrandColors;

/** `pixelsPerPoint` is the resolution of the PNG file. */
export const picture = (width, height, body, pixelsPerPoint = 3) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width * pixelsPerPoint}" height="${height * pixelsPerPoint}" viewBox="0 0 ${width} ${height}">${body}</svg>`;

export const solidBackground = (color) => `<rect width="100%" height="100%" fill="${color}"/>`;
/** `more` has further attributes, such as `transform="…"`. */
export const shape = (path, fill = 'none', more = '') => `<path d="${path}" fill="${fill}" ${more}/>`;
export const disc = (x, y, radius, fill, more = '') =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}" ${more}/>`;

export const withOutline = (ink, ...shapes) =>
  `<g stroke="${ink}" stroke-width="2.4" stroke-linecap="round" stroke-linejoin="round">${shapes.join('')}</g>`;

/** `x` and `y` are the logo's center. */
export function logoAt(logo, x, y, width, fill) {
  const place = `translate(${x} ${y}) scale(${width / logo.width}) translate(${-logo.width / 2} ${-logo.height / 2})`;
  return shape(logo.path, fill, `transform="${place}"`);
}
