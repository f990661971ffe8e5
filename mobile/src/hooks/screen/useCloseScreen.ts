import { useNavigation } from '@react-navigation/native';
import { useWhileFocused } from './useWhileFocused';

/**
 * Gives the handler that closes this screen or sheet, after `beforeClosing` if there is one. Use it in place of
 * `navigation.goBack`, whose second call would close the screen beneath.
 */
export function useCloseScreen(beforeClosing?: () => void): () => void {
  const navigation = useNavigation();

  return useWhileFocused(() => {
    beforeClosing?.();
    navigation.goBack();
  });
}
