import type { ExperimentClient } from '@corvane/platform';
import { createContext, use } from 'react';

/**
 * Provides the client of the experiment service. The value is `undefined` if there is no client, for example while
 * experiments are off.
 */
export const ExperimentContext = createContext<ExperimentClient | undefined>(undefined);

/**
 * Returns the experiment client, or `undefined` if there is none, for example while experiments are off. Also check the
 * client's `isReady()`, which is false until its flags have loaded.
 */
export const useExperimentClient = () => use(ExperimentContext);
