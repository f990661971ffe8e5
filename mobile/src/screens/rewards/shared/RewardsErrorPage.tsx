/*
 * Fills a screen with a loading error and a retry action, using the general rewards texts unless
 * the caller passes a message.
 */
import { LoadErrorPage } from '../../../components/errors/LoadErrorPage';
import { Screen } from '../../../components/screen/Screen';
import { t } from '../../../locales/t';

export function RewardsErrorPage({ message, onRetry }: { message?: string; onRetry: () => void }) {
  return (
    <Screen>
      <LoadErrorPage title={t('rewards.error')} subtitle={message ?? t('rewards.errorMessage')} onRetry={onRetry} />
    </Screen>
  );
}
