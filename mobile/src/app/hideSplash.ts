import { ignoreErrors } from '@corvane/core';
import { splash } from '@corvane/platform';

/** You can call this more than once. */
export const hideSplash = () => void ignoreErrors(() => splash.hide({ fade: true }));
