/*
 * Passes a redemption code to the ui-kit's card, together with a countdown to the code's
 * expiration time. `code` can be missing while a request is still loading; the card then gets an
 * empty text and a countdown without an end.
 */
import type { InstoreRedemptionOffer } from '@corvane/core';
import { ActivationCodeCard } from '@corvane/ui-kit';
import { t } from '../../../locales/t';
import { palette } from '../../../theme/colors/palette';
import { Countdown } from '../Countdown';
import { formatOfferCode } from './formatOfferCode';

type Props = { code?: InstoreRedemptionOffer; isLoading: boolean };

/** To get the deal, the customer tells this code to the cashier. */
export function DealActivationCard({ code, isLoading }: Props) {
  return (
    <ActivationCodeCard
      timerBannerTitle={t('dealDetails.timerBannerTitle')}
      activeCode={formatOfferCode(code?.offerCustomCode ?? '')}
      reactivateTitle={t('dealDetails.reactivateTitle')}
      timeLeft={<Countdown end={code?.expirationDateTime} />}
      loaderTitle={t('dealDetails.loaderTitle')}
      isLoading={isLoading}
      styles={WHITE_ON_BLACK}
    />
  );
}

const WHITE = { color: palette.common.white } as const;

/**
 * This stands below the component, which works because it is read at render time, after the module
 * has loaded.
 */
const WHITE_ON_BLACK = {
  cardContent: { backgroundColor: palette.common.black },
  title: WHITE,
  code: WHITE,
  reactivateDealText: WHITE,
  countDown: WHITE,
  loaderStyle: { backgroundColor: 'transparent' },
} as const;
