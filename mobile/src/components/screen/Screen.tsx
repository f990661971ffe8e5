import { KeyboardAvoidingView } from '@corvane/ui-kit';
import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { HeaderHeightContext } from '@react-navigation/elements';
import { type ComponentProps, createContext, type ReactNode, type RefObject, use, useRef } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { HideBagToastOnFocus } from '../notices/notices';
import { Skippable } from './Skippable';

type Edge = 'top' | 'bottom';

/** Gives components the scroll view of their page, so that they can scroll it. `undefined` if the page has none. */
export const PageScroller = createContext<RefObject<ScrollView | null> | undefined>(undefined);

type ScrollProps = Omit<ComponentProps<typeof ScrollView>, 'ref'> & { ref?: RefObject<ScrollView | null> };

type ScreenFrameProps = {
  children?: ReactNode;
  /**
   * Wraps the children in a scroll view. Pass an object to set its props. Leave this out for a screen with a list,
   * because the list scrolls itself.
   */
  scroll?: boolean | ScrollProps;
  /**
   * Shown above the children, and doesn't scroll. Don't put it outside this component, or the keyboard would cover the
   * end of the children.
   */
  top?: ReactNode;
  /** Shown below the children and above the keyboard, and doesn't scroll. */
  footer?: ReactNode;
  /**
   * The edges with a safe area for the notch and the home indicator. By default, those that no header or tab bar
   * covers.
   */
  edges?: Edge[];
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/**
 * The frame of a screen: safe area, keyboard, optional scrolling and a footer. Give each screen a heading: browsers
 * move the focus there, so that a screen reader says which page has opened.
 */
export function Screen({ children, scroll, top, footer, edges, style, testID }: ScreenFrameProps) {
  const insets = useSafeAreaInsets();
  const headerHeight = use(HeaderHeightContext) ?? 0;
  const isAboveTabBar = use(BottomTabBarHeightContext) !== undefined;

  const paddingTop = (edges ? edges.includes('top') : headerHeight === 0) ? insets.top : 0;
  const paddingBottom = (edges ? edges.includes('bottom') : !isAboveTabBar) ? insets.bottom : 0;
  const ownScroller = useRef<ScrollView>(null);
  const { ref: scroller = ownScroller, ...scrollProps } = typeof scroll === 'object' ? scroll : {};
  const page = scroll ? (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      {...scrollProps}
      ref={scroller}
      style={[styles.fill, scrollProps.style]}
      contentContainerStyle={[styles.content, scrollProps.contentContainerStyle]}
    >
      <PageScroller value={scroller}>{children}</PageScroller>
    </ScrollView>
  ) : (
    <View style={styles.fill}>{children}</View>
  );

  return (
    <View role="main" style={[styles.fill, { paddingTop, paddingBottom }, style]} testID={testID}>
      <KeyboardAvoidingView style={styles.fill} keyboardVerticalOffset={headerHeight}>
        {footer ? <HideBagToastOnFocus /> : null}
        {top}
        <Skippable isOffered={!!footer || isAboveTabBar}>{page}</Skippable>
        {footer}
      </KeyboardAvoidingView>
    </View>
  );
}

const styles = StyleSheet.create({
  // `minHeight: 0`, because otherwise long content would stretch the frame in browsers, and nothing would scroll.
  fill: { flex: 1, minHeight: 0 },
  content: { flexGrow: 1 },
});
