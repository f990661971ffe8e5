import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';

/** Closes an onboarding screen when the onboarding is over, for example because a deep link has ended it. */
export function useCloseWhenOnboarded(): void {
  const navigation = useNavigation();
  // `isOnboardingShown` means that the onboarding was already shown or skipped.
  const isOver = useAppSelector(select.app.isOnboardingShown);

  // Close this screen only when it is in front. Another onboarding screen may cover this screen, and must close first.
  useFocusEffect(() => {
    if (isOver && navigation.canGoBack()) navigation.goBack();
  });
}
