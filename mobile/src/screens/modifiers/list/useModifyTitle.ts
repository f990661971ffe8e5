import { t } from '../../../locales/t';
import { useModalPageHeader } from '../../../navigation/headers/useModalPageHeader';

/** Shows, for example, "Modify Sandwich". If `title` is given, shows only `title`. */
export function useModifyTitle(subject = '', title?: string) {
  useModalPageHeader({ title: title ?? `${t('navigation.header.modify')} ${subject}`.trim() });
}
