import { isBrowser } from '@corvane/platform';
import type { ReactNode } from 'react';
import { FlatList, type FlatListProps, View, type ViewProps } from 'react-native';
import { type AccessibilityPropsWithTestID, getAccessibilityLabel } from '../accessibility/accessibilityProps';
import { scrollToFocusedProps } from '../accessibility/scrollToFocused';
import { useFirstFew } from '../hooks/useFirstFew';
import { composeStyles } from '../styles/composeStyles';
import type { AnyStyle, FlatStyle, StylesOf } from '../styles/Style';
import { useComponent } from '../theme/themeHooks';
import { defineStyles, useThemedStyles } from '../theme/useThemed';

export enum ECarouselComponents {
  Carousel = 'Carousel',
}

const defaultStyles = defineStyles({
  container: { flex: 1 },
  // Don't cut off shadows at the list's edge. In browsers, visible overflow would prevent scrolling.
  listWrapper: isBrowser ? {} : { overflow: 'visible' },
  listItem: { paddingLeft: 20 },
  captionContainerStyle: { flexDirection: 'column', top: 0, alignItems: 'baseline' },
});

/** A multiple of the visible width. */
const WINDOW_SIZE = 7;
/** Enough for a phone's screen. The other cards follow right after the first paint. */
const CARDS_IN_SIGHT = 4;

/** For `renderCaption`: functions that return the caption's accessibility props and style. */
export interface CarouselCaptionTools {
  withAccessibleLabel: (
    label: string | undefined,
    name: string | undefined,
    suffix?: string,
  ) => AccessibilityPropsWithTestID;
  composeContainerStyles: (style?: AnyStyle) => FlatStyle;
}

type ListProps = 'data' | 'renderItem' | 'keyExtractor' | 'ListFooterComponent' | 'onScroll' | 'contentContainerStyle';

export interface CarouselProps<Item> extends ViewProps, Pick<FlatListProps<Item>, ListProps> {
  renderCaption?: (tools: CarouselCaptionTools) => ReactNode;
  /** While loading, the list can't be scrolled. */
  isLoading?: boolean;
  styles?: StylesOf<typeof defaultStyles>;
}

const withAccessibleLabel: CarouselCaptionTools['withAccessibleLabel'] = (label, name, suffix = 'categoryNameHeader') =>
  getAccessibilityLabel(label, `${name} - ${suffix}`);

/** A horizontal list, with an optional caption above it. */
export function Carousel<Item>(props: CarouselProps<Item>) {
  const {
    data,
    renderItem,
    keyExtractor,
    ListFooterComponent,
    onScroll,
    contentContainerStyle,
    renderCaption,
    isLoading,
    styles: ownStyles,
    style,
    ...rest
  } = props;
  const { baseStyles } = useComponent(ECarouselComponents.Carousel);
  const styles = useThemedStyles(defaultStyles, baseStyles, ownStyles);
  const shown = useFirstFew(Array.from(data ?? []), CARDS_IN_SIGHT);
  if (shown.length === 0) return null;

  const composeContainerStyles = (captionContainerStyle?: AnyStyle) =>
    composeStyles(styles, { captionContainerStyle }).captionContainerStyle;

  return (
    <View {...rest} style={[styles.container, style]}>
      {renderCaption?.({ withAccessibleLabel, composeContainerStyles })}
      <FlatList
        {...scrollToFocusedProps}
        horizontal
        // Let the first press reach the cards. By default, it would only close an open keyboard.
        keyboardShouldPersistTaps="handled"
        data={shown}
        renderItem={renderItem}
        keyExtractor={keyExtractor}
        ListFooterComponent={ListFooterComponent}
        onScroll={onScroll}
        scrollEnabled={!isLoading}
        showsHorizontalScrollIndicator={false}
        snapToAlignment="center"
        windowSize={WINDOW_SIZE}
        style={styles.listWrapper}
        contentContainerStyle={[styles.listItem, contentContainerStyle]}
      />
    </View>
  );
}
