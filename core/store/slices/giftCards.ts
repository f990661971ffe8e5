import { type ActionReducerMapBuilder, isAnyOf } from '@reduxjs/toolkit';
import type { CoreApi } from '../../api/createCoreApi';
import type { AppliedGiftCard } from '../../domain/records/wallet';
import { textAt } from '../../rules/values/isRecord';
import { addGiftCardPrepaid, giftCardBalanceRefreshed } from '../actions/payments';
import { matchFailed } from '../matchFailed';
import { type GiftCardData, initialGiftCardState, type PaymentState } from '../state/payment';

const findApplied = ({ giftCards }: GiftCardData, { maskedCardNumber }: AppliedGiftCard) =>
  giftCards.find((card) => card.maskedCardNumber === maskedCardNumber);

function toGiftCardError(data: unknown): GiftCardData['error'] {
  if (typeof data === 'string') return data;
  const message = textAt(data, 'message');
  return message === undefined ? undefined : { type: textAt(data, 'type'), message };
}

/** Adds cases to the payment slice, which update `giftCardData`. */
export function addGiftCardCases(builder: ActionReducerMapBuilder<PaymentState>, endpoints: CoreApi['endpoints']) {
  builder
    .addMatcher(endpoints.addGiftCardInitialization.matchPending, ({ giftCardData }) => {
      giftCardData.error = undefined;
    })
    .addMatcher(endpoints.addGiftCardInitialization.matchFulfilled, ({ giftCardData }, { payload }) => {
      const { iframePayload, sessionKey, iframeURL } = payload;
      giftCardData.addGCInitialization = { iframePayload, sessionKey, iframeURL, error: false };
    })
    .addMatcher(matchFailed(endpoints.addGiftCardInitialization), ({ giftCardData }) => {
      giftCardData.addGCInitialization.error = true;
    })
    .addMatcher(
      isAnyOf(addGiftCardPrepaid, endpoints.postRetrieveGiftCardPrepaidBalance.matchFulfilled),
      ({ giftCardData }, { payload }) => {
        const applied = findApplied(giftCardData, payload.data);
        if (applied) applied.balanceValue = payload.data.balanceValue;
        else giftCardData.giftCards.push(payload.data);
        giftCardData.error = payload.meta;
      },
    )
    .addMatcher(endpoints.postRetrieveGiftCardBalance.matchFulfilled, ({ giftCardData }, { payload }) => {
      if (!findApplied(giftCardData, payload)) giftCardData.giftCards.push(payload);
      giftCardData.addGCInitialization = initialGiftCardState.addGCInitialization;
      giftCardData.error = undefined;
    })
    .addMatcher(giftCardBalanceRefreshed.match, ({ giftCardData }, { payload }) => {
      const applied = findApplied(giftCardData, payload);
      if (applied) applied.balanceValue = payload.balanceValue;
    })
    .addMatcher(
      isAnyOf(
        endpoints.postRetrieveGiftCardPrepaidBalance.matchRejected,
        endpoints.postRetrieveGiftCardBalance.matchRejected,
      ),
      ({ giftCardData }, { payload }) => {
        giftCardData.error = toGiftCardError(payload?.data);
      },
    );
}
