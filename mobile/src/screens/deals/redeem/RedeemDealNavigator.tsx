import { useBackButton } from '@corvane/platform';
import { useIsFocused } from '@react-navigation/native';
import { isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import type { ScreenProps } from '../../../config/navigation/routeParams';
import { DealStepPage } from './DealStepPage';
import { NobixDealStep } from './NobixDealStep';
import { SuggestedDealStep } from './SuggestedDealStep';
import { useDealFlow } from './useDealFlow';

/** Leads through a deal's steps, and puts the chosen items into the bag. */
export function RedeemDealNavigator(props: ScreenProps<'REDEEM_DEAL'>) {
  // A link can bring another deal to the open route, and no choice of the first may stay.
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

  // The key starts each step at the top of its page, with controls of its own.
  return <Step key={flow.index} flow={flow} />;
}
