import { quietly } from '@corvane/core';
import { splash } from '@corvane/platform';

/** Hiding fails when the splash is gone already. */
export const hideSplash = () => void quietly(() => splash.hide({ fade: true }));
