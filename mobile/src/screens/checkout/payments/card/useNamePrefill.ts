import { useEventCallback } from '@corvane/ui-kit';
import { useEffect, useState } from 'react';
import { useAppSelector } from '../../../../store/hooks';
import { select } from '../../../../store/select/select';

const PREFILL_WINDOW_MS = 2000;

/**
 * Fills in a member's name. A name that loads later than `PREFILL_WINDOW_MS` after the screen has opened isn't used.
 */
export function useNamePrefill(prefill: (firstName: string, lastName: string) => void) {
  const isLoggedIn = useAppSelector(select.user.isLoggedIn);
  const { firstName = '', lastName = '' } = useAppSelector(select.user.userDetails);
  const [closesAt] = useState(() => Date.now() + PREFILL_WINDOW_MS);
  const fill = useEventCallback(prefill);

  useEffect(() => {
    if (isLoggedIn && Date.now() < closesAt) fill(firstName, lastName);
  }, [isLoggedIn, firstName, lastName, closesAt, fill]);
}
