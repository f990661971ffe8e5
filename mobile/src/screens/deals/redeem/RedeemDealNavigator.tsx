import { useBackButton } from '@corvane/platform';
import { useIsFocused } from '@react-navigation/native';
import { isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import type { ScreenProps } from '../../../config/navigation/routeParams';
import { DealStepPage } from './DealStepPage';
import { NobixDealStep } from './NobixDealStep';
import { SuggestedDealStep } from './SuggestedDealStep';
import { useDealFlow } from './useDealFlow';

/** Despite the name, not a navigator of React Navigation, but a page with several steps. */
export function RedeemDealNavigator(props: ScreenProps<'REDEEM_DEAL'>) {
  // If a link opens another deal while this page is open, the new `key` resets the customer's choices.
  return <RedeemDeal key={props.route.params.id} {...props} />;
}

function RedeemDeal(props: ScreenProps<'REDEEM_DEAL'>) {
  const flow = useDealFlow(props);

  useBackButton(() => {
    if (flow.canGoBack) flow.goBack();
    return flow.canGoBack;
  }, useIsFocused());

  const PlainStep = props.route.params.isAutosuggest ? SuggestedDealStep : DealStepPage;
  const Step = isBrandIn(BRAND_IDS.Nobix) ? NobixDealStep : PlainStep;

  // The key remounts the page, so that each step starts at the top.
  return <Step key={flow.index} flow={flow} />;
}
