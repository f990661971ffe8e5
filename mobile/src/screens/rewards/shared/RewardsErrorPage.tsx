import { ErrorPage } from '@corvane/ui-kit';
import { Screen } from '../../../components/screen/Screen';
import { t } from '../../../locales/t';

export function RewardsErrorPage({ message, onRetry }: { message?: string; onRetry: () => void }) {
  return (
    <Screen>
      <ErrorPage title={t('rewards.error')} subtitle={message ?? t('rewards.errorMessage')} onPressLink={onRetry} />
    </Screen>
  );
}
