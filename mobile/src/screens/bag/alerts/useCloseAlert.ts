import { useAppState } from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import { EModalScreens } from '../../../config/navigation/routes';
import { useNavigationContext } from '../../../navigation/NavigationProvider';
import { openHome } from '../../../utils/navigation/openTab';

export function useCloseAlert() {
  const navigation = useNavigation();

  return (continuation?: () => void) => {
    navigation.goBack();
    continuation?.();
  };
}

/** Opens home if the modal covers the store list. Also closes the modal when the app goes to the background. */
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
