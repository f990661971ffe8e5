import { REDEEM_DEAL_INSTORE_FLAG } from '../../../analytics/experiments/flags';
import { useOptimizelyDecision } from '../../../analytics/experiments/useOptimizelyDecision';
import { MAX_AMOUNT_OF_REWARDS } from '../../../config/constants/rewards';
import { filteredDeal } from '../../../hooks/deals/filteredDeal';
import { useTimeDependentSelector } from '../../../hooks/time/useTimeDependentValue';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { redeemedReward } from './dealSelectors';

/** Returns the usable deals, without the applied one. */
export function useDealsToRedeem() {
  const offers = useTimeDependentSelector(select.bag.usableOffers);
  const activeReward = useAppSelector(redeemedReward);
  const code = useAppSelector((state) => select.user.userRewards(state).instoreRedemptionOffer);
  const isInstoreOn = useOptimizelyDecision(REDEEM_DEAL_INSTORE_FLAG);

  return offers
    .filter((offer) => filteredDeal(offer, { code, isInstoreOn }))
    .filter(({ id }) => id !== activeReward?.id)
    .slice(0, MAX_AMOUNT_OF_REWARDS);
}
