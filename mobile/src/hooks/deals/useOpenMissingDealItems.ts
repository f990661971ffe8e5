/*
 * Returns a function that opens the page for what the bag still lacks. It reads the store when it
 * is called, not when the component renders, so `useRedeemDeal` can add a deal and call it at
 * once.
 */
import type { Offer, StoreState } from '@corvane/core';
import { useStore } from 'react-redux';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { useAppDispatch } from '../../store/hooks';
import { openPage } from '../../store/openPage';
import { select } from '../../store/select/select';
import { getDealTarget } from './getDealTarget';
import { getSuggestedStep } from './suggestedStep';

const isNobix = isBrandIn(BRAND_IDS.Nobix);

type Deal = Pick<Offer, 'id' | 'applicability'>;

function getItemsTarget(deal: Deal | undefined, state: StoreState) {
  const held = select.bag.dealById(deal?.id)(state);
  // Same inputs as in `useSuggestedStep`, but from one snapshot, because hooks can't run in a
  // press handler.
  const suggested = getSuggestedStep(held, select.bag.productIdsForDeals(state), select.menu.products(state));
  return getDealTarget(deal ?? {}, {
    isNobix,
    isMigrated: select.remoteConfig.newOMSMigrationFlagEnabled(state),
    suggested,
  });
}

export function useOpenMissingDealItems(deal?: Deal) {
  const dispatch = useAppDispatch();
  const { getState } = useStore<StoreState>();

  return () => {
    // With `useAppSelector`, the component would rerender whenever the bag changes.
    const state = getState();
    const { lacks } = select.bag.getDealAlert(state, deal?.id);
    // For any other value of `lacks`, choosing the deal's items wouldn't help, so the menu opens.
    dispatch(openPage(lacks === 'dealItems' ? getItemsTarget(deal, state) : { tab: 'MENU_STACK' }));
  };
}
