import { useNavigation } from '@react-navigation/native';

/** Closes the sheet after `beforeClosing`. A second press finds it out of focus and does nothing. */
export function useCloseSheet(beforeClosing?: () => void) {
  const navigation = useNavigation();

  return () => {
    if (!navigation.isFocused()) return;
    beforeClosing?.();
    navigation.goBack();
  };
}
