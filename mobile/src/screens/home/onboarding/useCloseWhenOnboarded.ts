import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';

/** Both screens of the onboarding close in this way, the front one first, whether the customer or a link ended it. */
export function useCloseWhenOnboarded(): void {
  const navigation = useNavigation();
  const isOver = useAppSelector(select.app.isOnboardingShown);

  useFocusEffect(() => {
    if (isOver && navigation.canGoBack()) navigation.goBack();
  });
}
