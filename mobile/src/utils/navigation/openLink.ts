import { links } from '@corvane/platform';
import { EToastTypes, showToast } from '@corvane/ui-kit';
import { t } from '../../locales/t';

/** Hands the address to the system and tells whether some app took it. If none did, the customer is told so. */
export async function openLink(url: string): Promise<boolean> {
  try {
    await links.open(url);
    return true;
  } catch {
    showToast(t('common.genericError'), EToastTypes.ERROR);
    return false;
  }
}
