import type { InstoreRedemptionOffer } from '@corvane/core';
import { ActivationCodeCard } from '@corvane/ui-kit';
import { formatOfferCode } from '../../../hooks/deals/formatOfferCode';
import { formatTime, useCountdownTimer } from '../../../hooks/time/useCountdownTimer';
import { t } from '../../../locales/t';
import { palette } from '../../../theme/colors/palette';

type Props = { code?: InstoreRedemptionOffer; isLoading: boolean };

/** The code for the cashier. The countdown lives here, so that a tick renders nothing but this card. */
export function DealActivationCard({ code, isLoading }: Props) {
  const secondsLeft = useCountdownTimer(code?.expirationDateTime);
  return (
    <ActivationCodeCard
      timerBannerTitle={t('dealDetails.timerBannerTitle')}
      activeCode={formatOfferCode(code?.offerCustomCode ?? '')}
      reactivateTitle={t('dealDetails.reactivateTitle')}
      timeLeft={formatTime(secondsLeft) ?? ''}
      loaderTitle={t('dealDetails.loaderTitle')}
      isLoading={isLoading}
      styles={WHITE_ON_BLACK}
    />
  );
}

const WHITE = { color: palette.common.white } as const;

const WHITE_ON_BLACK = {
  cardContent: { backgroundColor: palette.common.black },
  title: WHITE,
  code: WHITE,
  reactivateDealText: WHITE,
  countDown: WHITE,
  loaderStyle: { backgroundColor: 'transparent' },
} as const;
