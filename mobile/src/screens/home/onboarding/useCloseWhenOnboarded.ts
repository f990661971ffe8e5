import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';

/** Both screens of the onboarding close in this way, the front one first, whether the customer or a link ended it. */
export function useCloseWhenOnboarded(): void {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const isOver = useAppSelector(select.app.isOnboardingShown);

  useEffect(() => {
    if (isOver && isFocused && navigation.canGoBack()) navigation.goBack();
  }, [isOver, isFocused, navigation]);
}
