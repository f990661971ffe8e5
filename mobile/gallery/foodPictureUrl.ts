import { BuildConfig } from '../src/config/BuildConfig';

const sandbox = BuildConfig.BASE_API_URL?.replace(/\/api$/, '');

/** The address at which the sandbox draws one emoji as a dish. */
export const foodPictureUrl = (emoji: string, layout: 'icon' | 'dish' = 'dish') =>
  `${sandbox}/pictures/${layout}/FFFFFF/${emoji.codePointAt(0)?.toString(16)}.png`;
