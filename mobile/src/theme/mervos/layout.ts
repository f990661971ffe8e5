/*
 * Sets the Mervos look of the ui-kit's headers, modals, toasts, loaders and full-screen messages.
 * Besides styles, some entries pass assets and components as props, such as the placeholder of
 * `Image` and the text component of `Toast`. The constants below are shared between entries, so
 * that related components look the same.
 */
import { ParagraphSmallStrong, type ThemeComponents, UniversalSubheader5 } from '@corvane/ui-kit';
import { MervosSpinnerAnimation } from '../../assets/animations/spinners';
import { MervosPlaceholder } from '../../assets/images/pictures';
import { mervosColors } from '../colors/mervos';
import { TOAST_MARGIN_BOTTOM } from '../constants';
import { commonLayoutHeaderStyles } from '../shared/headers';
import {
  commonConfirmationModalStyles,
  commonModalStyles,
  confirmationModalProps,
  errorModalProps,
} from '../shared/modals';
import { commonForceAppUpdateConfigProps, errorPage, loaderStyles } from '../shared/statusScreens';
import { commonNotificationTooltipProps, tooltipBubble } from '../shared/tooltips';
import { capitalized, underlined } from '../textStyle';

/**
 * This is #2A221C, a color value for the app's own components. It isn't the palette's
 * `common.black`, which is #000000.
 */
const { black } = mervosColors;
/**
 * Both `Toast` and `ConfiguredToast` receive this object, under different prop names. It mixes
 * palette keys such as `primary.light` with the plain color value of `black`.
 */
const toastTheme = { iconColor: 'primary.light', textColor: 'common.white', backgroundColor: black };
/**
 * `SpinnerLoader` and `Loader` share this animation. `Loader` takes only `container` from
 * `loaderStyles` and sets its own spinner size of 128 by 128.
 */
const spinner = { spinnerAnimation: MervosSpinnerAnimation };

/**
 * In `LayoutHeader`, `header` comes after the shared styles and replaces their whole `header`
 * entry, if they have one. In `ErrorModal`, `titleComponent` likewise wins over the shared props.
 */
export const mervosLayout: ThemeComponents = {
  Image: { baseProps: { placeholder: MervosPlaceholder, tint: '#FCEBEC' } },
  ContentfulRichText: { baseStyles: { 'entry-hyperlink': { font: 'text.main' } } },
  Banner: { baseProps: { defaultBackgroundColor: black, defaultTextColor: black } },

  LayoutHeader: { baseStyles: { ...commonLayoutHeaderStyles, header: capitalized } },
  DetailsHeader: { baseStyles: { bookmark: { backgroundColor: 'primary.light' } }, baseProps: { hasBookmark: true } },
  HeaderTitle: { baseStyles: { text: { font: 'text.main' } } },

  Modal: { baseStyles: commonModalStyles },
  ConfirmationModal: { baseStyles: commonConfirmationModalStyles, baseProps: confirmationModalProps },
  ErrorModal: {
    baseStyles: { title: { color: 'primary.light' } },
    baseProps: { ...errorModalProps, titleComponent: UniversalSubheader5 },
  },

  Toast: {
    baseStyles: { toastContainer: { borderRadius: 0 } },
    baseProps: { textComponent: ParagraphSmallStrong, baseTheme: toastTheme },
  },
  ConfiguredToast: { baseProps: { toastVisibilityTime: 5000, toastTheme, toastMarginBottom: TOAST_MARGIN_BOTTOM } },
  NotificationTooltip: {
    baseStyles: { contentContainer: { borderRadius: 0 } },
    baseProps: commonNotificationTooltipProps,
  },
  TooltipWrapper: {
    baseStyles: {
      container: tooltipBubble,
      wrapperStyle: { width: '100%' },
      rowStyle: { font: 'primary.main', fontSize: 14 },
      innerStyle: { ...underlined, color: 'common.white' },
    },
  },

  SpinnerLoader: { baseStyles: loaderStyles, baseProps: spinner },
  Loader: {
    baseStyles: { container: loaderStyles.container, spinner: { width: 128, height: 128 } },
    baseProps: spinner,
  },
  LoadingOverlay: { baseStyles: { title: { font: 'primary.bold' }, subtitle: { font: 'primary.bold' } } },

  EmptyLayoutContent: { baseStyles: { title: { color: 'primary.light' }, subtitle: { color: black } } },
  NotFound: { baseProps: { crossOutColor: 'primary.light' } },
  ErrorPage: errorPage,
  ForceAppUpdate: {
    baseStyles: { header: { font: 'primary.bold' }, body: { font: 'primary.main' } },
    baseProps: commonForceAppUpdateConfigProps,
  },
};
