/*
 * Shows a sheet with the selected store and its distance from the user, and lets the user keep the
 * store or change it. The route's params bring the data and the two callbacks. All ways out go
 * through `close`, which leaves the sheet, runs the callback of the chosen button if there is one,
 * and logs the text that was pressed.
 */
import { calculateDistance } from '@corvane/core';
import { ButtonGroup, Divider, HeaderOne, Modal, Paragraph, Subheader1, Subheader2 } from '@corvane/ui-kit';
import { useEffect } from 'react';
import { StyleSheet, type TextStyle } from 'react-native';
import { logFarAwayModal, logFarAwayModalCTAClick } from '../../../analytics/events/modals';
import { StoreAddressBlock } from '../../../components/storeAddress/StoreAddressBlock';
import { byBrand } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import type { ScreenProps } from '../../../config/navigation/routeParams';
import { t } from '../../../locales/t';
import { palette } from '../../../theme/colors/palette';
import { centred, font, size, upper } from '../../../theme/textStyle';
import { storePosition } from '../../../utils/stores/storePosition';

const DRAWER = 'Far Away Drawer';

/** Asks whether to keep the selected store, although another store is closer. */
export function FarAwayModal({ route, navigation }: ScreenProps<'FAR_AWAY_MODAL'>) {
  const { store, userLatestCoordinates, handleCheckout, goToLocationScreen } = route.params;
  // If the store has no known position, the user's own coordinates stand in for it, so the
  // distance comes out as "0.0" and the sheet still renders. `toFixed` returns text with one
  // decimal, ready for the translation.
  const distance = calculateDistance(userLatestCoordinates, storePosition(store) ?? userLatestCoordinates).toFixed(1);
  // `void` makes the effect return `undefined`, since React would take a returned value for a
  // cleanup function. The empty list logs the view once per mount.
  useEffect(() => void logFarAwayModal(), []);

  // The sheet goes back before `next` runs, so a callback that navigates starts from the screen
  // below, and `goBack` can't act on a stack that the callback has already changed. A plain
  // dismissal passes no `next`, so it neither continues to checkout nor opens the location screen.
  function close(linkText: string, next?: () => void) {
    navigation.goBack();
    next?.();
    logFarAwayModalCTAClick(linkText);
  }

  return (
    <Modal
      onRequestClose={() => close(t('farAwayDrawer.close'))}
      footer={
        <ButtonGroup
          secondaryText={t('farAwayDrawer.change')}
          testIdSecondary={`${DRAWER} - Change`}
          onSecondaryClick={() => close(t('farAwayDrawer.change'), goToLocationScreen)}
          primaryText={t('farAwayDrawer.keep')}
          testIdPrimary={`${DRAWER} - Keep`}
          onPrimaryClick={() => close(t('farAwayDrawer.keep'), handleCheckout)}
        />
      }
    >
      <Subheader1 testID={`${DRAWER} - Title`} style={styles.lead}>
        {t('farAwayDrawer.looksLike')}
      </Subheader1>
      <HeaderOne role="heading" testID={`${DRAWER} - SubTitle`} style={styles.title}>
        {t('farAwayDrawer.farAway')}
      </HeaderOne>
      <Divider style={styles.divider} />
      <Subheader2 testID={`${DRAWER} - SelectedLocation`} style={styles.caption}>
        {t('farAwayDrawer.selectedLocation')}
      </Subheader2>
      <StoreAddressBlock store={store} distanceText={t('farAwayDrawer.distance', { distance })} testID={DRAWER} />
      <Divider style={styles.divider} />
      <Paragraph testID={`${DRAWER} - Message`} style={styles.question}>
        {t('farAwayDrawer.weFoundCloserLocation')}
      </Paragraph>
    </Modal>
  );
}

/**
 * The last argument is the colour for brands that the map doesn't list.
 */
const color = byBrand(
  { [BRAND_IDS.Mervos]: palette.error.main, [BRAND_IDS.ZAQ]: palette.error.light },
  palette.primary.main,
);

/**
 * `size` is spread after `font`, so 18 and 22 win over any size that the font brings.
 */
const leadFont = byBrand<TextStyle>(
  {
    [BRAND_IDS.Mervos]: { fontFamily: 'MervosSirloin-Bold', ...size(18, 22), ...upper },
    [BRAND_IDS.ZAQ]: { ...font('subheader'), ...size(18, 22), ...upper },
  },
  size(20, 24),
);

/**
 * This runs when the module loads, so `color` and `leadFont` must be defined above it. The
 * component can use `styles` from further up because it reads them only when it renders.
 */
const styles = StyleSheet.create({
  lead: { ...centred, ...leadFont, color },
  title: {
    ...centred,
    ...size(30, 36),
    ...byBrand<TextStyle>({ [BRAND_IDS.Mervos]: { fontFamily: 'MervosSirloin-Black' } }, {}),
  },
  divider: { marginVertical: 16 },
  caption: { ...centred, color },
  question: { ...centred, marginBottom: 20, color: palette.common.black },
});
