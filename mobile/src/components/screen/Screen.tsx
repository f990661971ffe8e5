import { KeyboardAvoidingView } from '@corvane/ui-kit';
import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { HeaderHeightContext } from '@react-navigation/elements';
import { type ComponentProps, createContext, type ReactNode, type RefObject, use, useRef } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { KeepCardOffButtons } from '../notices/notices';
import { Skippable } from './Skippable';

type Edge = 'top' | 'bottom';

/** The scroll view around a part of a page, if there is one. */
export const PageScroller = createContext<RefObject<ScrollView | null> | undefined>(undefined);

type ScrollProps = Omit<ComponentProps<typeof ScrollView>, 'ref'> & { ref?: RefObject<ScrollView | null> };

type ScreenFrameProps = {
  children?: ReactNode;
  /** Puts the children into a scroll view; a record holds that view's props. A screen with a list leaves it out. */
  scroll?: boolean | ScrollProps;
  /** Stays above the children. Beside the frame, it would push their lower end behind the keyboard. */
  top?: ReactNode;
  /** Stays below the children and above the keyboard. */
  footer?: ReactNode;
  /** The edges to keep clear of the notch and the home bar. By default, those that no header or tab bar covers. */
  edges?: Edge[];
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/**
 * The frame of every screen: safe area, keyboard avoidance, optional scrolling and a footer that stays. Give each screen a
 * heading: a browser moves the focus there, so that a screen reader says which page has opened.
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
        {footer ? <KeepCardOffButtons /> : null}
        {top}
        <Skippable isOffered={!!footer || isAboveTabBar}>{page}</Skippable>
        {footer}
      </KeyboardAvoidingView>
    </View>
  );
}

const styles = StyleSheet.create({
  // Without the least height, a browser lets long content stretch the frame and nothing scrolls.
  fill: { flex: 1, minHeight: 0 },
  content: { flexGrow: 1 },
});
