/*
 * Compares the stored check-in date with today's, which is read again on foreground and on focus,
 * so a screen left open past midnight can offer the check-in again.
 */
import { useAppState } from '@corvane/ui-kit';
import { useFocusEffect } from '@react-navigation/native';
import { useState } from 'react';
import { getCheckInDate } from '../../../hooks/rewards/useUserCheckIn';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';

export function useCanCheckinToday() {
  const lastCheckInDate = useAppSelector(select.user.lastCheckInDate);
  const [today, setToday] = useState(getCheckInDate);
  const validateDay = () => setToday(getCheckInDate());

  useAppState({ onForeground: validateDay });
  useFocusEffect(validateDay);

  return { canCheckInToday: today !== lastCheckInDate, validateDay };
}
