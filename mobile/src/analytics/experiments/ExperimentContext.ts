import type { ExperimentClient } from '@corvane/platform';
import { createContext, use } from 'react';

/** Contains the experiment client, or `undefined` while experiments are off. */
export const ExperimentContext = createContext<ExperimentClient | undefined>(undefined);

/** Returns the experiment client, or `undefined` while experiments are off. */
export const useExperimentClient = () => use(ExperimentContext);
