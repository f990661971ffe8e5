/*
 * Draws the small illustrations for empty lists, rewards, teams and product pages as SVG strings.
 * Helpers build the motifs that recur (bag, map pin, receipt), and the table at the end combines
 * them with brand colors and logos under the file names. Shapes are painted in the order in which
 * they are joined, so whatever belongs on top comes last. Shapes inside `withOutline` inherit its
 * stroke unless they set their own.
 */
import { mervosMark, nobixMark, zaqMark } from '../../mobile/src/assets/images/logoShapes.ts';
import { disc, logoAt, mervosColors, nobixColors, picture, shape, withOutline, zaqColors } from './svg.mjs';

/**
 * Centered at x = 32. Where it is enlarged 1.3 times, the shift of -9.6 brings that center back to
 * 32, because 32 × 1.3 - 9.6 = 32.
 */
const STAR = 'm32 17 4.2 8.9 9.8 1.3-7.2 6.7 1.8 9.7-8.6-4.7-8.6 4.7 1.8-9.7-7.2-6.7 9.8-1.3z';
/**
 * The round head has its center at (32, 26) and a radius of 21, so signs for the pin are drawn
 * around that point. The tip is at (32, 61).
 */
const PIN = 'M32 61C18 47 11 37 11 26a21 21 0 0 1 42 0c0 11-7 21-21 35z';
/**
 * Set on a shape itself, this beats the stroke inherited from the outline group.
 */
const WHITE_LINE = 'stroke="#fff"';

/**
 * At 4.5 pixels per unit, the PNG is 288 pixels wide and high.
 */
const square = (body) => picture(64, 64, body, 4.5);

/**
 * Returns loose shapes instead of a picture, so that the bag can stand alone or be moved beside
 * the cup. The logo stays outside the outline group, or it would get a thick stroke, too.
 */
const bag = (ink, paper, mark, markColor) =>
  withOutline(ink, shape('M13 18h38l3 42H10z', paper), shape('M23 24V13a9 9 0 0 1 18 0v11')) +
  logoAt(mark, 32, 42, 22, markColor);

/**
 * The sign follows the pin, which would otherwise cover it, and shares its black outline by
 * default.
 */
const pinWith = (sign, color = zaqColors.yellow) => square(withOutline(zaqColors.black, shape(PIN, color), sign));

/**
 * The colored disc has no outline and is centered at (22.5, 43). `sign` must fit around that
 * point: the tick runs from x = 16.5 to 28.5.
 */
const receiptWith = (color, sign) =>
  picture(
    45,
    72,
    withOutline(
      zaqColors.black,
      shape('M2 3h41v66l-7-4-7 4-6.5-4-6.5 4-7-4-7 4z', zaqColors.white),
      shape('M10 13h25M10 21h16'),
      disc(22.5, 43, 13, color, 'stroke="none"'),
      shape(sign, 'none', WHITE_LINE),
    ),
  );

/**
 * Already placed for the picture that is 120 wide: it starts at x = 68, just right of the moved
 * bag, which ends at 66. The straw comes first so that the lid covers its lower end.
 */
const cup = withOutline(
  nobixColors.midnight,
  shape('m85 27 3-19 9-3'),
  shape('M70 31h28l-4 43H74z', nobixColors.cherry),
  shape('M68 26h32v5H68z', nobixColors.white),
);

/** As SVG, by file name. */
export const illustrations = {
  'EmptyContainer/mervos_empty_container': square(
    bag(mervosColors.redDark, mervosColors.cream, mervosMark, mervosColors.passionRed),
  ),
  'EmptyContainer/zaq_empty_container': square(bag(zaqColors.black, zaqColors.yellow, zaqMark, zaqColors.black)),
  'EmptyContainer/nobix_empty_container': square(
    bag(nobixColors.midnight, nobixColors.frost, nobixMark, nobixColors.white),
  ),
  'EmptyContainer/nobix_bag_empty_container': picture(
    120,
    84,
    disc(60, 42, 42, nobixColors.frostbite) +
      `<g transform="translate(12 14)">${bag(nobixColors.midnight, nobixColors.frost, nobixMark, nobixColors.white)}</g>` +
      cup +
      disc(12, 26, 3, nobixColors.lemonade) +
      disc(110, 48, 2.5, nobixColors.frost) +
      disc(22, 12, 1.8, nobixColors.cherry),
    5,
  ),
  'EmptyContainer/empty_deals_container': square(
    withOutline(
      mervosColors.redDark,
      shape('M5 5h25l29 29a3 3 0 0 1 0 4L38 59a3 3 0 0 1-4 0L5 30z', mervosColors.cream),
      disc(16, 16, 3.5, mervosColors.white),
    ) + withOutline(mervosColors.passionRed, shape('M34 24v20'), disc(26, 34, 3.2, 'none'), disc(42, 34, 3.2, 'none')),
  ),
  'Rewards/successful_scan': receiptWith(zaqColors.green, 'm16.5 43 4 4 8-8'),
  'Rewards/unsuccessful_scan': receiptWith(zaqColors.red, 'm18 38.5 9 9m0-9-9 9'),
  'Rewards/checkin_pending_icon': pinWith(disc(32, 26, 12, zaqColors.white) + shape('M32 19v7l5 3')),
  'Rewards/checkin_finished_icon': pinWith(shape('m22 27 7 7 13-14', 'none', 'stroke-width="4"')),
  'Rewards/checkin_failure_icon': pinWith(
    shape('m24 18 16 16m0-16L24 34', 'none', `${WHITE_LINE} stroke-width="4"`),
    zaqColors.red,
  ),
  'Rewards/change_location_icon': pinWith(shape('M22 21h20l-5-5M42 31H22l5 5')),
  'ExploreMore/beerImage': square(
    withOutline(
      zaqColors.black,
      shape('M44 26h7a5 5 0 0 1 5 5v13a5 5 0 0 1-5 5h-7'),
      shape('M12 20h32v39H12z', zaqColors.yellow),
      shape('M13 23a7 7 0 0 1 2-14 10 10 0 0 1 17-1c8-4 17 4 12 15z', zaqColors.white),
      shape('M23 32v18m10-18v18'),
    ),
  ),
  'MyTeams/banner-icon': square(
    withOutline(zaqColors.yellow, shape('M10 5v55'), shape('M10 9 59 26 10 43z', zaqColors.yellow)) +
      logoAt(zaqMark, 25, 26, 17, zaqColors.black),
  ),
  'PDPage/rewards_icon': picture(
    64,
    64,
    disc(32, 32, 32, nobixColors.cherry) +
      shape(STAR, nobixColors.white, 'transform="translate(-9.6 -8.6) scale(1.3)"'),
    1.5,
  ),
};
