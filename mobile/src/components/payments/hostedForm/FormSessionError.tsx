import { t } from '../../../locales/t';
import { LoadErrorPage } from '../../errors/LoadErrorPage';

type Props = { texts: 'common' | 'checkout'; onRetry: () => void };

/** Takes the place of a hosted form that could not be opened. */
export const FormSessionError = ({ texts, onRetry }: Props) => (
  <LoadErrorPage title={t(`${texts}.error`)} subtitle={t(`${texts}.genericError`)} onRetry={onRetry} />
);
