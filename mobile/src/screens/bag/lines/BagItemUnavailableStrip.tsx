/*
 * Renders the warning above a bag line that can't be ordered as it is, or not at the chosen time.
 * Both exported components derive a cause and a remedy from the state and pass them to the same
 * strip. The one for serving hours renders nothing if the line is served at the order time.
 */
import type { BagLine } from '@corvane/core';
import { ParagraphHint, ParagraphHintStrong } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { WarningIconMervos } from '../../../assets/images/drawings/signs';
import { byBrand, isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { BRANDS_WITH_HEADER_TIMESLOTS } from '../../../config/features/hours';
import { useTimeDependentSelector } from '../../../hooks/time/useTimeDependentValue';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { palette } from '../../../theme/colors/palette';
import { getMissingChoiceNames, sellsOnSiteOnly } from '../bagSelectors';

const TEXT_COLOR = byBrand({ [BRAND_IDS.Mervos]: 'error.secondary' }, 'error.main');

/**
 * Without a `cause`, the remedy stands alone, with no colon before it.
 */
function Strip({ cause, remedy }: { cause?: string; remedy: string }) {
  return (
    <View style={styles.strip}>
      <WarningIconMervos width={18} height={18} />
      <ParagraphHint color={TEXT_COLOR} style={styles.text}>
        {cause ? <ParagraphHintStrong color="error.main">{cause}: </ParagraphHintStrong> : null}
        {remedy}
      </ParagraphHint>
    </View>
  );
}

export function BagItemUnavailableStrip({ line, canBeModified }: { line: BagLine; canBeModified: boolean }) {
  const needsOtherStore = useAppSelector(sellsOnSiteOnly);
  const groupName = useAppSelector((state) => getMissingChoiceNames(state, line));
  // A missing choice comes first, because the group's name tells the customer exactly what to do.
  // This would be no help for a line that can't be modified.
  if (canBeModified && groupName) return <Strip remedy={t('menu.productDetails.chooseModifier', { groupName })} />;

  const removal = needsOtherStore
    ? t('menu.productDetails.selectDifferentLocation')
    : t('bag.itemUnavailableDescription');
  // Cause and remedy are chosen as a pair, so they can't contradict each other: either the choices
  // need a change, or the product itself is unavailable. `removal` is used only in the second
  // case.
  const [cause, remedy] = canBeModified
    ? [t('bagChanges.selectionsUnavailable'), t('bagChanges.selectionsUnavailableDescription')]
    : [t('bag.itemUnavailableHeader'), removal];

  return <Strip cause={cause} remedy={remedy} />;
}

export function ServingHoursStrip({ line }: { line: BagLine }) {
  // The answer can change with the clock alone, without any change in the store, so an ordinary
  // selector could leave an outdated strip on the screen.
  const isServed = useTimeDependentSelector((state) => select.menu.isServedAtOrderTime(state, line));
  // This asks about the whole bag, not just this line. Only if some time suits the bag does the
  // strip suggest choosing another one.
  const canWait = useTimeDependentSelector((state) => !isServed && select.bag.isServedAtSomeTime(state));
  if (isServed) return null;

  const choice = isBrandIn(BRANDS_WITH_HEADER_TIMESLOTS) ? t('bag.chooseTimeAbove') : t('bag.chooseTimeAtCheckout');
  const remedy = canWait ? choice : t('bag.itemUnavailableDescription');
  return <Strip cause={t('menu.productDetails.onlyAtCertainHours')} remedy={remedy} />;
}

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingVertical: 10,
    paddingHorizontal: 12,
    borderBottomWidth: 1,
    borderColor: palette.grey[4],
    backgroundColor: palette.grey[1],
  },
  text: { flex: 1 },
});
