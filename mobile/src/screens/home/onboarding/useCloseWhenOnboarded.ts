import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';

/** A deep link, for example, can end the onboarding while this screen is open. */
export function useCloseWhenOnboarded(): void {
  const navigation = useNavigation();
  // `isOnboardingShown` means that the onboarding was already shown or skipped.
  const isOver = useAppSelector(select.app.isOnboardingShown);

  // Another onboarding screen may cover this screen, and must close first.
  useFocusEffect(() => {
    if (isOver && navigation.canGoBack()) navigation.goBack();
  });
}
