import type { RootState } from '@corvane/core';
import { useState } from 'react';
import { useStore } from 'react-redux';
import { select } from '../../../store/select/select';

/** How many units the edited line had when its page was opened. A discount can split the line later. */
export function useOpenedQuantity(lineItemId?: number): number | undefined {
  const { getState } = useStore<RootState>();
  const [quantity] = useState(
    () => select.bag.items(getState()).find((line) => line.lineItemId === lineItemId)?.quantity,
  );
  return quantity;
}
