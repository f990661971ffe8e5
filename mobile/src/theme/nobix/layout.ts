import {
  HeaderOne,
  ParagraphStrong,
  PrimaryButton,
  SmallBlockTitle,
  Subheader1Stylized,
  type ThemeComponents,
  type ThemeStyle,
} from '@corvane/ui-kit';
import { NobixMenuLoadingAnimation, NobixSpinnerAnimation } from '../../assets/animations/spinners';
import { NobixPointer } from '../../assets/images/drawings/pointers';
import { NobixPlaceholder } from '../../assets/images/pictures';
import { DRAWER_HEIGHT, MODAL_HEADER_HEIGHT, TOAST_MARGIN_BOTTOM } from '../constants';
import { centredContent, framed, leftCorners, rightCorners } from '../shared/boxes';
import { commonLayoutHeaderStyles } from '../shared/headers';
import { mergeStyles } from '../shared/mergeStyles';
import {
  commonConfirmationModalStyles,
  commonModalStyles,
  confirmationModalProps,
  errorModalProps,
} from '../shared/modals';
import { commonForceAppUpdateConfigProps, errorPage, loaderStyles } from '../shared/statusScreens';
import { commonNotificationTooltipProps } from '../shared/tooltips';
import { asWritten, capitalized, centred, size } from '../textStyle';

const flat = { shadow: 'disableShadow' };
const toastTheme = { iconColor: 'common.white', textColor: 'common.white', backgroundColor: 'secondary.light' };

const textAboveHeadline: ThemeStyle = { font: 'secondary.italic', ...size(20, 22), color: 'primary.main' };
const headline: ThemeStyle = { font: 'primary.extraBold', ...size(30, 30), color: 'common.black' };

/** Places toasts a little higher. Otherwise, they could cover the text above a page's bottom button. */
export const toastHooks = { useToastOptions: { baseParams: { shouldUseCustomToastOffset: true } } };

export const nobixLayout: ThemeComponents = {
  Image: { baseProps: { placeholder: NobixPlaceholder, tint: '#E6F3F7' } },
  ContentfulRichText: {
    baseStyles: { 'entry-hyperlink': { font: 'primary.bold' }, text: { font: 'secondary.main', color: '#000' } },
  },
  Banner: { baseProps: { defaultBackgroundColor: '#000', defaultTextColor: '#000' } },

  LayoutHeader: {
    baseStyles: {
      ...commonLayoutHeaderStyles,
      container: { justifyContent: 'space-between' },
      headerContainer: { marginHorizontal: 20 },
      header: { marginTop: 30, marginBottom: 20, lineHeight: 32 },
    },
  },
  DetailsHeader: { baseProps: { headerComponent: HeaderOne } },
  HeaderTitle: {
    baseStyles: {
      container: { borderWidth: 0, height: 40, paddingHorizontal: 12, paddingTop: 16 },
      text: { font: 'primary.bold', ...size(12, 12) },
    },
  },
  AuthCTA: { baseStyles: { paragraph: { color: 'common.black' } } },

  Modal: {
    baseStyles: mergeStyles(commonModalStyles, {
      modal: { borderTopLeftRadius: 16, borderTopRightRadius: 16 },
      topBlock: { height: DRAWER_HEIGHT, zIndex: 1 },
      divider: {
        width: 60,
        alignSelf: 'center',
        marginTop: 8,
        borderBottomWidth: 4,
        borderColor: 'grey.4',
        borderRadius: 2,
      },
      headerWithDrawer: { height: MODAL_HEADER_HEIGHT - DRAWER_HEIGHT },
      headerWithTitle: { flex: 2, ...centredContent },
    }),
  },
  ConfirmationModal: {
    baseStyles: mergeStyles(commonConfirmationModalStyles, {
      title: { ...centred, ...capitalized },
      subtitle: { ...centred, ...capitalized, color: 'primary.main' },
      description: centred,
      button: flat,
      outlinedButton: rightCorners(0),
      filledButton: leftCorners(0),
      outlinedButtonText: capitalized,
      filledButtonText: capitalized,
    }),
    baseProps: { ...confirmationModalProps, subheaderComponent: Subheader1Stylized, headerComponent: SmallBlockTitle },
  },
  ErrorModal: {
    baseStyles: { title: { ...size(30, 30), color: 'common.black', marginBottom: 10 }, subtitle: { fontSize: 16 } },
    baseProps: errorModalProps,
  },

  Toast: {
    baseStyles: { toastContainer: { alignItems: 'flex-start' }, icon: { marginTop: 2 } },
    baseProps: { textComponent: ParagraphStrong, baseTheme: toastTheme },
  },
  ConfiguredToast: { baseProps: { toastTheme, toastMarginBottom: TOAST_MARGIN_BOTTOM } },
  NotificationTooltip: {
    baseStyles: { contentContainer: framed, pointer: { marginTop: -1 }, itemName: asWritten },
    baseProps: { ...commonNotificationTooltipProps, pointerComponent: NobixPointer, closeIconColor: 'common.black' },
  },

  SpinnerLoader: { baseStyles: loaderStyles, baseProps: { spinnerAnimation: NobixMenuLoadingAnimation } },
  Loader: { baseStyles: loaderStyles, baseProps: { spinnerAnimation: NobixMenuLoadingAnimation, resizeMode: 'cover' } },
  LoadingOverlay: {
    baseStyles: {
      overlay: { opacity: 1 },
      spinner: { width: 120, height: 120, marginBottom: 20 },
      title: { ...textAboveHeadline, ...asWritten },
      subtitle: { ...headline, ...asWritten, ...centred },
    },
    baseProps: { lottieViewSource: NobixSpinnerAnimation },
  },
  ItemSkeleton: {
    baseStyles: { categoryItemSkeleton: { marginBottom: 0, marginLeft: 0, marginRight: 0, padding: 0, ...flat } },
  },

  EmptyLayoutContent: {
    baseStyles: { title: { color: 'primary.main', ...asWritten }, subtitle: { color: 'common.black', marginTop: 6 } },
    baseProps: { titleComponent: Subheader1Stylized, subtitleComponent: SmallBlockTitle },
  },
  ErrorPage: {
    baseStyles: { retryLink: { height: 50, paddingHorizontal: 30, marginTop: 32, ...flat } },
    baseProps: { ...errorPage.baseProps, showImage: false, buttonComponent: PrimaryButton },
  },
  ForceAppUpdate: {
    baseStyles: {
      content: centredContent,
      header: { ...textAboveHeadline, ...capitalized, marginBottom: 6 },
      body: { ...headline, marginHorizontal: 20 },
      button: { alignSelf: 'center', width: 169, height: 50, margin: 0, ...flat },
    },
    baseProps: { ...commonForceAppUpdateConfigProps, bottomSpace: 16 },
  },
};
