/*
 * Tells the customer that an address is out of delivery range, and offers pickup instead. The
 * notice keeps no state: it reports the tab change or the closing to its parent, and stays until
 * the parent stops rendering it. Only the card at Nobix can be closed, by its button or by a press
 * outside it, so elsewhere the pickup button is the only control here.
 */
import { EOrderOption } from '@corvane/core';
import { Announcement, getAccessibilityLabel, Icon, NotFound, Touchable } from '@corvane/ui-kit';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { logPickupInstead } from '../../../analytics/events/fulfillment';
import { OutsidePressHandler } from '../../../components/screen/OutsidePress';
import { isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { t } from '../../../locales/t';
import { palette } from '../../../theme/colors/palette';
import { size } from '../../../theme/textStyle';

type LocationOutOfBoundsProps = { switchTabHandler: (tab: EOrderOption) => void; onCloseClick: () => void };

/** At Nobix, this notice is a card over the map. At other brands, it is below the map. */
const isCard = isBrandIn(BRAND_IDS.Nobix);

export function LocationOutOfBounds({ switchTabHandler, onCloseClick }: LocationOutOfBoundsProps) {
  const insets = useSafeAreaInsets();

  // The tab changes before the event is logged, so an error in the handler also means that no
  // event is logged.
  function pickUpInstead() {
    switchTabHandler(EOrderOption.PICKUP);
    logPickupInstead();
  }

  // Both texts are used twice, once for the visible notice and once joined into a single sentence
  // group for `Announcement`.
  const title = t('locations.outOfBounds');
  const message = t('locations.outOfDeliveryRangeDescription');

  return (
    <OutsidePressHandler
      disabled={!isCard}
      onOutsidePress={onCloseClick}
      style={[styles.banner, isCard && styles.card, { paddingBottom: insets.bottom }]}
    >
      <Announcement text={`${title}. ${message}`} />
      {isCard ? (
        <Touchable
          {...getAccessibilityLabel('Close Out of Bounds', 'Close Out of Bounds')}
          hitSlop={10}
          style={styles.close}
          onPress={onCloseClick}
        >
          <Icon name="close" size={20} color="common.black" />
        </Touchable>
      ) : null}
      <NotFound
        title={title}
        message={message}
        iconName="car"
        buttonTitle={t('locations.pickupInstead')}
        onButtonPress={pickUpInstead}
        styles={isCard ? { iconsWrapper: styles.hidden, title: styles.title } : undefined}
        customTextStyle={isCard ? styles.message : undefined}
      />
    </OutsidePressHandler>
  );
}

/**
 * Shared by the two card texts. The other brands pass no text styles and so keep those of
 * `NotFound`.
 */
const cardText = { fontFamily: 'TraylaSans2024', color: palette.common.black };

/**
 * `card` is added on top of `banner`. Its absolute position takes the notice out of the layout, so
 * that it lies over the map instead of taking space from it.
 */
const styles = StyleSheet.create({
  banner: { paddingHorizontal: 20, paddingTop: 10, backgroundColor: palette.common.white },
  card: { position: 'absolute', left: 0, right: 0, bottom: 0, borderTopLeftRadius: 16, borderTopRightRadius: 16 },
  close: { width: 24, height: 24, marginTop: 10, justifyContent: 'center' },
  hidden: { display: 'none' },
  title: { ...cardText, ...size(30, 30), fontWeight: '800', marginBottom: 8 },
  message: { ...cardText, ...size(16, 20), fontWeight: '500', marginHorizontal: 0 },
});
