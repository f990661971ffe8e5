import { TryAgainPage } from '../../components/errors/TryAgainPage';
import { useAppInit } from '../../hooks/app/useAppInit';
import { t } from '../../locales/t';

/** The button also repeats other requests, such as the menu's, because they may have failed, too. */
export function HomeErrorPage() {
  const { initApp } = useAppInit();

  return <TryAgainPage title={t('welcome.error.title')} subtitle={t('welcome.error.subtitle')} onRetry={initApp} />;
}
