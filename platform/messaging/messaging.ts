import { createEmitter } from '../standIn/createEmitter';
import { createCallRecorder } from '../standIn/serviceCalls';
import { startCards } from './contentCards';

const record = createCallRecorder('messaging');

/** Presses on marketing messages. Only tests emit them, because the stand-in shows no messages. */
export const campaignPresses = {
  customAction: createEmitter<Record<string, unknown>>(),
  click: createEmitter<{ type: string; url: string }>(),
};

/** The stand-in for a service for push and in-app messages. It shows none. */
export const messaging = {
  start: async (workspaceKey: string) => record('start', { workspaceKey }),
  startCards,
  setUser: async (user: { id?: string; firstName?: string; email?: string; phone?: string }) => record('setUser', user),
  logout: async () => record('logout'),
  resetContext: async () => record('resetContext'),
  setContext: async (contexts: string[]) => record('setContext', contexts),
  showInApp: async () => record('showInApp'),
  showNudge: async (position: string) => record('showNudge', position),
  onCustomAction: campaignPresses.customAction.subscribe,
  onClick: campaignPresses.click.subscribe,
};
