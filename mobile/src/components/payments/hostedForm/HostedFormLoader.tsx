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
   * True when the form can be shown. Checkout waits for the form's first message, and the wallet waits for the message
   * with the form's height.
   */
  isReady: boolean;
  texts: 'common' | 'checkout';
};

/**
 * Covers the payment gateway's card form with a loader until `isReady` is true. If this takes too long, shows an error
 * instead, because the web view doesn't report that the gateway's frame has failed. The form goes on loading below the
 * error, and appears when it is ready.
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
