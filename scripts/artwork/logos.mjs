import {
  mervosMark,
  mervosWordmark,
  nobixMark,
  nobixWordmark,
  zaqMark,
  zaqWordmark,
} from '../../mobile/src/assets/images/logoShapes.ts';
import { ground, logoAt, mervos, nobix, picture, zaq } from './svg.mjs';

const brands = {
  mervos: { mark: mervosMark, wordmark: mervosWordmark, wordWidth: 104, ink: mervos.cream, paper: mervos.mediumRed },
  zaq: { mark: zaqMark, wordmark: zaqWordmark, wordWidth: 60, ink: zaq.black, paper: zaq.yellow },
  nobix: { mark: nobixMark, wordmark: nobixWordmark, wordWidth: 80, ink: nobix.white, paper: nobix.cherry },
};

// Android may crop the mark to a circle of about three fifths of its side.
export const launcherIcons = Object.fromEntries(
  Object.entries(brands).flatMap(([slug, { mark, wordmark, wordWidth, ink, paper }]) => [
    [slug, picture(256, 256, ground(paper) + logoAt(mark, 128, 126, 160, ink), 4)],
    [
      `${slug}-mark`,
      picture(256, 256, logoAt(mark, 128, 104, 78, ink) + logoAt(wordmark, 128, 165, wordWidth, ink), 4),
    ],
  ]),
);

const placeholder = (mark, paper, ink) => picture(240, 240, ground(paper) + logoAt(mark, 120, 120, 84, ink), 2);

export const logoPictures = {
  logo_mervos: picture(120, 32, logoAt(mervosWordmark, 60, 16, 116, mervos.mediumRed)),
  'Placeholder/mervos_placeholder': placeholder(mervosMark, '#F7F2EC', '#E0D2C3'),
  'Placeholder/zaq_placeholder': placeholder(zaqMark, '#F4F3F3', zaq.grey2),
  'Placeholder/nobix_placeholder': placeholder(nobixMark, nobix.frostbite, '#C6E4EE'),
  'Rewards/nobix_rewards_placeholder': placeholder(nobixMark, nobix.frost, nobix.white),
  'Rewards/roaster-placeholder': placeholder(zaqMark, zaq.black, zaq.yellow),
};
