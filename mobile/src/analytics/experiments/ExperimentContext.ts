import type { ExperimentClient } from '@corvane/platform';
import { createContext, use } from 'react';

/** Provides the client of the experiment service. The value is `undefined` while experiments are off or starting. */
export const ExperimentContext = createContext<ExperimentClient | undefined>(undefined);

/** Returns the experiment client, or `undefined` while experiments are off or starting. */
export const useExperimentClient = () => use(ExperimentContext);
