import { os } from '@corvane/platform';
import type { IconName } from '@corvane/ui-kit';
import type { ImageStyle, ViewStyle } from 'react-native';
import { byBrand } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { ICON_SIZE } from '../../config/navigation/tabs';
import { colors } from '../../theme/colors/colors';
import { theme } from '../../theme/navigationTheme';
import { shareOfWindowWidth } from '../../theme/windowLengths';
import { TITLE_HORIZONTAL_MARGIN } from './headerStyles';

const { Mervos, ZAQ, Nobix } = BRAND_IDS;

type HeaderConfig = {
  headerTitleConfig: { borderRadius: number };
  headerLeftContainerStyle: ViewStyle;
  headerTitleContainerStyle: ViewStyle;
  headerRightContainerStyle: ViewStyle;
  headerRightProfileImageStyle?: ImageStyle;
};

// The title and the buttons already fill the header's width.
const NO_MARGINS = { marginHorizontal: 0 };

const titleBetween = (sideWidth: number, borderRadius: number): HeaderConfig => ({
  headerTitleConfig: { borderRadius },
  headerLeftContainerStyle: { paddingLeft: 20, width: sideWidth },
  headerTitleContainerStyle: { ...NO_MARGINS, width: shareOfWindowWidth(1, -2 * sideWidth) },
  headerRightContainerStyle: { paddingRight: 20, width: sideWidth },
});

const fixedWidth = (width: number) => ({ width, flexBasis: width, flexGrow: 0, flexShrink: 0 });

const mervosConfig = titleBetween(TITLE_HORIZONTAL_MARGIN, 50);
const zaqConfig = titleBetween(72, 0);
const nobixConfig: HeaderConfig = {
  headerTitleConfig: { borderRadius: 20 },
  headerLeftContainerStyle: { paddingLeft: 20, ...fixedWidth(92) },
  headerTitleContainerStyle: {
    ...NO_MARGINS,
    flex: 1,
    maxWidth: '100%',
    alignSelf: 'center',
    height: 40,
    backgroundColor: colors.gray1,
    borderRadius: 20,
  },
  headerRightContainerStyle: { paddingRight: 16, ...fixedWidth(56) },
  headerRightProfileImageStyle: { width: 32, height: 32, alignSelf: 'flex-end' },
};

export const brandedHeaderConfig = byBrand({ [ZAQ]: zaqConfig, [Nobix]: nobixConfig }, mervosConfig);

type HeaderIcon = { iconName: IconName; iconSize?: number };

const mervosHeaderRightIcon: HeaderIcon =
  os === 'android' ? { iconName: 'kebab' } : { iconName: 'more', iconSize: ICON_SIZE };
const zaqHeaderRightIcon = mervosHeaderRightIcon;
const nobixHeaderRightIcon: HeaderIcon = { iconName: 'person', iconSize: 24 };
const mervosHeaderRightUserIcon: HeaderIcon = { iconName: 'personal', iconSize: 22 };
const zaqHeaderRightUserIcon: HeaderIcon = { iconName: 'personal-icon', iconSize: 24 };

/** The icon of the app menu's button for guests. */
export const brandedHeaderRightIcon = byBrand(
  { [ZAQ]: zaqHeaderRightIcon, [Nobix]: nobixHeaderRightIcon },
  mervosHeaderRightIcon,
);

/** The icon of the app menu's button for signed-in customers. `AppMenuScreen` shows the same icon. */
export const brandedHeaderRightUserIcon = byBrand(
  { [ZAQ]: zaqHeaderRightUserIcon, [Nobix]: nobixHeaderRightIcon },
  mervosHeaderRightUserIcon,
);

/** For white headers, such as on the page for changing a dish. */
export const brandedHeaderTintColor = byBrand({ [Nobix]: theme.light.colors.tint }, theme.light.colors.black);

const nobixHeaderBackIcon = os === 'ios' ? 'arrow-back' : 'arrow-left';

export const brandedHeaderBackIcons = { [Nobix]: nobixHeaderBackIcon };
/** Unused. @public */
export const brandedHeaderBackIcon = byBrand(brandedHeaderBackIcons, 'arrow-left');

/** The color of the dot on the app menu's button. The dot means that the customer has offers or rewards. */
export const brandedActiveIndicatorColor = { [Mervos]: 'common.white', [ZAQ]: 'primary.main', [Nobix]: 'primary.main' };
export const ACTIVE_INDICATOR_COLOR = byBrand(brandedActiveIndicatorColor, 'common.white');
