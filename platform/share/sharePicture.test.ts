import type { View } from 'react-native';
import { loadAs } from '../../testing/loadAs';
import { phone } from '../testing/phone';

test.each(['android', 'ios'])(
  '%s: the other app can read a picture until the next one is shared',
  async (PLATFORM_OS) => {
    const load = (): typeof import('./sharePicture') => require('./sharePicture');
    const { sharePicture, deleteSharedPictures } = loadAs('Nobix', load, { PLATFORM_OS });
    const share = () => sharePicture({} as View, { fileName: 'receipt', title: 'Receipt' });
    const areReadable = () => phone.sharedFiles.map((file) => phone.cache.has(file));

    await share();
    expect(areReadable()).toEqual([true]);
    await share();
    expect(areReadable()).toEqual([false, true]);

    phone.canShare = false;
    await expect(share()).rejects.toThrow();
    expect(areReadable()).toEqual([false, true]);

    deleteSharedPictures();
    expect([...phone.cache]).toEqual([]);
  },
);
