import type { LoadState } from '@corvane/core';
import { LOADING_PROPS, Loader } from '@corvane/ui-kit';
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadErrorPage } from '../errors/LoadErrorPage';

type Props = ComponentProps<typeof LoadErrorPage> & {
  load: LoadState;
  /** A placeholder for one entry, repeated while the list loads. By default, a loader is shown. */
  skeleton?: ReactNode;
  children?: ReactNode;
};

/** Despite the name, also shows the loaded content (`children`). */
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
