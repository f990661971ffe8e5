/*
 * Leads the customer through redeeming one deal, step by step, with one chosen item per step.
 * Choices are held by step index, and at each render the steps are worked out anew from them; the
 * choices up to the current step then become `items`, with names and prices. `choose` and `modify`
 * change only the current step's choice. `goOn` opens the next step or, on the last one, adds
 * `items` to the bag and leaves the page. Whenever the page has focus but the deal is gone or
 * unusable, it goes back.
 */
import {
  addOfferToBagAction,
  isDeepEqual,
  type Offer,
  type RootState,
  type SelectedModifierGroup,
  toAppliedOffer,
} from '@corvane/core';
import { EToastTypes, showToast, useEventCallback, useToastOptions } from '@corvane/ui-kit';
import { useFocusEffect } from '@react-navigation/native';
import { useState } from 'react';
import { useStore } from 'react-redux';
import { OPTIMIZELY_ADD_TO_BAG_REDIRECT_EXPERIMENT } from '../../../analytics/experiments/flags';
import { useOptimizelyDecision } from '../../../analytics/experiments/useOptimizelyDecision';
import { isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import type { ScreenProps } from '../../../config/navigation/routeParams';
import { EModalScreens } from '../../../config/navigation/routes';
import { useTimeDependentValue } from '../../../hooks/time/useTimeDependentValue';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { carryOverChoices } from '../../../store/select/carryOverChoices';
import { select } from '../../../store/select/select';
import { handleNavigation } from '../../../utils/navigation/handleNavigation';
import { openTab } from '../../../utils/navigation/openTab';
import { isOfferUsable, unusableDealText } from '../../../utils/offers/usableOffers';
import { addDealItems, announceDealItem, announceDiscountedItem } from './addDealItems';
import { type DealStepConfig, getDealSteps } from './dealStepConfigs';
import { type DealChoice, toDealStepItem } from './dealStepItem';

/** The keys are the indexes of the steps. */
type SelectedItems = Record<number, DealChoice | undefined>;

/**
 * One shared object, so that `deal !== NO_DEAL` can tell by identity whether a deal was found.
 */
const NO_DEAL: Offer = { id: '' };

/**
 * A step without a preselected item starts with no choice, which keeps `canGoOn` false until the
 * customer picks one.
 */
const firstChoice = (step?: DealStepConfig) => (step?.selectedId ? { id: step.selectedId } : undefined);

export type DealFlow = ReturnType<typeof useDealFlow>;

export function useDealFlow({ route: { params }, navigation }: ScreenProps<'REDEEM_DEAL'>) {
  const dispatch = useAppDispatch();
  const { getState } = useStore<RootState>();
  const redirect = useOptimizelyDecision(OPTIMIZELY_ADD_TO_BAG_REDIRECT_EXPERIMENT);
  const offer = useAppSelector(select.user.offerById(params.id));
  // Keeps the answer from the first render, because `offer.id` no longer tells it once the offer
  // has disappeared.
  const [isForOffer] = useState(!!offer.id);
  const found = useAppSelector(select.bag.dealById(params.id)) ?? NO_DEAL;
  // After this page's offer has disappeared, `dealById` can return the bag's promo code instead.
  const deal = isForOffer && found.id !== params.id ? NO_DEAL : found;
  const products = useAppSelector(select.menu.products);
  const categories = useAppSelector(select.menu.categories);

  const timeZone = useAppSelector(select.user.storeTimezone);
  const isUsable = useTimeDependentValue(() => isOfferUsable(deal, timeZone));
  const aboveBagButton = useToastOptions({ useBottomCTAOffset: true, useTabBarOffset: true });

  // If the page stayed open, customers could add the deal's items without the discount.
  useFocusEffect(() => {
    // `NO_DEAL` has no name, so a deal that is gone closes the page silently, while an unusable
    // one is explained first.
    if (deal !== NO_DEAL && isUsable) return;
    // `goBack` may return to the bag, which would hide a toast in the default position.
    if (deal.name) showToast(unusableDealText(deal, timeZone), EToastTypes.INFO, aboveBagButton);
    navigation.goBack();
  });

  // Takes the choices as an argument because the initial states below need the steps before
  // `selectedItems` exists.
  const stepsAfter = (chosen: SelectedItems) =>
    getDealSteps(deal, { products, categories }, params.remainingProductsToSelect, chosen);
  // An `initialStep` that the deal doesn't have counts as 0: with two steps, `initialStep: 3`
  // finds nothing at index 3. As state, it stays the fixed lower limit for `canGoBack`.
  const [firstIndex] = useState(() =>
    params.initialStep && stepsAfter({})[params.initialStep] ? params.initialStep : 0,
  );
  const [index, setIndex] = useState(firstIndex);
  // Fills only the step that opens first. Later steps get their preselected item when
  // `goToNextStep` enters them.
  const [selectedItems, setSelectedItems] = useState<SelectedItems>(() => ({
    [firstIndex]: firstChoice(stepsAfter({})[firstIndex]),
  }));

  const steps = stepsAfter(selectedItems);
  // A choice can change the number of steps. If `index` then lies past the end, the first step
  // stands in.
  const step = steps[index] ?? steps[0];
  const choice = selectedItems[index];
  // Leaves out steps without a choice. If the flow began at step 1 and is now at 2, index 0 is
  // empty and only the choice of step 1 remains.
  const earlier = steps.slice(0, index).flatMap((_, at) => selectedItems[at] ?? []);
  const choices = choice ? [...earlier, choice] : earlier;
  // The selector builds a new array at each call, so without the deep comparison every store
  // update would render the page again.
  const items = useAppSelector(
    (state) => choices.map((each) => toDealStepItem(state, each, deal, step, choices)),
    isDeepEqual,
  );
  // The current choice is last in `choices`. Without one, the last item would belong to an earlier
  // step, hence the check.
  const item = choice && items.at(-1);

  const setChoice = (next?: DealChoice) => setSelectedItems((held) => ({ ...held, [index]: next }));

  // Choosing the same item again changes nothing, so its modifiers survive.
  const choose = useEventCallback((id?: string) => {
    if (!id) return setChoice();
    if (id === choice?.id) return;
    // After a change of size, keep the chosen modifiers where possible.
    const changes = products[id]?.relatedProducts?.includes(choice?.id ?? '') ? choice?.selectedModifiers : undefined;
    // An unrelated product, or a size whose predecessor had no chosen modifiers, starts with
    // `selectedModifiers` undefined.
    setChoice({ id, selectedModifiers: changes && choice && carryOverChoices(getState(), id, choice.id, changes) });
  });

  const modify = useEventCallback((selectedModifiers: SelectedModifierGroup[]) => {
    if (choice) setChoice({ ...choice, selectedModifiers });
  });

  // Runs on the last step, where `items` covers the choices of all steps visited.
  function addToBag() {
    addDealItems(items, step.isMultistepDeal, { dispatch, getState });
    if (params.isAutosuggest) dispatch(addOfferToBagAction(toAppliedOffer(deal)));
    if (isBrandIn(BRAND_IDS.Mervos)) announceDealItem(item, deal.applicability?.buyCount ?? 1, getState());
    if (isBrandIn(BRAND_IDS.Nobix)) announceDiscountedItem(params.id, getState());

    const from = EModalScreens.REDEEM_DEAL;
    if (redirect) return handleNavigation(navigation, redirect, from);
    const bagParams = select.remoteConfig.newOMSMigrationFlagEnabled(getState()) ? { from } : undefined;
    openTab({ tab: 'BAG_STACK', params: bagParams });
  }

  // Replaces whatever was chosen in the next step on an earlier visit with its preselected item,
  // or with nothing. Choices further on stay stored, but `earlier` stops at `index`, so they don't
  // count until their step is entered.
  function goToNextStep() {
    const next = index + 1;
    setSelectedItems({ ...selectedItems, [next]: firstChoice(steps[next]) });
    setIndex(next);
  }

  const isLast = index + 1 >= steps.length || !!params.isOneSuggestedScreen;

  return {
    deal,
    step,
    index,
    hasOneScreen: steps.length === 1 || !!params.isOneSuggestedScreen,
    isLast,
    canGoBack: index > firstIndex,
    canGoOn: !!choice,
    choice,
    /** The choices of the steps before this one. */
    earlier,
    /** The item of `choice`, with its name and prices. `items` also contains the items chosen in earlier steps. */
    item,
    items,
    /** Without an id, removes the choice. */
    choose,
    modify,
    goOn: isLast ? addToBag : goToNextStep,
    // Doesn't check the limit itself, so it may only be called while `canGoBack` is true.
    goBack: () => setIndex(index - 1),
  };
}
