import { BuildConfig } from '../src/config/BuildConfig';

const sandbox = BuildConfig.BASE_API_URL?.replace(/\/api$/, '');

/** Returns the URL of the sandbox's picture of a dish, which shows this emoji. */
export const foodPictureUrl = (emoji: string, layout: 'icon' | 'dish' = 'dish') =>
  `${sandbox}/pictures/${layout}/FFFFFF/${emoji.codePointAt(0)?.toString(16)}.png`;
