import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';

/**
 * Closes the screen when the onboarding is over: the customer has finished it, or a deep link has ended it. If both
 * onboarding screens are open, the front one closes first. The other one closes when it gets the focus.
 */
export function useCloseWhenOnboarded(): void {
  const navigation = useNavigation();
  const isOver = useAppSelector(select.app.isOnboardingShown);

  useFocusEffect(() => {
    if (isOver && navigation.canGoBack()) navigation.goBack();
  });
}
