import { t } from '../../../locales/t';
import { useModalPageHeader } from '../../../navigation/headers/useModalPageHeader';

/** Sets the screen's title: the given `title`, or else "Modify" followed by `subject`, such as the name of the dish. */
export function useModifyTitle(subject = '', title?: string) {
  useModalPageHeader({ title: title ?? `${t('navigation.header.modify')} ${subject}`.trim() });
}
