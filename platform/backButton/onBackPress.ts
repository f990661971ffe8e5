import { BackHandler } from 'react-native';

/**
 * Adds a listener for Android's back button, and returns a function that removes it. The newest listener is called
 * first. If it returns true, the others aren't called. If all return false, the app closes.
 */
export function onBackPress(listener: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
}
