/*
 * Draws the location card from top to bottom: caption, name, address, phone, opening status, links
 * and pickup option. Each section is a small component that gets the same card, status and styles
 * and decides for itself what to show. The order's state moves things around: a cancelled order
 * turns the phone row into a link further down and adds the pickup option, while a fulfilled one
 * gains a route icon and loses the link for `onPressLink`.
 */
import { getPhoneNumberExtracted, getStorePhoneNumberFormatted } from '@corvane/format';
import { View } from 'react-native';
import { getAccessibilityLabel } from '../accessibility/accessibilityProps';
import { SecondaryLink } from '../buttons/namedButtons';
import { callNumber } from '../device/callNumber';
import { Image } from '../elements/Image';
import { Text } from '../elements/Text';
import { Touchable } from '../elements/Touchable';
import { Icon } from '../icon/Icon';
import { ParagraphSmall, ParagraphSmallStrong, Subheader2Stylized } from '../typography/variants';
import type { StoreCardStatus, StoreLocationCardProps } from './StoreLocationCardProps';
import { StoreStatusMessage } from './StoreStatusMessage';
import { DEFAULT_STORE_LOCATION_CARD_ICON_COLOR, pickStoreStatusLook } from './storeLocationCardConfig';
import { pickStoreStatusMessageStyles, type StoreLocationCardStyles } from './storeLocationCardStyles';

interface RegionProps {
  card: StoreLocationCardProps;
  status: StoreCardStatus;
  styles: StoreLocationCardStyles;
}

/**
 * Goes by `containerType`, while the sections go by `orderFulfilled` and `orderCancelled`. A
 * status source has to set both kinds for the look and the content to agree. Other values, and
 * none at all, get `defaultCard` and no extra caption style.
 */
function lookOf({ status, styles }: RegionProps) {
  if (status.containerType === 'fulfilled')
    return { root: styles.locationStyle, caption: styles.fulfilledOrderLocationTitle };
  if (status.containerType === 'cancelled')
    return { root: styles.cancelOrderLocationStyle, caption: styles.cancelOrderLocationTitle };
  return { root: styles.defaultCard };
}

/**
 * Shared by `PhoneRow` and `Links`, so both show and dial the same number. An empty `text` means
 * that there is no phone to show.
 */
const phoneOf = ({ storePhoneNumber }: StoreLocationCardProps) => ({
  text: getStorePhoneNumberFormatted(storePhoneNumber),
  // The number is extracted only when the user presses.
  dial: () => callNumber(getPhoneNumberExtracted(storePhoneNumber)),
});

const iconColorOf = (card: StoreLocationCardProps) => card.phoneIconColor ?? DEFAULT_STORE_LOCATION_CARD_ICON_COLOR;

/**
 * `card.style` comes last and wins over the look of the order's state. The opening status needs
 * `temporaryHoursEnabled`, and its styles are picked from `card.styles`, not from the merged
 * `styles` that the other sections use.
 */
export function StoreLocationCardBody(props: RegionProps) {
  const { card, status, styles } = props;
  const Caption = status.titleComponent ?? Subheader2Stylized;
  const look = lookOf(props);

  return (
    <View testID="pickupLocationCardContainer" style={[styles.card, look.root, card.style]}>
      {card.caption ? (
        <Caption testID="pickupLocation" style={[styles.locationTitle, look.caption]}>
          {card.caption}
        </Caption>
      ) : null}
      <StoreName {...props} />
      <Address {...props} />
      {!status.orderCancelled && <PhoneRow {...props} />}
      {card.temporaryHoursEnabled && !card.shouldHideStoreStatus && (
        <StoreStatusMessage
          {...pickStoreStatusLook(card)}
          storeStatus={status.storeStatus}
          storeStatusMessage={status.storeStatusMessage}
          showInformativeImage={status.showInformativeImage}
          styles={pickStoreStatusMessageStyles(card.styles)}
        />
      )}
      <Links {...props} />
      {status.orderCancelled && <PickupOption {...props} />}
    </View>
  );
}

/**
 * The name keeps its test ID whether it is a link or plain text. The link calls the handler
 * without the press event.
 */
