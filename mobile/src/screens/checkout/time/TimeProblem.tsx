import { changeLocation } from '@corvane/core';
import { ParagraphSmall, PrimaryLink } from '@corvane/ui-kit';
import { useWayToOrder } from '../../../hooks/stores/useWayToOrder';
import { openStoreList } from '../../../utils/stores/openLocations';
import type { CheckoutTime } from './useCheckoutTime';

/** Why the order can't be placed for its time, and the way out where no other time would do. */
export function TimeProblem({ time: { problem, whyClosed } }: { time: CheckoutTime }) {
  const wayToOrder = useWayToOrder(whyClosed, { onPress: () => openStoreList({ changeLocation }) });

  return (
    <>
      <ParagraphSmall color="error.main" textAlign="center">
        {problem}
      </ParagraphSmall>
      {whyClosed ? <PrimaryLink {...wayToOrder} /> : null}
    </>
  );
}
