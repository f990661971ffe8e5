import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';

/**
 * Closes an onboarding screen once the onboarding is over, because the customer or a deep link has ended it. Both
 * onboarding screens use this hook. If both are open, the front one closes first, and the other one when it gets the
 * focus.
 */
export function useCloseWhenOnboarded(): void {
  const navigation = useNavigation();
  const isOver = useAppSelector(select.app.isOnboardingShown);

  useFocusEffect(() => {
    if (isOver && navigation.canGoBack()) navigation.goBack();
  });
}
