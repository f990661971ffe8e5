import { BuildConfig } from '../src/config/BuildConfig';

const sandbox = BuildConfig.BASE_API_URL?.replace(/\/api$/, '');

/** The sandbox draws a picture that shows this emoji. */
export const foodPictureUrl = (emoji: string, layout: 'icon' | 'dish' = 'dish') =>
  `${sandbox}/pictures/${layout}/FFFFFF/${emoji.codePointAt(0)?.toString(16)}.png`;
