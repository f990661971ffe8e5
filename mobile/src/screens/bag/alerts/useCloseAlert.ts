import { useAppState } from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import { EModalScreens } from '../../../config/navigation/routes';
import { useNavigationContext } from '../../../navigation/NavigationProvider';
import { openHome } from '../../../utils/navigation/openTab';

/** Returns a function that closes the alert that calls this hook, and then runs `continuation`. */
export function useCloseAlert() {
  const navigation = useNavigation();

  return (continuation?: () => void) => {
    navigation.goBack();
    continuation?.();
  };
}

/**
 * Returns a function that closes `FeeModal`, and opens home if the modal covers the store list. The modal also closes
 * when the app goes to the background.
 */
export function useCloseFeeModal() {
  const navigation = useNavigation();
  const { lastVisitedScreen } = useNavigationContext();
  const isOverStoreList = lastVisitedScreen === EModalScreens.LOCATIONS;

  function leave(continuation?: () => void) {
    if (isOverStoreList) openHome();
    else navigation.goBack();
    continuation?.();
  }

  useAppState({ onBackground: () => navigation.isFocused() && leave() });
  return leave;
}
