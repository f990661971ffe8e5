import type { RootState } from '@corvane/core';
import { EToastTypes, showToast, useToastOptions } from '@corvane/ui-kit';
import { useStore } from 'react-redux';
import { t } from '../../locales/t';
import { select } from '../../store/select/select';

/** The returned function also shows an error if the line is in an order that is being sent. */
export function useCheckLineBeingOrdered() {
  const appStore = useStore<RootState>();
  const toastOptions = useToastOptions({ useBottomCTAOffset: true, useTabBarOffset: true });

  return (lineItemId: number): boolean => {
    const isOrdered = select.order.isLineBeingOrdered(lineItemId)(appStore.getState());
    if (isOrdered) showToast(t('bag.itemIsBeingOrdered'), EToastTypes.ERROR, toastOptions);
    return isOrdered;
  };
}
