/*
 * Renders a map marker's children in a plain `View`, for tests. `redraw` raises a counter that is
 * passed down as a prop, which makes the memoized picture render again.
 */
import { memo, type ReactNode, type Ref, useImperativeHandle, useReducer } from 'react';
import { View } from 'react-native';
import { phone } from './phone';

type PictureProps = { children: ReactNode; tracksViewChanges: boolean; redraws: number };

/**
 * Returning true keeps the old picture. When `tracksViewChanges` has just gone from true to false,
 * the latest children are still drawn once.
 */
const Picture = memo(
  ({ children }: PictureProps) => children,
  (old, { tracksViewChanges, redraws }) =>
    phone.isAndroid() && !old.tracksViewChanges && !tracksViewChanges && old.redraws === redraws,
);

type MarkerProps = { ref?: Ref<{ redraw(): void }>; children: ReactNode; tracksViewChanges: boolean };

/** On Android, a changed text only appears after `redraw`, while `tracksViewChanges` is false (MapMarker.java). */
export function Marker({ ref, children, tracksViewChanges, ...props }: MarkerProps) {
  const [redraws, redraw] = useReducer((count: number) => count + 1, 0);
  useImperativeHandle(ref, () => ({ redraw }), []);
  return (
    <View {...props}>
      <Picture tracksViewChanges={tracksViewChanges} redraws={redraws}>
        {children}
      </Picture>
    </View>
  );
}
