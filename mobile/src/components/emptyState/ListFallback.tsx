import type { LoadState } from '@corvane/core';
import { Loader } from '@corvane/ui-kit';
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadErrorPage } from '../errors/LoadErrorPage';

type Props = ComponentProps<typeof LoadErrorPage> & {
  load: LoadState;
  /** Says that there is nothing. */
  children?: ReactNode;
};

/** Stands in for a list without entries: a loader, then a way to try again, and "none" only of what has been loaded. */
export function ListFallback({ load, children, ...error }: Props) {
  if (load === 'loaded') return children;
  if (load === 'failed') return <LoadErrorPage {...error} />;
  return (
    <View style={styles.loader}>
      <Loader isActive />
    </View>
  );
}

const styles = StyleSheet.create({
  loader: { flexGrow: 1, minHeight: 240 },
});
