import type { ReactNode } from 'react';
import { createCallRecorder } from '../standIn/serviceCalls';

const record = createCallRecorder('sessionReplay');

/**
 * Replaces the service that records what customers see and do. This stand-in records no screens. It only notes which of
 * its functions the app calls, so that tests can check this.
 */
export const sessionReplay = {
  start: async () => record('start'),
  resume: async () => record('resume'),
  stop: async () => record('stop'),
  namePage: async (name: string) => record('namePage', name),
  sendEvent: async (id: number, value: string) => record('sendEvent', id, value),
};

/**
 * Only renders the children. With a real recording service, this must hide the children in recordings (`mask`) or
 * encrypt them.
 */
export const PrivacyWrapper = ({ children }: { privacy: 'mask' | 'encrypt'; children?: ReactNode }) => children;
