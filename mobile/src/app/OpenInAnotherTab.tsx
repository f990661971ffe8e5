import { ErrorPage, PrimaryButton, UIComponentsProvider } from '@corvane/ui-kit';
import { useEffect } from 'react';
import { t } from '../locales/t';
import { uiTheme } from '../theme/uiTheme';
import { hideSplash } from './hideSplash';

/** Don't use Redux hooks here, because this page is rendered without a store provider. */
export function OpenInAnotherTab({ onContinue }: { onContinue: () => void }) {
  useEffect(hideSplash, []);

  return (
    <UIComponentsProvider config={uiTheme}>
      <ErrorPage
        title={t('openElsewhere.title')}
        subtitle={t('openElsewhere.subtitle')}
        buttonComponent={PrimaryButton}
        retryText={t('openElsewhere.button')}
        onPressLink={onContinue}
      />
    </UIComponentsProvider>
  );
}
