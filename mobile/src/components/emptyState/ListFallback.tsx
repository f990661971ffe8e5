import type { LoadState } from '@corvane/core';
import { LOADING_PROPS, Loader } from '@corvane/ui-kit';
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadErrorPage } from '../errors/LoadErrorPage';

type Props = ComponentProps<typeof LoadErrorPage> & {
  load: LoadState;
  /** Stands in for each of the first entries while they load, where their shape is known. */
  skeleton?: ReactNode;
  /** Says that there is nothing. */
  children?: ReactNode;
};

/**
 * Stands in for a list without entries: skeletons or a loader, then a way to try again, and "none" only of what has been
 * loaded.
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
