import type { ExperimentClient } from '@corvane/platform';
import { createContext, use } from 'react';

export const ExperimentContext = createContext<ExperimentClient | undefined>(undefined);

/** Absent while experiments are off. */
export const useExperimentClient = () => use(ExperimentContext);
