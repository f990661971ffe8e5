import type { ReactNode } from 'react';
import { createCallRecorder } from '../standIn/serviceCalls';

const record = createCallRecorder('sessionReplay');

/** The stand-in for a service that records what customers see and do. It records nothing. */
export const sessionReplay = {
  start: async () => record('start'),
  resume: async () => record('resume'),
  stop: async () => record('stop'),
  namePage: async (name: string) => record('namePage', name),
  sendEvent: async (id: number, value: string) => record('sendEvent', id, value),
};

/** With a real service, this must hide the children in recordings (`mask`) or encrypt them. */
export const PrivacyWrapper = ({ children }: { privacy: 'mask' | 'encrypt'; children?: ReactNode }) => children;
