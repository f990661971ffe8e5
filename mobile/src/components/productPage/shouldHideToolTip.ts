import { ERouteNames } from '../../analytics/vocabulary/ERouteNames';

const PLACES_IN_THE_BAG: readonly (string | undefined)[] = [
  ERouteNames.SUGGESTED_SELL,
  ERouteNames.EMPTY_BAG,
  ERouteNames.BAG_LIST,
];

/** An addition made from inside the bag needs no toast that says so. */
export const shouldHideToolTip = (origin?: string): boolean => PLACES_IN_THE_BAG.includes(origin);
