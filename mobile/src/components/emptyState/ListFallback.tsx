import type { LoadState } from '@corvane/core';
import { LOADING_PROPS, Loader } from '@corvane/ui-kit';
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadErrorPage } from '../errors/LoadErrorPage';

type Props = ComponentProps<typeof LoadErrorPage> & {
  load: LoadState;
  /** The placeholder of an entry. It is shown several times while the list loads. Without it, a loader is shown. */
  skeleton?: ReactNode;
  /** The message for an empty list. */
  children?: ReactNode;
};

/**
 * Shown instead of an empty list: placeholders or a loader while it loads, an error with a retry button, and `children`
 * if the list has loaded and is empty.
 */
export function ListFallback({ load, skeleton, children, ...error }: Props) {
  if (load === 'loaded') return children;
  if (load === 'failed') return <LoadErrorPage {...error} />;
  if (skeleton)
    return (
      <View {...LOADING_PROPS}>
        {skeleton}
        {skeleton}
        {skeleton}
      </View>
    );
  return (
    <View style={styles.loader}>
      <Loader isActive />
    </View>
  );
}

const styles = StyleSheet.create({
  loader: { flexGrow: 1, minHeight: 240 },
});
