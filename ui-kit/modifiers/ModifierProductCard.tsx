import type { ReactNode } from 'react';
import { View, type ViewProps } from 'react-native';
import { getPressAreaProps } from '../accessibility/getPressAreaProps';
import { LocationTitleLink } from '../buttons/namedButtons';
import { Image } from '../elements/Image';
import { LARGEST_SCALE_OF_NAMES, Text } from '../elements/Text';
import { Touchable } from '../elements/Touchable';
import type { AnyStyle, StylesOf } from '../styles/Style';
import { defineStyles, useThemed } from '../theme/useThemed';
import { ParagraphHint } from '../typography/variants';
import { SelectionControl, type SelectionControlProps } from './SelectionControl';

export enum EModifierProductCardComponents {
  ModifierProductCard = 'ModifierProductCard',
}

const defaultStyles = defineStyles({
  wrapper: { flexGrow: 1 },
  container: { width: '100%', flexDirection: 'row' },
  image: { width: 93, height: 70, margin: 10, marginRight: 15, resizeMode: 'contain' },
  cardTextContainer: { flex: 1, justifyContent: 'center', paddingVertical: 10 },
  cardHeader: { fontSize: 18, textTransform: 'uppercase', font: 'primary.bold' },
  subheader: { fontSize: 12, lineHeight: 18, font: 'secondary.main', color: 'grey.6' },
  missingModifierGroupsError: { textAlign: 'left', color: 'grey.6' },
  actionItemContainer: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingRight: 20,
    paddingLeft: 15,
    borderRightWidth: 5,
    borderColor: 'common.white',
  },
  modifyButton: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'common.white',
    borderTopWidth: 1,
    borderTopColor: 'grey.4',
    padding: 10,
  },
  modifyButtonText: { font: 'primary.bold', fontSize: 12, lineHeight: 13, textTransform: 'uppercase' },
});

export interface ModifierProductCardProps extends SelectionControlProps, Omit<ViewProps, 'children'> {
  subtitle?: ReactNode;
  imageUri?: string | null;
  /** Between title and subtitle. */
  extendedRow?: ReactNode;
  selectControlHidden?: boolean;
  /** For the area around the check box or radio button, while the item is selected. */
  activeActionItemStyle?: AnyStyle;
  /** A selected item has a link that calls `onProductModify`. */
  isModifyingAvailable?: boolean;
  modifyText?: string;
  onProductModify?: () => void;
  isRequiredSelectionIncomplete?: boolean;
  missingModifierGroupsError?: ReactNode;
  modifiersString?: string;
  /** 0 means no limit. */
  numberOfModifierStringLines?: number;
  styles?: StylesOf<typeof defaultStyles>;
}

/** A row for one choice in a list, such as a modifier or a dish. `ModifierCard` is a tile. */
export function ModifierProductCard(ownProps: ModifierProductCardProps) {
  const [props, styles] = useThemed(EModifierProductCardComponents.ModifierProductCard, ownProps, defaultStyles);
  const {
    title = '',
    subtitle,
    imageUri,
    extendedRow,
    selected,
    disabled,
    type,
    selectControlHidden,
    checkmarkColors,
    activeActionItemStyle,
    onPress,
    isModifyingAvailable,
    modifyText,
    onProductModify,
    isRequiredSelectionIncomplete,
    missingModifierGroupsError,
    modifiersString,
    numberOfModifierStringLines = 0,
    style,
    ...rest
  } = props;
  const handlePress = () => onPress?.();

  return (
    <View {...rest} style={[styles.wrapper, style]}>
      <Touchable
        {...getPressAreaProps(title, { hasOwnControl: !selectControlHidden })}
        testID={`${title}-modifierProductContainer`}
        disabled={disabled}
        onPress={handlePress}
        style={styles.container}
      >
        <Image fadesIn uri={imageUri} sourceWidth={200} testID={`${title}-modifierProductImage`} style={styles.image} />
        <View style={styles.cardTextContainer}>
          <Text
            maxFontSizeMultiplier={LARGEST_SCALE_OF_NAMES}
            testID={`${title}-modifierProductName`}
            style={styles.cardHeader}
          >
            {title}
          </Text>
          {extendedRow}
          <Text testID={`${title}-modifierProductCalories`} style={styles.subheader}>
            {subtitle}
          </Text>
          {isRequiredSelectionIncomplete && (
            <ParagraphHint style={styles.missingModifierGroupsError}>{missingModifierGroupsError}</ParagraphHint>
          )}
          {modifiersString ? (
            <ParagraphHint color="grey.6" lineHeight={18} numberOfLines={numberOfModifierStringLines}>
              {modifiersString}
            </ParagraphHint>
          ) : null}
        </View>
        <View style={[styles.actionItemContainer, selected && activeActionItemStyle]}>
          {!selectControlHidden && (
            <SelectionControl
              title={title}
              type={type}
              selected={selected}
              disabled={disabled}
              checkmarkColors={checkmarkColors}
              onPress={handlePress}
            />
          )}
        </View>
      </Touchable>
      {isModifyingAvailable && selected && (
        <LocationTitleLink
          text={modifyText}
          testID={`${title} - modifyButton`}
          // The press area above changes the selection.
          hitSlop={0}
          onPress={() => onProductModify?.()}
          style={styles.modifyButton}
          textStyle={styles.modifyButtonText}
        />
      )}
    </View>
  );
}
