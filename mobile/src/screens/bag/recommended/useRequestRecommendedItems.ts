import { type BagLine, CustomerSegmentationGroup, Section, type StoreState } from '@corvane/core';
import { useFocusEffect } from '@react-navigation/native';
import { useRef } from 'react';
import { useStore } from 'react-redux';
import { DEFAULT_NUMBER_OF_RECOMMENDATIONS } from '../../../config/constants/bag';
import { useBrandFlag } from '../../../config/Flag';
import { GET_RECOMMENDATIONS } from '../../../config/features/bag';
import { queryApi } from '../../../store/appStore';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';

type Line = Pick<BagLine, 'lineItemId' | 'productId' | 'quantity'>;

const { useGetRecommendationMutation } = queryApi.hooks;

/** Returns `['burger', 'burger']` for two burgers. Skips products with a line that is marked for removal. */
function productIdsToAskAbout(lines: readonly Line[], markedIds: readonly number[] = []): string[] {
  return lines.flatMap(({ productId }) => {
    const ofProduct = lines.filter((line) => line.productId === productId);
    if (ofProduct.some(({ lineItemId }) => markedIds.includes(lineItemId))) return [];
    // Known inaccuracy: all lines of a product count with the first line's quantity.
    const quantity = ofProduct[0]?.quantity ?? 0;
    return Number.isInteger(quantity) ? Array.from({ length: quantity }, () => productId) : [];
  });
}

/** Only requests recommendations while the screen is in front, and if the lines have changed since the last request. */
export function useRequestRecommendedItems() {
  const appStore = useStore<StoreState>();
  const lines = useAppSelector(select.bag.items);
  const isSwitchedOn = useAppSelector(select.remoteConfig.showSuggestedSell);
  const isOffered = useBrandFlag(GET_RECOMMENDATIONS);
  const [getRecommendation, { isLoading }] = useGetRecommendationMutation();
  const askedAbout = useRef<typeof lines>(undefined);

  useFocusEffect(() => {
    if (!isOffered || !isSwitchedOn || askedAbout.current === lines) return;
    askedAbout.current = lines;
    const state = appStore.getState();
    void getRecommendation({
      locationId: select.user.storeId(state),
      body: {
        customerSegmentationGroup: CustomerSegmentationGroup.PC,
        correlationId: select.suggestedSell.correlationId(state),
        items: productIdsToAskAbout(lines, select.bag.itemIdsToRemove(state)),
        section: Section.Cart,
        numberOfRecomendations: DEFAULT_NUMBER_OF_RECOMMENDATIONS,
      },
    });
  });

  return { isLoading };
}
