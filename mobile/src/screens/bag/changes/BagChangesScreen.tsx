/*
 * Compares the bag with the current menu, the ids rejected on opening and any new prices, and
 * lists the lines that need a decision. The changes are computed anew on each render, so a
 * corrected line drops out by itself, while a small memory keeps rows whose add-ons were dropped.
 * Removed lines are only marked, and they leave the bag when the customer closes the page or
 * proceeds. Closing leads to the bag, or back to checkout if the problem was the time, and
 * proceeding has the bag priced again.
 */
import { type BagLine, type PriceChange, setFulfillmentTimeAction } from '@corvane/core';
import { useBackButton } from '@corvane/platform';
import { hideToast, ParagraphHint, PrimaryButton, showToast } from '@corvane/ui-kit';
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Screen } from '../../../components/screen/Screen';
import { BuildConfig } from '../../../config/BuildConfig';
import { isBrandIn } from '../../../config/brand';
import { ADDONS_ENABLED } from '../../../config/features/bag';
import type { ScreenProps } from '../../../config/navigation/routeParams';
import { EAppRoutes, EModalScreens } from '../../../config/navigation/routes';
import { useHasNoDishInBag } from '../../../hooks/bag/useHasNoDishInBag';
import { t } from '../../../locales/t';
import { useModalPageHeader } from '../../../navigation/headers/useModalPageHeader';
import { slices } from '../../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { markSoldOut } from '../../../store/listeners/menu/availability';
import { select } from '../../../store/select/select';
import { openBag } from '../../../utils/navigation/openTab';
import { useOpenLine } from '../lines/useOpenLine';
import { BagChangesList, type BagChangesMessage } from './BagChangesList';
import {
  type BagChange,
  collectBagChanges,
  collectPriceChangesItemsBagChanges,
  findUnavailableIds,
} from './bagChanges';

const brandOffersAddons = isBrandIn(ADDONS_ENABLED);

/**
 * The first match wins: the time, then a new price, then add-ons. The message about add-ons needs
 * a line that can still be modified, so a list of nothing but sold-out dishes gets the general
 * one.
 */
function topMessageOf(changes: BagChange[], isAboutTime: boolean): BagChangesMessage {
  if (isAboutTime) return 'notServedThenTextMessage';
  if (changes.some(({ priceChanges }) => priceChanges)) return 'priceChangesTextMessage';
  const lacksAddons = changes.some((change) => change.modifyingEnabled && change.unavailableProducts.length > 0);
  return brandOffersAddons && lacksAddons ? 'unavailableModifiersTextMessage' : 'unavailableItemsTextMessage';
}

/** Keeps a line listed after the customer has solved its problem by removing unavailable add-ons. */
function useListedChanges(changes: BagChange[], params: object | undefined) {
  const [memory, setMemory] = useState<{ params?: object; solved: { change: BagChange; position: number }[] }>({
    params,
    solved: [],
  });
  // New params mean that the page was opened for another reason, so solved rows are forgotten.
  // Setting state while rendering makes React render again at once, and the comparison keeps that
  // from looping.
  if (memory.params !== params) setMemory({ params, solved: [] });

  const listed = [...changes];
  // Positions must be in ascending order. If A and B of the list A, B, C are solved, A goes to 0
  // and B to 1 before C. The other way round, the result would be A, C, B. A line that has a new
  // problem is listed by its current change instead.
  for (const { change, position } of memory.solved) {
    if (!changes.some(({ lineItemId }) => lineItemId === change.lineItemId)) listed.splice(position, 0, change);
  }

  // The position is looked up in `listed`, not in `changes`, so it also counts the rows solved
  // earlier.
  function noteAddonsRemoved(lineItemId: number) {
    const position = listed.findIndex((change) => change.lineItemId === lineItemId);
    const change = listed[position];
    if (!change) return;
    const settled = { ...change, unavailableProducts: [], areAddonsRemoved: true };
    const solved = [...memory.solved, { change: settled, position }];
    setMemory({ params, solved: solved.sort((one, other) => one.position - other.position) });
  }

  return { listed, noteAddonsRemoved };
}

function useBagChanges(rejectedIds: string[] = [], priceChanges?: PriceChange[]) {
  const lines = useAppSelector(select.bag.items);
  const products = useAppSelector(select.menu.products);
  const productGroups = useAppSelector(select.menu.productGroups);
  // An empty `childItems` counts as a single dish. Singles are listed before combos, whatever
  // their order in the bag.
  const singles = lines.filter(({ childItems }) => !childItems?.length);
  const combos = lines.filter(({ childItems }) => childItems?.length);

  // Don't use the current `lines` here, or a rejected dish would seem sold out once its missing sauce is added.
  const [linesAtOpening] = useState(lines);
  const unavailableIds = findUnavailableIds(rejectedIds, linesAtOpening, { products });
  const menu = { products, productGroups, unavailableIds };
  // A line with both problems gets one entry from each function, the one about its availability
  // first.
  const changes = [
    ...collectBagChanges([...singles, ...combos], menu, BuildConfig.BRAND),
    ...collectPriceChangesItemsBagChanges(lines, menu, priceChanges),
  ];
  return { changes, unavailableIds };
}

