import { changeLocation } from '@corvane/core';
import { ParagraphSmall, PrimaryLink } from '@corvane/ui-kit';
import { t } from '../../../locales/t';
import { openStoreList } from '../../../utils/stores/openLocations';
import type { CheckoutTime } from './useCheckoutTime';

/** Why the order can't be placed for its time, and the way out where no other time would do. */
export const TimeProblem = ({ time: { problem, whyClosed } }: { time: CheckoutTime }) => (
  <>
    <ParagraphSmall color="error.main" textAlign="center">
      {problem}
    </ParagraphSmall>
    {whyClosed ? (
      <PrimaryLink text={t('closedRestaurant.chooseAnother')} onPress={() => openStoreList({ changeLocation })} />
    ) : null}
  </>
);
