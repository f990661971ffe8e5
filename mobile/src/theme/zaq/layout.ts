import { ParagraphStrong, type ThemeComponents } from '@corvane/ui-kit';
import { ZaqSpinnerAnimation } from '../../assets/animations/spinners';
import { ZaqTextLogo } from '../../assets/images/drawings/logos';
import { ZAQPlaceholder } from '../../assets/images/pictures';
import { palette } from '../colors/palette';
import { TOAST_MARGIN_BOTTOM } from '../constants';
import { centredContent } from '../shared/boxes';
import { commonPrimaryBannerStyles, commonSecondaryBannerStyles } from '../shared/contentCards';
import { commonLayoutHeaderStyles } from '../shared/headers';
import { mergeStyles } from '../shared/mergeStyles';
import {
  commonConfirmationModalStyles,
  commonModalStyles,
  confirmationModalProps,
  errorModalProps,
} from '../shared/modals';
import { commonForceAppUpdateConfigProps, errorPage, loaderStyles } from '../shared/statusScreens';
import { commonNotificationTooltipProps, tooltipBubble } from '../shared/tooltips';
import { centred, underlined } from '../textStyle';
import { readableAccent } from './typography';

/** By default, the text would be white on yellow, or yellow on white. */
const darkButtonText = { buttonFontColor: palette.common.black };

const toastTheme = { iconColor: 'primary.main', textColor: 'common.white', backgroundColor: 'grey.6' };

export const zaqLayout: ThemeComponents = {
  Image: { baseProps: { placeholder: ZAQPlaceholder, tint: '#FFF4D1' } },
  ContentfulRichText: {
    baseStyles: { 'entry-hyperlink': { font: 'secondary.bold' }, text: { font: 'secondary.main' } },
  },
  Banner: { baseProps: { defaultBackgroundColor: 'common.black', defaultTextColor: 'common.black' } },

  LayoutHeader: { baseStyles: commonLayoutHeaderStyles },
  DetailsHeader: { baseProps: { hasBookmark: true } },
  InfoCard: { baseProps: { titleCountTextColor: 'common.black' } },
  BannerPrimary: { baseStyles: commonPrimaryBannerStyles, baseProps: darkButtonText },
  BannerSecondary: { baseStyles: commonSecondaryBannerStyles, baseProps: darkButtonText },
  HeaderTitle: { baseStyles: { text: { font: 'secondary.bold' } } },

  Modal: { baseStyles: commonModalStyles },
  ConfirmationModal: {
    baseStyles: mergeStyles(commonConfirmationModalStyles, {
      title: centred,
      subtitle: { ...centred, color: readableAccent },
      description: centred,
      button: { paddingHorizontal: 5 },
    }),
    baseProps: confirmationModalProps,
  },
  ErrorModal: { baseStyles: { title: { color: readableAccent } }, baseProps: errorModalProps },

  Toast: { baseProps: { textComponent: ParagraphStrong, baseTheme: toastTheme } },
  ConfiguredToast: { baseProps: { toastTheme, toastMarginBottom: TOAST_MARGIN_BOTTOM } },
  NotificationTooltip: {
    baseStyles: { contentContainer: { borderRadius: 6 } },
    baseProps: commonNotificationTooltipProps,
  },
  TooltipWrapper: {
    baseStyles: {
      container: tooltipBubble,
      wrapperStyle: { width: '100%', alignItems: 'flex-start' },
      rowStyle: { font: 'secondary.main', fontSize: 14 },
      innerStyle: { ...underlined, color: 'primary.main' },
    },
  },

  SpinnerLoader: { baseStyles: loaderStyles, baseProps: { spinnerAnimation: ZaqSpinnerAnimation } },
  Loader: {
    baseStyles: {
      container: loaderStyles.container,
      content: { width: 200, height: 260, ...centredContent },
      spinner: { width: 160, height: 160 },
    },
    baseProps: { spinnerAnimation: ZaqSpinnerAnimation, logoComponent: ZaqTextLogo },
  },
  LoadingOverlay: { baseStyles: { title: { font: 'primary.black' }, subtitle: { font: 'primary.black' } } },

  EmptyLayoutContent: {
    baseStyles: { title: { color: readableAccent }, subtitle: { color: 'common.black', lineHeight: 24 } },
  },
  UnavailableLocation: { baseStyles: { header: { color: readableAccent } } },
  ErrorPage: errorPage,
  ForceAppUpdate: { baseStyles: { header: { font: 'primary.black' } }, baseProps: commonForceAppUpdateConfigProps },
};