function StoreName({ card: { storeName, onPressStoreTitle }, styles }: RegionProps) {
  if (!storeName) return null;
  return onPressStoreTitle ? (
    <SecondaryLink
      text={storeName}
      testID="pickupLocationName"
      onPress={() => onPressStoreTitle()}
      style={styles.addressLinkContainer}
      textStyle={styles.addressLinkText}
    />
  ) : (
    <Text testID="pickupLocationName" style={styles.storeName}>
      {storeName}
    </Text>
  );
}

/**
 * The container and the address text are rendered even if the address is missing; only the
 * reference point and the icon are conditional.
 */
function Address({ card, status, styles }: RegionProps) {
  return (
    <View style={styles.storeAddressContainer}>
      {card.referencePoint ? (
        <ParagraphSmall testID="pickupReferencePoint" style={styles.referencePoint}>
          {card.referencePoint}
        </ParagraphSmall>
      ) : null}
      <View style={styles.rowContainer}>
        {status.orderFulfilled && <Icon name="route" size={20} color={iconColorOf(card)} style={styles.routeIcon} />}
        <ParagraphSmall testID="pickupLocationAddress" style={styles.storeAddress}>
          {card.storeAddress}
        </ParagraphSmall>
      </View>
    </View>
  );
}

/**
 * Not rendered for a cancelled order, whose number `Links` shows instead, so the test ID of the
 * number occurs once per card. `hitSlop` extends the touch area by 6 on each side without changing
 * the layout.
 */
function PhoneRow({ card, styles }: RegionProps) {
  const phone = phoneOf(card);
  if (!phone.text) return null;
  return (
    <Touchable
      {...getAccessibilityLabel(card.callStoreA11yLabel, 'callStoreButton', true)}
      hitSlop={6}
      onPress={phone.dial}
      style={styles.phoneContainer}
    >
      <Icon name="phone" size={14} color={iconColorOf(card)} style={styles.phoneIcon} />
      <ParagraphSmall testID="pickupLocationPhoneNumber">{phone.text}</ParagraphSmall>
    </Touchable>
  );
}

function Links({ card, status, styles }: RegionProps) {
  // The aliases are capitalised because JSX treats lower-case tags as built-in elements.
  const { linkButtonComponent: Link = SecondaryLink, phoneButtonComponent: PhoneLink = SecondaryLink } = card;
  const phone = phoneOf(card);
  // A cancelled order with a number and a `linkText` gets both links and the divider between them.
  // Without the number only the second link remains, and no divider. `Boolean` keeps an empty
  // string from becoming a child of the `View`.
  const hasPhoneLink = Boolean(status.orderCancelled && phone.text);
  const hasLink = Boolean(card.linkText && !status.orderFulfilled);

  return (
    <View style={styles.ctaContainer}>
      {hasPhoneLink && (
        <View style={styles.phoneContainer}>
          <Icon name="phone" size={14} style={styles.phoneIcon} />
          <PhoneLink
            text={phone.text}
            testID="pickupLocationPhoneNumber"
            onPress={phone.dial}
            style={styles.phoneIconLinkContainer}
            textStyle={styles.phoneIconLinkText}
          />
        </View>
      )}
      {hasPhoneLink && hasLink && <View style={styles.ctaDivider} />}
      {hasLink && (
        <Link
          text={card.linkText}
          testID={`${card.linkText} Button`}
          hitSlop={6}
          onPress={() => card.onPressLink?.()}
          style={styles.changeLocation}
          textStyle={styles.text}
        />
      )}
    </View>
  );
}

/**
 * The image sits inside the text, so a leading space separates it from the title: "Patio" becomes
 * " Patio" with an image and stays as it is without one. An image without a `url` counts as none.
 */
function PickupOption({ card: { pickupOption }, styles }: RegionProps) {
  if (!pickupOption) return null;
  const { title = '', image } = pickupOption;
  return (
    <ParagraphSmallStrong
      color="common.accent"
      size={16}
      testID={`PickupSubType - ${title}`}
      style={styles.pickupOptionText}
    >
      {image?.url ? <Image uri={image.url} style={styles.pickupOptionIcon} /> : null}
      {image?.url ? ` ${title}` : title}
    </ParagraphSmallStrong>
  );
}
