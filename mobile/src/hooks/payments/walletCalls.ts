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

/** With `onlyIfNone`, sends no request if the app already has some cards. */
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

export const loadSavedCards = () => endpoints.getUserPaymentCards.initiate(undefined, REFETCH_ONCE);

/** If true, make the new card the default card. */
export function useIsFirstCard(): boolean {
  // Until the wallet has loaded, return false, because it may already contain a card.
  const isWalletKnown = useLoadState('getUserPaymentCards') === 'loaded';
  const hasCard = useAppSelector((state) => select.user.creditCards(state).some(isUnexpiredCard));
  return isWalletKnown && !hasCard;
}

/** All components share the state of this request. */
export const useMakeDefaultCard = () => useMakeDefaultUserPaymentCardMutation({ fixedCacheKey: 'shared-default-card' });

export function showCardChangeError(error: unknown, text: TextKey): void {
  showCallFailure(error, unknownOutcomeMessage(error) ?? t(text));
}

type ArgsOf<Name extends 'addCard' | 'addCardFiServ'> = Parameters<CoreApi['endpoints'][Name]['initiate']>[0];

/** For a gift card, use `addCardFiServ`. While a card is being saved, further calls resolve with `undefined`. */
export function useSaveCard() {
  const dispatch = useAppDispatch();
  const [isSaving, setIsSaving] = useState(false);
  // `isSaving` only changes at the next render, so two quick calls could save the card twice.
  const isRunning = useRef(false);

  async function save(request: () => Promise<{ error?: unknown }>) {
    if (isRunning.current) return undefined;
    isRunning.current = true;
    setIsSaving(true);
    const { error } = await request();
    isRunning.current = false;
    setIsSaving(false);
    // Also refetch the cards after an error, because the card may have been saved anyway.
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
