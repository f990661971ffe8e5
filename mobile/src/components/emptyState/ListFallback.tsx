import type { LoadState } from '@corvane/core';
import { LOADING_PROPS, Loader } from '@corvane/ui-kit';
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadErrorPage } from '../errors/LoadErrorPage';

type Props = ComponentProps<typeof LoadErrorPage> & {
  load: LoadState;
  /** The placeholder of one list entry. It is repeated while the list loads. Without it, a loader is shown. */
  skeleton?: ReactNode;
  /** Shown after the data has loaded, for example a message that the list is empty. */
  children?: ReactNode;
};

/**
 * Shows placeholders or a loader while data loads, an error with a retry button if that fails, and `children` after the
 * data has loaded. Usually shown in place of an empty list.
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
