/*
 * Shows the front camera with a shutter and a close button, and hands the photo to `selectPhoto`
 * from the route parameters before going back. Taking a photo is asynchronous and the customer can
 * leave meanwhile, so `isOpen` is asked again before anything navigates. `isTaking` blocks further
 * presses of the shutter until an attempt has failed.
 */
import { ESource_Type } from '@corvane/core';
import { Camera, type CameraHandle, deleteCachedPhoto } from '@corvane/platform';
import { EToastTypes, HeaderButtonLeft, showToast, Touchable } from '@corvane/ui-kit';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Screen } from '../../../components/screen/Screen';
import type { ScreenProps } from '../../../config/navigation/routeParams';
import { usePageOpenCheck } from '../../../hooks/screen/usePageOpenCheck';
import { t } from '../../../locales/t';

export function TakeSelfieScreen({ route, navigation }: ScreenProps<'TAKE_SELFIE'>) {
  const camera = useRef<CameraHandle>(null);
  const isOpen = usePageOpenCheck();
  // A ref rather than state: it changes at once, so a second press before the next render already
  // sees it.
  const isTaking = useRef(false);
  const { top } = useSafeAreaInsets();

  async function takePhoto() {
    if (isTaking.current) return;
    isTaking.current = true;

    // A camera that is not mounted yet and a failed shot both give `undefined` and end in the
    // error branch below.
    const uri = await camera.current?.takePhoto().catch(() => undefined);
    // Nobody receives the photo once the screen is closed, so its file is deleted here. After a
    // hand-over, `selectPhoto` takes care of the file instead.
    if (!isOpen()) return uri && deleteCachedPhoto(uri);
    if (uri) {
      // The lock stays set after a success, so presses while the screen closes can't deliver a
      // second photo.
      route.params?.selectPhoto?.({ uri, fileSize: null, source: ESource_Type.CAMERA });
      navigation.goBack();
    } else {
      isTaking.current = false;
      showToast(t('common.genericError'), EToastTypes.ERROR);
    }
  }

  function leaveWithoutCamera() {
    // The camera may report this after the screen was left, and `goBack` would then close a
    // different screen.
    if (!isOpen()) return;
    navigation.goBack();
    showToast(t('common.cameraUnavailable'), EToastTypes.ERROR);
  }

  return (
    <Screen edges={[]} style={styles.screen}>
      <Camera ref={camera} facing="front" onUnavailable={leaveWithoutCamera} style={styles.camera} />
      <Touchable
        accessibilityLabel={t('profile.avatar.takePhoto')}
        testID="shutter"
        onPress={() => void takePhoto()}
        style={styles.shutter}
      >
        <View style={styles.ring} />
      </Touchable>
      <View style={[styles.close, { top: top + 12 }]}>
        <HeaderButtonLeft closeButton iconColor="common.white" onPress={navigation.goBack} />
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: 'black' },
  camera: { flex: 1 },
  close: { position: 'absolute', left: 20 },
  shutter: {
    position: 'absolute',
    bottom: 70,
    alignSelf: 'center',
    width: 70,
    height: 70,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 35,
    backgroundColor: 'white',
  },
  ring: { width: 55, height: 55, borderRadius: 28, borderWidth: 2, borderColor: 'black' },
});
