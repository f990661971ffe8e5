import { DividedRow, HintLink, SecondaryLink } from '@corvane/ui-kit';
import { ActivityIndicator, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { t } from '../../../locales/t';
import { palette } from '../../../theme/colors/palette';
import { capitalized } from '../../../theme/textStyle';

/** Without `onPress`, only a text is shown, such as "Refund pending". */
export type TileAction = { text: string; isBusy?: boolean; onPress?: () => void };

type Props = {
  /** Part of the links' accessibility labels, because the links of all tiles have the same texts. */
  title?: string;
  action?: TileAction;
  detailsText?: string;
  onPressDetails: () => void;
  style?: StyleProp<ViewStyle>;
};

const ACTION_HIT_SLOP = { top: 20, bottom: 20, left: 20, right: 10 };
/** On a narrow phone, this link is below the other one, and must not cover it. */
const DETAILS_HIT_SLOP = { top: 4, bottom: 20, left: 10, right: 20 };

export function TileLinks({ title = '', action, detailsText, onPressDetails, style }: Props) {
  const details = detailsText ?? t('common.viewDetails');

  return (
    <DividedRow gap={10} style={[styles.row, style]}>
      {action ? (
        <SecondaryLink
          text={action.text}
          accessibilityLabel={`${action.text}, ${title}`}
          isDisabled={!action.onPress}
          aria-busy={action.isBusy}
          meaning={action.isBusy ? undefined : action.text}
          hitSlop={ACTION_HIT_SLOP}
          onPress={action.onPress}
          textStyle={[!action.onPress && styles.state, action.isBusy && styles.hidden]}
        >
          {action.isBusy ? (
            <ActivityIndicator aria-hidden size="small" color={palette.grey[6]} style={StyleSheet.absoluteFill} />
          ) : null}
        </SecondaryLink>
      ) : null}
      <HintLink
        text={details}
        accessibilityLabel={`${details}, ${title}`}
        testID="rewardViewDetails"
        hitSlop={DETAILS_HIT_SLOP}
        onPress={onPressDetails}
        textStyle={capitalized}
      />
    </DividedRow>
  );
}

const styles = StyleSheet.create({
  row: { marginTop: 4 },
  // Removing the text of a link with a spinner would change the link's size.
  hidden: { opacity: 0 },
  state: { color: palette.grey[6], textDecorationLine: 'none' },
});