/** Lists the dishes that the customer must change or remove before checkout, and dishes with a new price. */
export function BagChangesScreen({ route: { params }, navigation }: ScreenProps<'BAG_CHANGES'>) {
  const { reason, unavailableItemsIds, priceChangesItems, botMessage, formerTime } = params ?? {};
  /** True if the page has opened because a dish isn't served at the chosen time. */
  const isAboutTime = reason === 'hours';
  const dispatch = useAppDispatch();
  const openLine = useOpenLine();

  const markedIds = useAppSelector(select.bag.itemIdsToRemove);
  const hasNoDishLeft = useHasNoDishInBag();
  const { changes, unavailableIds } = useBagChanges(unavailableItemsIds, priceChangesItems);
  const { listed, noteAddonsRemoved } = useListedChanges(changes, params);

  // Also true for an empty list, so the page unblocks and drops its message once all problems are
  // corrected.
  const areAllRemoved = changes.every(({ lineItemId }) => markedIds.includes(lineItemId));
  // A single new price in the list is enough to enable the button.
  const isBlocked = !areAllRemoved && !changes.some(({ priceChanges }) => priceChanges);

  // Checkout's toast about the time could cover this page's message.
  useEffect(() => {
    if (isAboutTime) hideToast();
  }, [isAboutTime]);

  // A dish outside its hours isn't sold out, so a visit about the time leaves the menu as it is.
  function markSoldOutInMenu() {
    if (unavailableIds.length > 0 && !isAboutTime) dispatch(markSoldOut(unavailableIds));
  }

  function modify(line: BagLine) {
    markSoldOutInMenu();
    openLine(line);
  }

  // The former time comes back only if a problem line stays in the bag. If all of them are marked,
  // the newly chosen time suits the rest. Both flags date from the last render, so the dispatches
  // here don't change which branch runs.
  function close() {
    markSoldOutInMenu();
    if (formerTime && !areAllRemoved) dispatch(setFulfillmentTimeAction(formerTime));
    // In checkout, the customer can choose another time.
    if (isAboutTime && !hasNoDishLeft) navigation.goBack();
    else openBag();
    dispatch(slices.bag.actions.removeMarkedItems());
  }

  function proceed() {
    dispatch(slices.bag.actions.removeMarkedItems());
    // The value was computed while the marked lines were still in the bag, so it has to disregard
    // them already.
    if (hasNoDishLeft) return openBag();

    // While the last pricing response reports changes of the bag, checkout doesn't request a new price.
    dispatch(slices.tally.actions.cleanTallyResponse());
    // `merge` keeps `showAsapTime`, because ZAQ's time field would otherwise show "ASAP" without a time.
    const checkout = { screen: EModalScreens.CHECKOUT, pop: true, merge: true } as const;
    // `pop` returns to the checkout that is already open below instead of putting a second one on
    // top.
    navigation.navigate(EAppRoutes.CHECKOUT_STACK, checkout, { pop: true });
    if (brandOffersAddons) showToast(t('bagChanges.yourOrderHasBeenUpdated'));
  }

  useModalPageHeader({ onClose: close, onCloseNavigates: true });
  // Returning true stops the default back action, so the hardware button does the same as the
  // header's. The focus flag leaves the button to the product page while that is on top.
  useBackButton(() => {
    close();
    return true;
  }, useIsFocused());

  const proceedText = t('bagChanges.proceedToCheckout');
  const footer = (
    <View style={styles.footer}>
      {isBlocked ? (
        <ParagraphHint color="grey.6" textAlign="center" testID="bottomUnavailableProductNotificationLabel">
          {botMessage || t('bagChanges.proceedToCheckoutTextMessage')}
        </ParagraphHint>
      ) : null}
      <PrimaryButton
        text={proceedText}
        testID={`${proceedText} - ${isBlocked}`}
        isDisabled={isBlocked}
        onPress={proceed}
      />
    </View>
  );

  // The list also gets the solved rows, while the message depends only on the changes that are
  // still open.
  return (
    <Screen footer={footer}>
      <BagChangesList
        changes={listed}
        topMessage={areAllRemoved ? undefined : topMessageOf(changes, isAboutTime)}
        onModify={modify}
        onAddonsRemoved={noteAddonsRemoved}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  footer: { gap: 20, paddingHorizontal: 20, paddingTop: 12, paddingBottom: 20 },
});
