import { TryAgainPage } from '../../components/errors/TryAgainPage';
import { useAppInit } from '../../hooks/app/useAppInit';
import { t } from '../../locales/t';

/** Without any content the rest of the start has most likely failed too, so the retry repeats all of it. */
export function NothingLoaded() {
  const { initApp } = useAppInit();

  return <TryAgainPage title={t('welcome.error.title')} subtitle={t('welcome.error.subtitle')} onRetry={initApp} />;
}
