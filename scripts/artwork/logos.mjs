import {
  mervosMark,
  mervosWordmark,
  nobixMark,
  nobixWordmark,
  zaqMark,
  zaqWordmark,
} from '../../mobile/src/assets/images/logoShapes.ts';
import { logoAt, mervosColors, nobixColors, picture, solidBackground, zaqColors } from './svg.mjs';

const brands = {
  mervos: {
    mark: mervosMark,
    wordmark: mervosWordmark,
    wordWidth: 104,
    ink: mervosColors.cream,
    paper: mervosColors.mediumRed,
  },
  zaq: { mark: zaqMark, wordmark: zaqWordmark, wordWidth: 60, ink: zaqColors.black, paper: zaqColors.yellow },
  nobix: { mark: nobixMark, wordmark: nobixWordmark, wordWidth: 80, ink: nobixColors.white, paper: nobixColors.cherry },
};

/** For the phone's home screen, as SVG, by file name. The splash screen also uses the "-mark" pictures. */
export const launcherIcons = Object.fromEntries(
  Object.entries(brands).flatMap(([slug, { mark, wordmark, wordWidth, ink, paper }]) => [
    [slug, picture(256, 256, solidBackground(paper) + logoAt(mark, 128, 126, 160, ink), 4)],
    // `app.config.ts` sets the background. Android can crop the icon to a circle, so keep the logo near the center.
    [
      `${slug}-mark`,
      picture(256, 256, logoAt(mark, 128, 104, 78, ink) + logoAt(wordmark, 128, 165, wordWidth, ink), 4),
    ],
  ]),
);

const placeholder = (mark, paper, ink) =>
  picture(240, 240, solidBackground(paper) + logoAt(mark, 120, 120, 84, ink), 2);

/** As SVG, by file name. */
export const logoPictures = {
  logo_mervos: picture(120, 32, logoAt(mervosWordmark, 60, 16, 116, mervosColors.mediumRed)),
  'Placeholder/mervos_placeholder': placeholder(mervosMark, '#F7F2EC', '#E0D2C3'),
  'Placeholder/zaq_placeholder': placeholder(zaqMark, '#F4F3F3', zaqColors.grey2),
  'Placeholder/nobix_placeholder': placeholder(nobixMark, nobixColors.frostbite, '#C6E4EE'),
  'Rewards/nobix_rewards_placeholder': placeholder(nobixMark, nobixColors.frost, nobixColors.white),
  'Rewards/roaster-placeholder': placeholder(zaqMark, zaqColors.black, zaqColors.yellow),
};
