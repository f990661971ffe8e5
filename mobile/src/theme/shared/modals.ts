/*
 * Provides the shared styles and props of the app's modals: the general frame, the confirmation
 * and error dialogs, and the blurred ones. Styles are kept apart from props, so a brand can
 * combine or change either.
 */
import {
  type ConfirmationModalThemeEntry,
  type ErrorModalProps,
  HeaderOne,
  LargeBlockTitle,
  Subheader1,
  type ThemeStyles,
} from '@corvane/ui-kit';
import { goBack } from '../../config/navigation/navigationRef';
import {
  MARGIN_BOTTOM_WITH_BUTTON,
  MARGIN_BOTTOM_WITHOUT_BUTTON,
  MODAL_HEADER_HEIGHT,
  MODAL_PADDING_BOTTOM,
} from '../constants';
import { upper } from '../textStyle';
import { centredRow } from './boxes';

export const commonModalStyles: ThemeStyles = {
  container: { flex: 1 },
  modal: { backgroundColor: 'common.white' },
  header: { height: MODAL_HEADER_HEIGHT, justifyContent: 'center', paddingHorizontal: 20 },
  headerContent: centredRow,
  headerWithTitle: { flex: 1, alignItems: 'center' },
  icon: { color: 'common.black' },
  content: { paddingHorizontal: 20, paddingBottom: MODAL_PADDING_BOTTOM },
};

/**
 * `goBack` is passed without being called, for the modal to run later. It comes from the
 * navigation ref, so no screen has to hand over its navigation prop.
 */
export const confirmationModalProps: ConfirmationModalThemeEntry['baseProps'] = {
  subheaderComponent: Subheader1,
  headerComponent: LargeBlockTitle,
  goBackDefaultHandler: goBack,
};

/**
 * With `flex: 1`, both buttons are equally wide. The margins of 0.5 on their facing sides add up
 * to a gap of 1.
 */
export const commonConfirmationModalStyles: ThemeStyles = {
  title: upper,
  subtitle: { color: 'primary.light', ...upper, marginBottom: 8 },
  description: { marginTop: 16, marginBottom: 32 },
  buttonsContainer: { flexDirection: 'row', justifyContent: 'space-around' },
  button: { flex: 1 },
  outlinedButton: { marginRight: 0.5 },
  filledButton: { marginLeft: 0.5 },
};

export const errorModalProps: ErrorModalProps = {
  titleComponent: HeaderOne,
  marginBottomWithButton: MARGIN_BOTTOM_WITH_BUTTON,
  marginBottomWithoutButton: MARGIN_BOTTOM_WITHOUT_BUTTON,
};

export const blurOverlay = { baseProps: { blurAmount: 2 } };
export const blurModal = { baseProps: { maxHeightFactor: 0.8 } };
