import { useNavigation } from '@react-navigation/native';
import type { Action } from '@reduxjs/toolkit';
import { EAppRoutes, EModalScreens } from '../../config/navigation/routes';
import { useAppDispatch, useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';

export function useAddToBag() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const hasStore = useAppSelector((state) => !!select.user.store(state));

  /** Without a chosen store the addition is dropped, and the customer is asked for a store. */
  function handleAddToBag(addition: Action) {
    if (hasStore) dispatch(addition);
    else navigation.navigate(EAppRoutes.LOCATIONS_STACK, { screen: EModalScreens.LOCATIONS });
  }

  return { handleAddToBag };
}
