import { ignoreErrors } from '@corvane/core';
import { splash } from '@corvane/platform';

/** Hiding fails when the splash is gone already. */
export const hideSplash = () => void ignoreErrors(() => splash.hide({ fade: true }));
