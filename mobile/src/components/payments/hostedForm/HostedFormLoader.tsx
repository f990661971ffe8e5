import { Loader, useInertSiblings } from '@corvane/ui-kit';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { useHostedFormSession } from '../../../hooks/payments/hostedForm';
import { useAppDispatch } from '../../../store/hooks';
import { reportOutage } from '../../../store/listeners/outages';
import { palette } from '../../../theme/colors/palette';
import { FormSessionError } from './FormSessionError';

const LONGEST_SILENCE_MS = 20_000;

type Props = {
  session: ReturnType<typeof useHostedFormSession>;
  /**
   * True after the form has sent the message for which the screen waits: the first one at checkout, or the one with the
   * form's height in the wallet.
   */
  isReady: boolean;
  texts: 'common' | 'checkout';
};

/**
 * Covers the payment gateway's card form with a loader until the form sends a message. If no message comes, it shows an
 * error, because the web view doesn't report that the gateway's frame has failed. The form stays below the error, and
 * appears if it loads later.
 */
export function HostedFormLoader({ session, isReady, texts }: Props) {
  const dispatch = useAppDispatch();
  const { id, isOpen, retry } = session;
  const [silentId, setSilentId] = useState<string>();
  const isWaiting = isOpen && !isReady;
  const isSilent = isWaiting && silentId === id;
  const coverId = useInertSiblings(isSilent);

  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(() => {
      setSilentId(id);
      void dispatch(reportOutage('HOSTED_FORM_SILENT', { status: 'TIMEOUT_ERROR' }));
    }, LONGEST_SILENCE_MS);
    return () => clearTimeout(timer);
  }, [id, isWaiting, dispatch]);

  if (!isSilent) return <Loader isActive={!isOpen || isWaiting} />;
  return (
    <View id={coverId} style={styles.cover}>
      <FormSessionError texts={texts} onRetry={retry} />
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { position: 'absolute', inset: 0, backgroundColor: palette.common.white },
});
