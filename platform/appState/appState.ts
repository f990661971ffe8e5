import { AppState } from 'react-native';

export type AppStateName = 'active' | 'inactive' | 'background';

const toName = (status: unknown): AppStateName =>
  status === 'inactive' || status === 'background' ? status : 'active';

export const appState = {
  current: (): AppStateName => toName(AppState.currentState),
  onChange(listener: (state: AppStateName) => void): () => void {
    const subscription = AppState.addEventListener('change', (status) => listener(toName(status)));
    return () => subscription.remove();
  },
};
