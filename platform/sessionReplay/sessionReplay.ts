import type { ReactNode } from 'react';
import { createCallRecorder } from '../standIn/serviceCalls';

const record = createCallRecorder('sessionReplay');

/**
 * The stand-in for the service that records what customers see and do. It only records the calls, so that tests can
 * check them.
 */
export const sessionReplay = {
  start: async () => record('start'),
  resume: async () => record('resume'),
  stop: async () => record('stop'),
  namePage: async (name: string) => record('namePage', name),
  sendEvent: async (id: number, value: string) => record('sendEvent', id, value),
};

/** Marks the children as private for the session recording. Renders them unchanged. */
export const PrivacyWrapper = ({ children }: { privacy: 'mask' | 'encrypt'; children?: ReactNode }) => children;
