/*
 * Lays out the options as one radio group, with a warning below it while there is an error text.
 * An option of type `variable` becomes a `TipCustom`, and any other a `Tip`, so a missing type
 * gives a preset. The row holds no selection of its own: a cell passes an option to `onSetTip`,
 * the caller stores it, and it comes back as `selectedTip`.
 */
import { Fragment } from 'react';
import { View } from 'react-native';
import { Divider } from '../elements/Divider';
import { LARGEST_SCALE_IN_SMALL_SPACES, LargestTextScale, Text } from '../elements/Text';
import type { StylesOf } from '../styles/Style';
import { useThemed } from '../theme/useThemed';
import { Tip } from './Tip';
import { TipCustom } from './TipCustom';
import { ETipType, type TipOption } from './TipOption';
import { tipRowStyles } from './tipStyles';

export enum ETipsComponents {
  Tips = 'Tips',
}

export interface TipsNewProps<Option extends TipOption = TipOption> {
  /** For screen readers: the name of the whole row. */
  label?: string;
  tips?: readonly Option[];
  /**
   * Only the `id` is compared, so this may be the copy with a typed amount that `TipCustom`
   * reports. With null, no cell is selected.
   */
  selectedTip?: Pick<TipOption, 'id'> | null;
  /**
   * Presets report the very object from `tips`. The custom cell reports a copy once an amount is
   * typed, so don't look the amount up in `tips`.
   */
  onSetTip?: (tip: Option) => void;
  /**
   * An empty string counts as no error, like null.
   */
  error?: string | null;
  /** For the option that rounds up the total, such as "Keep the change". */
  changeTipText?: string;
  defaultCustomTipAmount?: number | string;
  styles?: StylesOf<typeof tipRowStyles>;
}

/** A row of amounts, for tips or top-ups of a gift card. The caller stores the selection. There is no older version. */
export function TipsNew<Option extends TipOption>(ownProps: TipsNewProps<Option>) {
  const [props, styles] = useThemed(ETipsComponents.Tips, ownProps, tipRowStyles);
  const { label, tips, selectedTip, onSetTip, error, changeTipText, defaultCustomTipAmount } = props;

  return (
    <>
      <LargestTextScale value={LARGEST_SCALE_IN_SMALL_SPACES}>
        <View role="radiogroup" aria-label={label} style={[styles.tipsContainer, !!error && styles.errorColor]}>
          {tips?.map((tip, position) => {
            // `===` keeps 1 and "1" apart, so a stored id must keep its type. Both kinds of cell
            // get all styles of the row, which is why `tipRowStyles` contains the parts of both.
            const cell = { tip, isSelected: tip.id === selectedTip?.id, styles };
            return (
              <Fragment key={tip.id}>
                {position > 0 && <Divider vertical style={styles.dividerColor} />}
                {tip.type === ETipType.variable ? (
                  <TipCustom {...cell} onSetTip={onSetTip} defaultCustomTipAmount={defaultCustomTipAmount} />
                ) : (
                  <Tip
                    {...cell}
                    onPress={onSetTip}
                    tipText={tip.type === ETipType.change ? changeTipText : undefined}
                  />
                )}
              </Fragment>
            );
          })}
        </View>
      </LargestTextScale>
      {error ? (
        <View testID="tipLimitationWarningLabel" style={styles.errorContainer}>
          <Text role="alert" style={styles.errorText}>
            {error}
          </Text>
        </View>
      ) : null}
    </>
  );
}
