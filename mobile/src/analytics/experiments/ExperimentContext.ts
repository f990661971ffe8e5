import type { ExperimentClient } from '@corvane/platform';
import { createContext, use } from 'react';

/** `undefined`, for example, while experiments are off. */
export const ExperimentContext = createContext<ExperimentClient | undefined>(undefined);

/** Also check the client's `isReady()`, which is false until its flags have loaded. */
export const useExperimentClient = () => use(ExperimentContext);
