import { useNavigation } from '@react-navigation/native';
import { useWhileFocused } from './useWhileFocused';

/** Gives the handler that does something and closes this screen or sheet, once. To only close it, `goBack` is enough. */
export function useCloseScreen(act?: () => void): () => void {
  const navigation = useNavigation();

  return useWhileFocused(() => {
    act?.();
    navigation.goBack();
  });
}
