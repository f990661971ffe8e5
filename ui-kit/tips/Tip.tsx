/*
 * Renders one preset tip as a radio cell and hands the whole option back when it is pressed.
 * `useThemed` supplies the props and styles, then the component picks the text that stands for the
 * option and passes it, with the selected look, to `TipsTitleSubtitle` for drawing. It keeps no
 * state: `isSelected` comes from the caller, which has to react to `onPress` for a selection to
 * show.
 */
import { roundPriceToString } from '@corvane/format';
import { definedOnly } from '../styles/definedOnly';
import type { AnyStyle, StylesOf } from '../styles/Style';
import { useThemed } from '../theme/useThemed';
import type { TipOption } from './TipOption';
import { TipsTitleSubtitle } from './TipsTitleSubtitle';
import { presetTipStyles } from './tipStyles';

export enum ETipTypes {
  Tip = 'Tip',
}

export interface TipProps<Option extends TipOption = TipOption> {
  tip: Option;
  isSelected?: boolean;
  isDisabled?: boolean;
  onPress?: (tip: Option) => void;
  /** Below the amount, such as "Keep the change". */
  tipText?: string;
  /** Shown instead of an amount if `tip.text` equals it, such as "No tip". */
  noTipText?: string;
  style?: AnyStyle;
  styles?: StylesOf<typeof presetTipStyles>;
}

/**
 * Drops the cents only if they are zero after rounding: 10.5 gives "$10.50", but 10 and 3.0015
 * give "$10" and "$3". `Number` lets a string such as "2.5" take the same path.
 */
const amountText = ({ currency = '', amount }: TipOption) =>
  currency + roundPriceToString(Number(amount)).replace(/\.00$/, '');

/** A radio button for a preset tip, such as "$2" or "No tip". */
export function Tip<Option extends TipOption>(ownProps: TipProps<Option>) {
  const [props, styles] = useThemed(ETipTypes.Tip, ownProps, presetTipStyles);
  const { tip, isSelected, isDisabled, onPress, tipText, noTipText, style } = props;
  // Without the `Boolean` check, an option without `text` would equal a missing `noTipText`, and
  // its amount would not be shown.
  const isWithoutTip = Boolean(noTipText) && tip.text === noTipText;
  // In a style list, later entries win. `activeBox` comes first below, so a background in
  // `titleSubtitleContainer` or `style` overrides it, while `activeText` comes last and overrides
  // the other text colors.
  const activeBox = isSelected && definedOnly({ backgroundColor: styles.activeTipBackground.backgroundColor });
  const activeText = isSelected && definedOnly({ color: styles.activeTipText.color });

  return (
    <TipsTitleSubtitle
      title={isWithoutTip ? noTipText : amountText(tip)}
      subtitle={tip.percent == null ? undefined : `${tip.percent}%`}
      tipText={tipText}
      isSelected={isSelected}
      isDisabled={isDisabled}
      onPress={() => onPress?.(tip)}
      styles={{
        titleSubtitleContainer: [
          activeBox,
          styles.titleSubtitleContainer,
          style,
          !!tipText && styles.firstTipContainer,
        ],
        titleSubtitleHeaderText: [styles.titleSubtitleHeaderText, activeText],
        titleSubtitleSubheaderText: [styles.titleSubtitleSubheaderText, activeText],
        tipFirstText: [styles.tipFirstText, activeText],
      }}
    />
  );
}
