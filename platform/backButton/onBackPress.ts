import { BackHandler } from 'react-native';

/** The newest listener is asked first, and ends the press by answering true. A press that nobody takes leaves the app. */
export function onBackPress(listener: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
}
