import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';

/**
 * Closes an onboarding screen when the onboarding has ended, by the customer or by a link. Both onboarding screens use
 * this, and the top one closes first.
 */
export function useCloseWhenOnboarded(): void {
  const navigation = useNavigation();
  const isOver = useAppSelector(select.app.isOnboardingShown);

  useFocusEffect(() => {
    if (isOver && navigation.canGoBack()) navigation.goBack();
  });
}
