import { type CoreApi, isAbortedOrSignedOut, unknownOutcomeMessage } from '@corvane/core';
import { useRef, useState } from 'react';
import { isUnexpiredCard } from '../../components/payments/walletLists';
import type { TextKey } from '../../locales/TextKey';
import { t } from '../../locales/t';
import { queryApi } from '../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../store/hooks';
import { REFETCH_ONCE } from '../../store/listeners/refetchOptions';
import { select } from '../../store/select/select';
import { showCallFailure } from '../../utils/texts/showCallFailure';
import { useLoadState } from '../app/useLoadState';
import { useReloadOnReturn } from '../app/useReloadOnReturn';

const { endpoints, hooks } = queryApi;
const { useGetUserPaymentCardsQuery, useMakeDefaultUserPaymentCardMutation } = hooks;

/**
 * Loads a member's saved cards when the component mounts or the customer signs in. With `onlyIfNone`, skips this if the
 * app already has some. If the load fails, retries when the customer returns to the app or the network is back.
 */
export function useSavedCardsQuery({ onlyIfNone = false } = {}) {
  const isLoggedIn = useAppSelector(select.user.isLoggedIn);
  const customerId = useAppSelector(select.user.customerId);
  const hasCards = useAppSelector((state) => select.user.creditCards(state).length > 0);
  const [first, setFirst] = useState({ customerId, hasCards });
  if (first.customerId !== customerId) setFirst({ customerId, hasCards });
  const skip = !isLoggedIn || (onlyIfNone && first.hasCards);
  const call = useGetUserPaymentCardsQuery(undefined, { skip, refetchOnMountOrArgChange: true });
  useReloadOnReturn(call.refetch, { isNeeded: () => call.isError });
  return call;
}

/** Returns the action that refetches the customer's saved cards and gift cards. */
export const loadSavedCards = () => endpoints.getUserPaymentCards.initiate(undefined, REFETCH_ONCE);

/**
 * True if the customer has no valid card yet, so that a new one should become the default card. False until the wallet
 * has loaded, because it may already contain a default card.
 */
export function useIsFirstCard(): boolean {
  const isWalletKnown = useLoadState('getUserPaymentCards') === 'loaded';
  const hasCard = useAppSelector((state) => select.user.creditCards(state).some(isUnexpiredCard));
  return isWalletKnown && !hasCard;
}

/** The call that makes a saved card the default one. All uses of this hook share its state. */
export const useMakeDefaultCard = () => useMakeDefaultUserPaymentCardMutation({ fixedCacheKey: 'shared-default-card' });

/** Shows why a saved card or gift card couldn't be changed. */
export function showCardChangeError(error: unknown, text: TextKey): void {
  showCallFailure(error, unknownOutcomeMessage(error) ?? t(text));
}

type ArgsOf<Name extends 'addCard' | 'addCardFiServ'> = Parameters<CoreApi['endpoints'][Name]['initiate']>[0];

/**
 * Returns functions that save a card or a gift card, and then refetch the wallet. They also refetch it after a failure,
 * unless the customer has been signed out, because the card may have been saved anyway. If another card is being saved,
 * they do nothing and resolve with `undefined`.
 */
export function useSaveCard() {
  const dispatch = useAppDispatch();
  const [isSaving, setIsSaving] = useState(false);
  // Check a ref and not the state, because the form may send two messages before the next render.
  const isRunning = useRef(false);

  async function save(request: () => Promise<{ error?: unknown }>) {
    if (isRunning.current) return undefined;
    isRunning.current = true;
    setIsSaving(true);
    const { error } = await request();
    isRunning.current = false;
    setIsSaving(false);
    if (!isAbortedOrSignedOut(error)) void dispatch(loadSavedCards());
    return { isSaved: !error, error };
  }

  return {
    isSaving,
    addCard: (args: ArgsOf<'addCard'>) => save(() => dispatch(endpoints.addCard.initiate(args, { track: false }))),
    addCardFiServ: (args: ArgsOf<'addCardFiServ'>) =>
      save(() => dispatch(endpoints.addCardFiServ.initiate(args, { track: false }))),
  };
}
