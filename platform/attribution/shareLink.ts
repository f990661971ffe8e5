import { Share } from 'react-native';
import type { SharedLink } from './SharedLink';

/** Opens the system's share sheet with the message and the link. */
export async function shareLink({ title, message, link }: SharedLink): Promise<void> {
  await Share.share({ title, message: `${message} ${link}` }, { subject: title, dialogTitle: title });
}
