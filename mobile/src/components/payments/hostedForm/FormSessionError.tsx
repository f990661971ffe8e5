import { ErrorPage } from '@corvane/ui-kit';
import { t } from '../../../locales/t';

type Props = { texts: 'common' | 'checkout'; onRetry: () => void };

/** Takes the place of a hosted form that could not be opened. */
export const FormSessionError = ({ texts, onRetry }: Props) => (
  <ErrorPage title={t(`${texts}.error`)} subtitle={t(`${texts}.genericError`)} onPressLink={onRetry} />
);
