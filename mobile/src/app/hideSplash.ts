import { ignoreErrors } from '@corvane/core';
import { splash } from '@corvane/platform';

/** Hides the splash screen. Errors are ignored, because hiding fails if the splash screen is already hidden. */
export const hideSplash = () => void ignoreErrors(() => splash.hide({ fade: true }));
