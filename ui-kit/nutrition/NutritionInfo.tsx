/*
 * Shows a title line that opens and closes a panel of nutrition facts, with optional tabs,
 * allergens and children. The open state and the selected tab are both held in the outer
 * component, while the title line and the tabs only report presses back to it. The facts
 * themselves are not stored: a tab press goes out through `onTabChange`, and the caller answers
 * with other facts in its props.
 */
import { stringRemoveWhiteSpace } from '@corvane/format';
import { useState } from 'react';
import { View, type ViewProps } from 'react-native';
import { Text } from '../elements/Text';
import { Touchable } from '../elements/Touchable';
import { Icon } from '../icon/Icon';
import type { AnyStyle, StylesOf } from '../styles/Style';
import type { ColorToken } from '../theme/ThemeObject';
import { useThemed } from '../theme/useThemed';
import { ParagraphSmallStrong } from '../typography/variants';
import { NutritionFacts, type NutritionFactsProps } from './NutritionFacts';
import { NutritionTabs } from './NutritionTabs';
import { defaultNutritionInfoStyles, type NutritionInfoStyles } from './nutritionInfoStyles';

/**
 * The key under which a theme configures this panel, for example with `baseProps` that supply the
 * titles.
 */
export enum ENutritionInfoComponents {
  NutritionInfo = 'NutritionInfo',
}

export interface NutritionInfoProps extends NutritionFactsProps, ViewProps {
  allergensInfo?: string;
  /** By default, `expandedTitle` while the panel is open, and `hiddenTitle` while it is closed. */
  name?: string | null;
  expandedTitle?: string;
  hiddenTitle?: string;
  /** Such as "Small" and "Large". Pass new `nutritionalFacts` when `onTabChange` is called. */
  tabs?: readonly string[];
  /**
   * Read on the first render only, so a later change of this prop doesn't move the selection.
   * Without it, the first of `tabs` is selected.
   */
  initialTabName?: string;
  onTabChange?: (tab: string) => void;
  onExpand?: (isExpanded: boolean) => void;
  /** Opens the facts below the title, not above it. */
  shouldUseFancyDesign?: boolean;
  iconColor?: ColorToken;
  contentStyle?: AnyStyle;
  styles?: StylesOf<typeof defaultNutritionInfoStyles>;
}

/** A collapsible panel with a product's nutrition facts and allergens. */
export function NutritionInfo(ownProps: NutritionInfoProps) {
  const [props, styles] = useThemed(ENutritionInfoComponents.NutritionInfo, ownProps, defaultNutritionInfoStyles);
  const {
    nutritionalFacts,
    noNutritionFactsString,
    shouldShowEmptyNutritionFactsStr,
    allergensInfo,
    name,
    expandedTitle,
    hiddenTitle,
    tabs,
    initialTabName,
    onTabChange,
    onExpand,
    shouldUseFancyDesign: isFancy = false,
    iconColor,
    children,
    contentStyle,
    style,
    ...rest
  } = props;
  const [isExpanded, setIsExpanded] = useState(false);
  // Kept here and not in the tabs, because closing the panel unmounts them. This way the customer
  // finds the same tab selected after opening the panel again.
  const [selectedTab, setSelectedTab] = useState(initialTabName ?? tabs?.[0]);

  // The state and the callback get the same new value: a press on a closed panel calls
  // `onExpand(true)`.
  function toggle() {
    setIsExpanded(!isExpanded);
    onExpand?.(!isExpanded);
  }

  // Doesn't compare with the current tab, so pressing the selected tab calls `onTabChange` again.
  function selectTab(tab: string) {
    setSelectedTab(tab);
    onTabChange?.(tab);
  }

  // While closed this is `false`, which renders nothing. A single tab offers no choice, so the
  // tabs need at least two names. The allergens are tested with a ternary because `&&` would pass
  // an empty string on as a child of the `View`, and React Native allows strings only inside a
  // text.
  const content = isExpanded && (
    <View style={[isFancy && styles.fancyContent, styles.content, contentStyle]}>
      {tabs && tabs.length > 1 && (
        <NutritionTabs tabs={tabs} selectedTab={selectedTab} onSelect={selectTab} styles={styles} />
      )}
      <NutritionFacts
        nutritionalFacts={nutritionalFacts}
        noNutritionFactsString={noNutritionFactsString}
        shouldShowEmptyNutritionFactsStr={shouldShowEmptyNutritionFactsStr}
        styles={styles}
      />
      {allergensInfo ? (
        <ParagraphSmallStrong color="primary.main" style={styles.allergens}>
          {allergensInfo}
        </ParagraphSmallStrong>
      ) : null}
      {children ? <View style={styles.childrenContainer}>{children}</View> : null}
    </View>
  );

  // Only null and undefined make `name` fall through to the two titles, so an empty `name` stays
  // an empty title. The caller's `style` comes last and wins over the panel's own container
  // styles.
  return (
    <View {...rest} style={[styles.container, isFancy && styles.fancyContainer, style]}>
      {!isFancy && content}
      <ToggleLine
        title={name ?? (isExpanded ? expandedTitle : hiddenTitle) ?? ''}
        isExpanded={isExpanded}
        isFancy={isFancy}
        iconColor={iconColor}
        onPress={toggle}
        styles={styles}
      />
      {isFancy && content}
    </View>
  );
}

interface ToggleLineProps {
  title: string;
  isExpanded: boolean;
  isFancy: boolean;
  iconColor?: ColorToken;
  onPress: () => void;
  styles: NutritionInfoStyles;
}

/**
 * Stateless: the same `isExpanded` picks the arrow's rotation, the accessibility state and the
 * testID. The arrow stands before the title, or after it in the fancy design.
 */
function ToggleLine({ title, isExpanded, isFancy, iconColor, onPress, styles }: ToggleLineProps) {
  const arrow = (
    <View style={styles.arrowIconContainer}>
      <Icon
        name="right-arrow"
        size={16}
        color={iconColor}
        testID={`${title}-expandButton`}
        style={isExpanded ? styles.arrowIconDown : styles.arrowIconUp}
      />
    </View>
  );

  // The testID depends on both title and state: "View info" on a closed panel gives "viewInfo -
  // CondenseButton", and "Hide" on an open one gives "hide - ExpandButton". A changed title
  // therefore changes the testID too.
  return (
    <Touchable
      aria-expanded={isExpanded}
      testID={`${stringRemoveWhiteSpace(title, 'camel')} - ${isExpanded ? 'Expand' : 'Condense'}Button`}
      onPress={onPress}
      style={[styles.nameContainer, isFancy && styles.fancyNameContainer]}
    >
      {!isFancy && arrow}
      <Text testID={title} style={[styles.title, isFancy && styles.fancyTitle]}>
        {title}
      </Text>
      {isFancy && arrow}
    </Touchable>
  );
}
