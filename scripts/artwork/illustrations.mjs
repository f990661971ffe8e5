import { mervosMark, nobixMark, zaqMark } from '../../mobile/src/assets/images/logoShapes.ts';
import { disc, inked, logoAt, mervos, nobix, picture, shape, zaq } from './svg.mjs';

const STAR = 'm32 17 4.2 8.9 9.8 1.3-7.2 6.7 1.8 9.7-8.6-4.7-8.6 4.7 1.8-9.7-7.2-6.7 9.8-1.3z';
const PIN = 'M32 61C18 47 11 37 11 26a21 21 0 0 1 42 0c0 11-7 21-21 35z';
const WHITE_LINE = 'stroke="#fff"';

const square = (body) => picture(64, 64, body, 4.5);

const bag = (ink, paper, mark, markColor) =>
  inked(ink, shape('M13 18h38l3 42H10z', paper), shape('M23 24V13a9 9 0 0 1 18 0v11')) +
  logoAt(mark, 32, 42, 22, markColor);

const pinWith = (sign, color = zaq.yellow) => square(inked(zaq.black, shape(PIN, color), sign));

const receiptWith = (color, sign) =>
  picture(
    45,
    72,
    inked(
      zaq.black,
      shape('M2 3h41v66l-7-4-7 4-6.5-4-6.5 4-7-4-7 4z', zaq.white),
      shape('M10 13h25M10 21h16'),
      disc(22.5, 43, 13, color, 'stroke="none"'),
      shape(sign, 'none', WHITE_LINE),
    ),
  );

const cup = inked(
  nobix.midnight,
  shape('m85 27 3-19 9-3'),
  shape('M70 31h28l-4 43H74z', nobix.cherry),
  shape('M68 26h32v5H68z', nobix.white),
);

export const illustrations = {
  'EmptyContainer/mervos_empty_container': square(bag(mervos.redDark, mervos.cream, mervosMark, mervos.passionRed)),
  'EmptyContainer/zaq_empty_container': square(bag(zaq.black, zaq.yellow, zaqMark, zaq.black)),
  'EmptyContainer/nobix_empty_container': square(bag(nobix.midnight, nobix.frost, nobixMark, nobix.white)),
  'EmptyContainer/nobix_bag_empty_container': picture(
    120,
    84,
    disc(60, 42, 42, nobix.frostbite) +
      `<g transform="translate(12 14)">${bag(nobix.midnight, nobix.frost, nobixMark, nobix.white)}</g>` +
      cup +
      disc(12, 26, 3, nobix.lemonade) +
      disc(110, 48, 2.5, nobix.frost) +
      disc(22, 12, 1.8, nobix.cherry),
    5,
  ),
  'EmptyContainer/empty_deals_container': square(
    inked(
      mervos.redDark,
      shape('M5 5h25l29 29a3 3 0 0 1 0 4L38 59a3 3 0 0 1-4 0L5 30z', mervos.cream),
      disc(16, 16, 3.5, mervos.white),
    ) + inked(mervos.passionRed, shape('M34 24v20'), disc(26, 34, 3.2, 'none'), disc(42, 34, 3.2, 'none')),
  ),
  'Rewards/successful_scan': receiptWith(zaq.green, 'm16.5 43 4 4 8-8'),
  'Rewards/unsuccessful_scan': receiptWith(zaq.red, 'm18 38.5 9 9m0-9-9 9'),
  'Rewards/checkin_pending_icon': pinWith(disc(32, 26, 12, zaq.white) + shape('M32 19v7l5 3')),
  'Rewards/checkin_finished_icon': pinWith(shape('m22 27 7 7 13-14', 'none', 'stroke-width="4"')),
  'Rewards/checkin_failure_icon': pinWith(
    shape('m24 18 16 16m0-16L24 34', 'none', `${WHITE_LINE} stroke-width="4"`),
    zaq.red,
  ),
  'Rewards/change_location_icon': pinWith(shape('M22 21h20l-5-5M42 31H22l5 5')),
  'ExploreMore/beerImage': square(
    inked(
      zaq.black,
      shape('M44 26h7a5 5 0 0 1 5 5v13a5 5 0 0 1-5 5h-7'),
      shape('M12 20h32v39H12z', zaq.yellow),
      shape('M13 23a7 7 0 0 1 2-14 10 10 0 0 1 17-1c8-4 17 4 12 15z', zaq.white),
      shape('M23 32v18m10-18v18'),
    ),
  ),
  'MyTeams/banner-icon': square(
    inked(zaq.yellow, shape('M10 5v55'), shape('M10 9 59 26 10 43z', zaq.yellow)) +
      logoAt(zaqMark, 25, 26, 17, zaq.black),
  ),
  'PDPage/rewards_icon': picture(
    64,
    64,
    disc(32, 32, 32, nobix.cherry) + shape(STAR, nobix.white, 'transform="translate(-9.6 -8.6) scale(1.3)"'),
    1.5,
  ),
};
