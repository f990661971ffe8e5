/*
 * Draws the check-in sheet from the state of `useCheckInFlow`. On each render `sheetOf` turns that
 * state into headings, a text, a picture and one or two buttons, and the modal lays them out in
 * the same way for every state. The buttons call back into the flow, whose next state changes the
 * sheet, so nothing is stored here.
 */
import { HeaderThree, HeaderTwo, Image, Loader, Modal, Paragraph } from '@corvane/ui-kit';
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import {
  ChangeLocationIcon,
  CheckInFailureIcon,
  CheckInFinishedIcon,
  CheckInPendingIcon,
} from '../../../assets/images/pictures';
import { MEDIUM_BUTTON_HEIGHT } from '../../../config/constants/layout';
import { t } from '../../../locales/t';
import { palette } from '../../../theme/colors/palette';
import { MODAL_HEADER_HEIGHT, MODAL_PADDING_BOTTOM } from '../../../theme/constants';
import { FilledButton, OutlinedButton } from '../../../theme/shared/appButtons';
import { centred, font, size, upper } from '../../../theme/textStyle';
import { shareOfWindowHeight } from '../../../theme/windowLengths';
import { useCheckInFlow } from './useCheckInFlow';

type Choice = { label: string; onPress: () => void };

/**
 * `firstButton` is outlined and present in every state. `secondButton` is filled and holds a
 * further step, such as a retry.
 */
type Sheet = {
  smallHeader: string;
  largeHeader: string;
  subText?: string;
  picture: ImageSourcePropType;
  firstButton: Choice;
  secondButton?: Choice;
};

/** Removes the bold greeting at the start of the message, because the sheet has its own headings. */
const transformSuccessMessage = (message?: string) => message?.split('</b>').at(-1)?.trim() ?? '';

/**
 * The return type excludes undefined, so with strict null checks a new flow state without a case
 * here fails to compile.
 */
function sheetOf(flow: ReturnType<typeof useCheckInFlow>): Sheet {
  const close = { label: t('common.close'), onPress: flow.close };

  switch (flow.state) {
    // The check-in is already done at this point, so "No" just closes the sheet and keeps the
    // chosen restaurant.
    case 'changeLocation':
      return {
        smallHeader: t('rewardsCheckin.changeLocation.smallHeader'),
        largeHeader: t('rewardsCheckin.changeLocation.largeHeader'),
        subText: t('rewardsCheckin.changeLocation.subText'),
        picture: ChangeLocationIcon,
        firstButton: { ...close, label: t('common.no') },
        secondButton: { label: t('common.yes'), onPress: flow.changeStore },
      };
    // Closing is the one choice while the request runs, so a second check-in can't be started from
    // here.
    case 'inProgress':
      return {
        smallHeader: t('rewardsCheckin.isLoading.smallHeader'),
        largeHeader: t('rewardsCheckin.isLoading.largeHeader'),
        subText: t('rewardsCheckin.isLoading.subText'),
        picture: CheckInPendingIcon,
        firstButton: { ...close, label: t('common.stop') },
      };
    // A message without a bold part is shown whole, and a missing one becomes an empty text.
    case 'success':
      return {
        smallHeader: t('torchingRewards.rewardsCheckInModal.success.subTitle'),
        largeHeader: t('torchingRewards.rewardsCheckInModal.success.title'),
        subText: transformSuccessMessage(flow.message),
        picture: CheckInFinishedIcon,
        firstButton: flow.isSameStore ? close : { label: t('common.continue'), onPress: flow.askToChangeStore },
      };
    // Both states offer the same retry and differ in their headings. The default text replaces a
    // missing message but not an empty one, because `??` lets an empty string through.
    case 'unknown':
    case 'failure':
      return {
        smallHeader: t(flow.state === 'unknown' ? 'outcomeUnknown.subtitle' : 'rewardsCheckin.failure.smallHeader'),
        largeHeader: t(flow.state === 'unknown' ? 'outcomeUnknown.title' : 'rewardsCheckin.failure.largeHeader'),
        subText: flow.message ?? t('rewardsCheckin.defaultErrorMessage'),
        picture: CheckInFailureIcon,
        firstButton: close,
        secondButton: { label: t('components.errorScreen.tryAgain'), onPress: flow.tryAgain },
      };
  }
}

/** A member's daily check-in at a restaurant, which earns points. Not the check-in for an order. */
export function CheckInModal() {
  const flow = useCheckInFlow();
  const { smallHeader, largeHeader, subText, picture, firstButton, secondButton } = sheetOf(flow);

  // The sheet stays mounted while its state changes, so the polite live region lets a screen
  // reader announce the new texts.
  return (
    <Modal aria-label={largeHeader} onRequestClose={flow.close} contentStyle={styles.content}>
      <View aria-live="polite" style={styles.texts}>
        <HeaderThree style={styles.smallHeader}>{smallHeader}</HeaderThree>
        <HeaderTwo role="heading" style={styles.largeHeader}>
          {largeHeader}
        </HeaderTwo>
        <Paragraph style={styles.subText}>{subText}</Paragraph>
      </View>
      <Image source={picture} resizeMode="contain" style={styles.picture} />
      <CheckInModalButtonRow firstButton={firstButton} secondButton={secondButton} />
      <Loader isActive={flow.isChangingStore} />
    </Modal>
  );
}

/**
 * Both buttons have `flex: 1`, so two share the row equally and a single one fills it. The arrow
 * functions keep any press event away from handlers such as `navigation.goBack`.
 */
function CheckInModalButtonRow({ firstButton, secondButton }: Pick<Sheet, 'firstButton' | 'secondButton'>) {
  return (
    <View style={styles.buttons}>
      <OutlinedButton text={firstButton.label} onPress={() => firstButton.onPress()} style={styles.button} />
      {secondButton ? (
        <FilledButton text={secondButton.label} onPress={() => secondButton.onPress()} style={styles.button} />
      ) : null}
    </View>
  );
}

/**
 * The automatic top margin of `buttons` pushes the row to the bottom when the content is shorter
 * than `minHeight`. The picture takes up 168 in height: 120 plus a margin of 24 above and below.
 */
const styles = StyleSheet.create({
  content: {
    minHeight: shareOfWindowHeight(0.5, MODAL_PADDING_BOTTOM - MODAL_HEADER_HEIGHT / 2),
    paddingTop: 20,
    paddingBottom: 20 + MODAL_PADDING_BOTTOM,
  },
  texts: { gap: 8 },
  smallHeader: { ...font('subheader', '700'), ...size(18, 18), ...centred, ...upper, color: palette.secondary.brown },
  largeHeader: { ...size(34, 34), ...centred, ...upper },
  subText: { ...font('paragraph'), ...centred },
  picture: { alignSelf: 'center', width: 120, height: 120, marginVertical: 24 },
  buttons: { flexDirection: 'row', gap: 8, marginTop: 'auto' },
  button: { flex: 1, height: MEDIUM_BUTTON_HEIGHT },
});
