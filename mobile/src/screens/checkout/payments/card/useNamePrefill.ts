import { useEventCallback } from '@corvane/ui-kit';
import { useEffect, useState } from 'react';
import { useAppSelector } from '../../../../store/hooks';
import { select } from '../../../../store/select/select';

const PREFILL_WINDOW_MS = 2000;

/** Offers a member's name to the fields, but only in the screen's first moments. */
export function useNamePrefill(prefill: (firstName: string, lastName: string) => void) {
  const isLoggedIn = useAppSelector(select.user.isLoggedIn);
  const { firstName = '', lastName = '' } = useAppSelector(select.user.userDetails);
  const [closesAt] = useState(() => Date.now() + PREFILL_WINDOW_MS);
  const fill = useEventCallback(prefill);

  useEffect(() => {
    if (isLoggedIn && Date.now() < closesAt) fill(firstName, lastName);
  }, [isLoggedIn, firstName, lastName, closesAt, fill]);
}
