import { AppState } from 'react-native';

/** `inactive` exists only on iPhones, for example while the app switcher is open. */
export type AppStateName = 'active' | 'inactive' | 'background';

const toName = (status: unknown): AppStateName =>
  status === 'inactive' || status === 'background' ? status : 'active';

/** Any other state, such as "unknown", counts as `active`. */
export const appState = {
  current: (): AppStateName => toName(AppState.currentState),
  onChange(listener: (state: AppStateName) => void): () => void {
    const subscription = AppState.addEventListener('change', (status) => listener(toName(status)));
    return () => subscription.remove();
  },
};
