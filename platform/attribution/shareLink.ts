import { Share } from 'react-native';
import type { SharedLink } from './SharedLink';

export async function shareLink({ title, message, link }: SharedLink): Promise<void> {
  await Share.share({ title, message: `${message} ${link}` }, { subject: title, dialogTitle: title });
}
