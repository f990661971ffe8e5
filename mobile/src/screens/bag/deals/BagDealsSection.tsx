import { isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { ENABLE_PROMO_UI_BRANDS } from '../../../config/features/offers';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { BagSectionHeader } from '../BagSectionHeader';
import { AppliedPromoCodeSection } from './AppliedPromoCodeSection';
import { BagDeals } from './BagDeals';
import { RewardCertificateSection } from './RewardCertificateSection';

const takesDeals = isBrandIn(BRAND_IDS.Nobix) ? select.user.isOpenForOrders : select.user.orderAheadAvailable;

/** The applied deal or promo code, or else a deal that the bag already meets. */
export function BagDealsSection() {
  const appliedId = useAppSelector((state) => select.bag.appliedDiscounts(state).at(0)?.id);
  const suggestedId = useAppSelector((state) => select.bag.activeSuggestion(state).metDeal?.offer.id);
  const offer = useAppSelector((state) =>
    select.user.yourRewardsOffers(state).find(({ id }) => id === (appliedId ?? suggestedId)),
  );
  const promoCode = useAppSelector((state) =>
    select.bag.isPromoCodeApplied(state) ? select.bag.appliedPromoCode(state) : undefined,
  );
  const isShown = useAppSelector(takesDeals) && !!(promoCode ?? offer);

  if (isBrandIn(ENABLE_PROMO_UI_BRANDS)) return <RewardCertificateSection />;
  if (!isShown) return null;
  if (promoCode) return <AppliedPromoCodeSection promoCode={promoCode} />;
  return (
    <>
      {appliedId ? <BagSectionHeader title={t('bag.appliedDeal')} /> : null}
      {offer ? <BagDeals offer={offer} isSuggested={!appliedId} /> : null}
    </>
  );
}
