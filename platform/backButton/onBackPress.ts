import { BackHandler } from 'react-native';

/** If the listener returns true, the app stays open and older listeners aren't called. */
export function onBackPress(listener: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
}
