import { EInstructionType } from '../../domain/enums/orders';
import type { PickUpInstruction } from '../../domain/records/applicationConfig';
import type { RootState } from '../../store/RootState';
import { configSelector } from '../applicationConfig';
import { chosenPickUpOption } from '../checkout';
import { derive, memoizeByArguments, NO_ITEMS } from '../derive';
import { isSelectedStoreGoLocation } from '../user/chosenStore';
import { isLoggedIn } from '../user/customer';

type OrderSituation = { isCheckedIn?: boolean; isOrderCompleted?: boolean; isGeolocationPermissionBlocked?: boolean };

const { DEFAULT } = EInstructionType;

const configured = (state: RootState): PickUpInstruction[] => configSelector(state).pickUpInstructions ?? NO_ITEMS;

/** Grouped by the customer's situation, such as `GUEST`, and then by pickup option or `DELIVERY`. */
export const getGroupedInstructions = derive([configured], (entries): Record<string, Record<string, string[]>> => {
  if (entries.length === 0) return { [DEFAULT]: { [DEFAULT]: [] } };
  const grouped: Record<string, Record<string, string[]>> = {};
  for (const entry of entries) {
    const type = entry.type ?? DEFAULT;
    const option = entry.serviceType ?? DEFAULT;
    grouped[type] = { ...grouped[type], [option]: [...(grouped[type]?.[option] ?? []), entry.instruction] };
  }
  return grouped;
});

/** Selects the type that fits the order's progress and the customer, such as `GUEST`. */
export const getInstructionType = memoizeByArguments((situation: OrderSituation = {}) => (state): EInstructionType => {
  if (situation.isOrderCompleted) return EInstructionType.ORDER_COMPLETED_MOBILE;
  if (!isLoggedIn(state)) return EInstructionType.GUEST;
  if (situation.isCheckedIn) return EInstructionType.AUTHENTICATED_CHECKED_IN;
  if (situation.isGeolocationPermissionBlocked) return EInstructionType.AUTHENTICATED_LOCATION_NOT_SHARED;
  return EInstructionType.AUTHENTICATED_MOBILE;
});

/** If there are no such instructions, selects the default ones. */
export const getInstructionsBasedOnPickUpOptionAndInstructionType = memoizeByArguments(
  ({ instructionType, pickupOptionType }: { instructionType?: string; pickupOptionType?: string } = {}) =>
    derive([getGroupedInstructions, getInstructionType(), chosenPickUpOption], (grouped, defaultType, chosenOption) => {
      const ofType = grouped[instructionType || defaultType];
      const option = pickupOptionType ?? chosenOption ?? DEFAULT;
      return (
        ofType?.[option] ?? ofType?.[DEFAULT] ?? grouped[DEFAULT]?.[option] ?? grouped[DEFAULT]?.[DEFAULT] ?? NO_ITEMS
      );
    }),
);

/** "Go" restaurants have no table service. */
export const pickUpInstructionsBasedOnGoLocationFlag = derive(
  [configured, isSelectedStoreGoLocation],
  (entries, isGo) => entries.filter((entry) => entry.isGo === isGo).map(({ instruction }) => instruction),
);
