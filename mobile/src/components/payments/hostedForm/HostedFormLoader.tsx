import { Loader, useInertSiblings } from '@corvane/ui-kit';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { useHostedFormSession } from '../../../hooks/payments/hostedForm';
import { useAppDispatch } from '../../../store/hooks';
import { reportOutage } from '../../../store/listeners/outages';
import { palette } from '../../../theme/colors/palette';
import { HostedFormErrorPage } from './HostedFormErrorPage';

const LONGEST_SILENCE_MS = 20_000;

type Props = {
  session: ReturnType<typeof useHostedFormSession>;
  /** Set this when the form reports that it has loaded. */
  isReady: boolean;
  texts: 'common' | 'checkout';
};

/** Covers the card form with a loader until `isReady` is true, or with an error after a long wait. */
export function HostedFormLoader({ session, isReady, texts }: Props) {
  const dispatch = useAppDispatch();
  const { id, isOpen, retry } = session;
  const [silentId, setSilentId] = useState<string>();
  const isWaiting = isOpen && !isReady;
  const isSilent = isWaiting && silentId === id;
  const coverId = useInertSiblings(isSilent);

  useEffect(() => {
    if (!isWaiting) return;
    // The web view doesn't report if the card form inside its page fails, so stop waiting after a while.
    const timer = setTimeout(() => {
      setSilentId(id);
      void dispatch(reportOutage('HOSTED_FORM_SILENT', { status: 'TIMEOUT_ERROR' }));
    }, LONGEST_SILENCE_MS);
    return () => clearTimeout(timer);
  }, [id, isWaiting, dispatch]);

  if (!isSilent) return <Loader isActive={!isOpen || isWaiting} />;
  // The form continues to load behind the error, and appears if it becomes ready.
  return (
    <View id={coverId} style={styles.cover}>
      <HostedFormErrorPage texts={texts} onRetry={retry} />
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { position: 'absolute', inset: 0, backgroundColor: palette.common.white },
});
