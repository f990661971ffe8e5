import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';

/**
 * Closes an onboarding screen after the customer or a deep link has ended the onboarding. Both onboarding screens use
 * this hook. Only the focused one closes, and then the one behind it.
 */
export function useCloseWhenOnboarded(): void {
  const navigation = useNavigation();
  const isOver = useAppSelector(select.app.isOnboardingShown);

  useFocusEffect(() => {
    if (isOver && navigation.canGoBack()) navigation.goBack();
  });
}
