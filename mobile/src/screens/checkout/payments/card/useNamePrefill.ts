import { useEventCallback } from '@corvane/ui-kit';
import { useEffect, useState } from 'react';
import { useAppSelector } from '../../../../store/hooks';
import { select } from '../../../../store/select/select';

const PREFILL_WINDOW_MS = 2000;

export function useNamePrefill(prefill: (firstName: string, lastName: string) => void) {
  const isLoggedIn = useAppSelector(select.user.isLoggedIn);
  const { firstName = '', lastName = '' } = useAppSelector(select.user.userDetails);
  const [closesAt] = useState(() => Date.now() + PREFILL_WINDOW_MS);
  const fill = useEventCallback(prefill);

  useEffect(() => {
    // If the profile loads late, don't fill in the name, because the customer may already be typing.
    if (isLoggedIn && Date.now() < closesAt) fill(firstName, lastName);
  }, [isLoggedIn, firstName, lastName, closesAt, fill]);
}
