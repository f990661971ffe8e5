import { useAppState } from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import { EModalScreens } from '../../../config/navigation/routes';
import { useNavigationContext } from '../../../navigation/NavigationProvider';
import { openHome } from '../../../utils/navigation/openTab';

/** Closes the alert and then runs what follows. */
export function useCloseAlert() {
  const navigation = useNavigation();

  return (continuation?: () => void) => {
    navigation.goBack();
    continuation?.();
  };
}

/**
 * Like `useCloseAlert`, for a notice that must not outlast a stay in the background. It leads home when the screen
 * beneath is the restaurant search.
 */
export function useCloseNotice() {
  const navigation = useNavigation();
  const { lastVisitedScreen } = useNavigationContext();

  function leave(continuation?: () => void) {
    if (lastVisitedScreen !== EModalScreens.LOCATIONS) {
      navigation.goBack();
    } else {
      openHome();
    }
    continuation?.();
  }

  useAppState({ onBackground: () => navigation.isFocused() && leave() });
  return leave;
}
