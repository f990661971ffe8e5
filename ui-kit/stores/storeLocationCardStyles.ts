import type { FlatStyles } from '../styles/Style';
import type { ThemeStyles } from '../theme/ThemeObject';
import { defineStyles, useThemedStyles } from '../theme/useThemed';

const defaultStyles = defineStyles({
  card: { shadow: 'cardShadow', gap: 6 },
  defaultCard: { alignItems: 'center', padding: 20, backgroundColor: 'common.white' },
  locationStyle: { alignItems: 'flex-start', padding: 20 },
  cancelOrderLocationStyle: { alignItems: 'flex-start', padding: 20 },
  locationTitle: { font: 'primary.bold', fontSize: 18, textTransform: 'uppercase' },
  fulfilledOrderLocationTitle: {},
  cancelOrderLocationTitle: {},
  storeName: { font: 'primary.black', fontSize: 20, textTransform: 'uppercase', textAlign: 'center' },
  addressLinkContainer: { height: 'auto' },
  addressLinkText: { textAlign: 'left', fontSize: 20, lineHeight: 22 },
  storeAddressContainer: { alignItems: 'center', maxWidth: '100%' },
  referencePoint: {},
  rowContainer: { flexDirection: 'row', alignItems: 'center', gap: 6, flexShrink: 1 },
  routeIcon: {},
  storeAddress: { font: 'secondary.main', fontSize: 14, lineHeight: 24, color: 'common.black', flexShrink: 1 },
  phoneContainer: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  phoneIcon: {},
  phoneIconLinkContainer: { height: 'auto' },
  phoneIconLinkText: {},
  ctaContainer: { flexDirection: 'row', alignItems: 'flex-end', gap: 12 },
  ctaDivider: { width: 1, height: 18, backgroundColor: 'grey.4' },
  changeLocation: { height: 'auto' },
  text: { font: 'primary.bold', fontSize: 14, textTransform: 'uppercase', textDecorationLine: 'underline' },
  pickupOptionIcon: { width: 14, height: 14, resizeMode: 'contain' },
  pickupOptionText: {},
  storeStatusContainer: {},
  errorImageStyles: { marginRight: 4 },
  schedule: { flexShrink: 1 },
});

export type StoreLocationCardSlot = keyof typeof defaultStyles;
export type StoreLocationCardStyles = FlatStyles<StoreLocationCardSlot>;
export type StoreStatusSlot = 'storeStatusContainer' | 'errorImageStyles' | 'schedule';

export const useStoreLocationCardStyles = (baseStyles?: ThemeStyles) => useThemedStyles(defaultStyles, baseStyles);

export function pickStoreStatusMessageStyles<Style>(styles: Partial<Record<StoreStatusSlot, Style>> = {}) {
  const { storeStatusContainer, errorImageStyles, schedule } = styles;
  return { storeStatusContainer, errorImageStyles, schedule };
}
