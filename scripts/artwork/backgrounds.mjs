// Many of these pictures are behind text, so keep their patterns faint or near the edges.
import { nobixWordmark } from '../../mobile/src/assets/images/logoShapes.ts';
import { disc, logoAt, mervosColors, nobixColors, picture, shape, solidBackground, zaqColors } from './svg.mjs';

/**
 * In drawing units. At the resolution of 2 below, each PNG is 780 pixels wide.
 */
const WIDTH = 390;
/**
 * How far a stripe leans to the right per unit of height: 26.4 units in a picture 120 high.
 */
const SLANT = 0.22;

const background = (height, body) => picture(WIDTH, height, body, 2);

/** Faint slanted bands. `accents` are the colors of the bright ones at the right edge. */
function stripes(height, paper, band, accents = [zaqColors.yellow, zaqColors.orange, zaqColors.hotRed], floor = '') {
  // Starts at the bottom left corner of the stripe, at x = `foot`, and draws a parallelogram up to
  // the top edge.
  const stripe = (foot, width, color) =>
    shape(`M${foot} ${height}h${width}l${height * SLANT} ${-height}h${-width}z`, color);
  // The feet run from -190 to 342 in steps of 76, with gaps as wide as the bands. The start is far
  // to the left because tall pictures lean more: at 844 high, the first band's top begins near -4,
  // so the upper left corner isn't bare.
  const bands = Array.from({ length: 8 }, (_, place) => stripe(place * 76 - 190, 38, band));
  // The feet are at 358, 370 and 382. The stripes lean out of the picture, which crops them. An
  // empty `accents` draws none.
  const corner = accents.map((color, place) => stripe(WIDTH - 32 + place * 12, 8, color));
  // Later shapes cover earlier ones, so `floor` hides the feet of the bands but not the accents.
  return background(height, solidBackground(paper) + bands.join('') + floor + corner.join(''));
}

const darkStripes = (height) => stripes(height, zaqColors.black, '#3F3432');

/**
 * The discs are placed from the bottom edge, so a taller picture gains free space at the top.
 */
const bubbles = (height) =>
  solidBackground(nobixColors.frostbite) +
  disc(20, height + 10, 120, nobixColors.frost) +
  disc(380, height, 90, nobixColors.cherry) +
  disc(272, height - 34, 22, nobixColors.lemonade) +
  disc(344, height - 132, 14, nobixColors.frost) +
  disc(58, height - 146, 10, nobixColors.cherry) +
  disc(22, height - 178, 6, nobixColors.lemonade);

/**
 * Circles around the bottom right corner. Their opacities add up where they overlap: 25% in the
 * outer ring, about 44% in the middle one and 58% at the corner.
 */
const rings = (height) =>
  solidBackground(mervosColors.mediumRed) +
  [220, 160, 100].map((radius) => disc(WIDTH, height, radius, mervosColors.passionRed, 'opacity=".25"')).join('');

/** As SVG, by file name. */
export const backgrounds = {
  'EmptyContainer/bag_background': darkStripes(120),
  'Orders/background-zaq': darkStripes(225),
  'Account/zaqAccountBanner': darkStripes(140),
  'MFA/mfa_background': darkStripes(844),
  'MyTeams/earn50points': darkStripes(220),
  'Rewards/user_rewards_header_background': darkStripes(200),
  'Rewards/tkr-redeem-points-bg': darkStripes(160),
  // Dark behind white text, and yellow behind a dark link.
  'Rewards/tkr-base-tier-bg': stripes(
    355,
    zaqColors.black,
    '#3F3432',
    [],
    shape(`M0 262L${WIDTH} 214V355H0z`, zaqColors.yellow),
  ),
  'Rewards/tkr-elite-tier-bg': stripes(371, zaqColors.brown, '#5C0A0D'),
  'Rewards/score-rewards-bg': stripes(200, zaqColors.yellow, '#FFCC1F', []),
  'MainBanner/banner-background': background(260, rings(260)),
  'Placeholder/nobix_home_banner_placeholder': background(
    260,
    bubbles(260) + logoAt(nobixWordmark, 195, 100, 150, nobixColors.cherry),
  ),
  'Placeholder/nobix-background-auth0': background(420, bubbles(420)),
};
