import type { ThemeComponents } from '@corvane/ui-kit';
import { Dimensions } from 'react-native';

const { width, height } = Dimensions.get('window');

const contentCard = {
  wrapper: { minHeight: 260 },
  image: { position: 'absolute', width: '100%', height: '100%', borderRadius: 6 },
  button: { height: 36, borderWidth: 0, marginTop: 12 },
} as const;

/** Entries for the components that take their whole layout from the theme. */
export const layoutEntries: ThemeComponents = {
  Modal: {
    baseStyles: {
      container: { flex: 1 },
      modal: { paddingBottom: 20, backgroundColor: 'common.white' },
      topBlock: { height: 20 },
      divider: { width: 60, height: 4, borderRadius: 2, alignSelf: 'center', marginTop: 8 },
      header: { height: 65, justifyContent: 'center', paddingHorizontal: 20 },
      headerWithDrawer: { height: 45 },
      headerContent: { flexDirection: 'row', alignItems: 'center' },
      headerWithTitle: { flex: 1, alignItems: 'center' },
      content: { paddingHorizontal: 20 },
    },
  },
  ConfirmationModal: { baseStyles: { subtitle: { color: 'primary.main' }, description: { marginVertical: 16 } } },
  ErrorModal: { baseProps: { marginBottomWithButton: 40, marginBottomWithoutButton: 120 } },
  Toast: {
    baseProps: {
      numberOfLines: 3,
      baseTheme: { iconColor: 'common.white', textColor: 'common.white', backgroundColor: 'grey.6' },
    },
  },
  HeaderButton: { baseProps: { kebabIconA11yLabel: 'More options' } },
  HeaderButtonLeft: { baseProps: { iconName: 'arrow-left' } },
  LayoutHeader: {
    baseStyles: {
      headerContainer: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
      separator: { marginTop: 12 },
    },
  },
  Tabs: { baseStyles: { tabName: { font: 'primary.bold' }, activeBorder: { backgroundColor: 'primary.main' } } },
  BannerPrimary: {
    baseStyles: {
      ...contentCard,
      content: { flex: 1, maxWidth: '60%', alignItems: 'flex-start', justifyContent: 'center', padding: 16 },
      title: { textAlign: 'left', marginBottom: 8 },
    },
  },
  BannerSecondary: {
    baseStyles: {
      ...contentCard,
      content: { flex: 1, alignItems: 'center', justifyContent: 'flex-end', padding: 16 },
      textWrapper: { flexDirection: 'row', flexWrap: 'wrap' },
    },
  },
  HomeOnboarding: {
    baseStyles: {
      textsAndCloseButtonContainer: { width, height },
      profileTextContainer: { top: 85, left: width - 190 },
      rewardsTextContainer: { top: height - 120, left: width / 2 - 135 },
      bagTextContainer: { top: height - 160, left: width - 150 },
      closeButton: { top: 20, left: 35 },
    },
  },
};
