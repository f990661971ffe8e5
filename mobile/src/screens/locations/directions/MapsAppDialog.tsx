/*
 * Asks in a modal which maps app should show the directions. With several apps it lists them, and
 * a press on one chooses it. With fewer than two it becomes a confirmation with a continue button.
 * The dialog holds no state: the parent shows it by rendering it, and removes it after `onChoose`
 * or `onDismiss`. Cancel, the backdrop and the system's request to close all lead to `onDismiss`.
 */
import type { MapsApp } from '@corvane/platform';
import { Divider, Icon, NativeModal, Overlay, Paragraph, ParagraphStrong, Touchable } from '@corvane/ui-kit';
import { ScrollView, StyleSheet, View } from 'react-native';
import { t } from '../../../locales/t';
import { palette } from '../../../theme/colors/palette';
import { size } from '../../../theme/textStyle';
import { directionsPrompt } from './useUserAvailableMaps';

type MapsAppDialogProps = { apps: MapsApp[]; onChoose: (app: MapsApp | undefined) => void; onDismiss: () => void };

const TextButton = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Touchable style={styles.textButton} onPress={onPress}>
    <ParagraphStrong>{text}</ParagraphStrong>
  </Touchable>
);

/** iOS shows a system dialog instead. */
export function MapsAppDialog({ apps, onChoose, onDismiss }: MapsAppDialogProps) {
  // The texts come from the same function that the iOS dialogs use, so both platforms ask the same
  // question.
  const { title, message } = directionsPrompt(apps);
  // This must agree with `directionsPrompt`, which also switches its texts at the second app.
  // Otherwise the title could ask for a choice while no list is shown. For an empty list the
  // continue button passes `undefined` to `onChoose`, which is why that parameter allows it.
  const isChooser = apps.length > 1;

  return (
    <NativeModal animationType="fade" aria-label={title} onRequestClose={onDismiss}>
      <View style={styles.screen}>
        <Overlay testID="dialogBackdrop" onPress={onDismiss} style={styles.backdrop} />
        <View style={styles.box}>
          <ScrollView>
            <ParagraphStrong role="heading" style={styles.title}>
              {title}
            </ParagraphStrong>
            {message ? <Paragraph style={styles.subtitle}>{message}</Paragraph> : null}
            {(isChooser ? apps : []).map((app, index) => (
              <View key={app.id}>
                {index > 0 ? <Divider color="grey.2" /> : null}
                <Touchable style={styles.app} onPress={() => onChoose(app)}>
                  <View style={styles.appIcon}>
                    <Icon name="map" size={22} color="common.white" />
                  </View>
                  <Paragraph style={styles.appName}>{app.name}</Paragraph>
                </Touchable>
              </View>
            ))}
          </ScrollView>
          <View style={styles.buttons}>
            <TextButton text={t('common.cancel')} onPress={onDismiss} />
            {isChooser ? null : <TextButton text={t('common.continue')} onPress={() => onChoose(apps[0])} />}
          </View>
        </View>
      </View>
    </NativeModal>
  );
}

/**
 * The box takes at most 60% of the height, and only the part inside the scroll view scrolls. The
 * buttons are outside it, so they stay visible below a long list of apps.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'center', padding: 24 },
  backdrop: { position: 'absolute', inset: 0, backgroundColor: 'rgba(0, 0, 0, 0.6)' },
  box: { maxHeight: '60%', padding: 24, paddingBottom: 12, borderRadius: 12, backgroundColor: palette.common.white },
  title: size(24, 30),
  subtitle: { ...size(14, 20), marginTop: 4, marginBottom: 8, color: palette.grey[6] },
  app: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingVertical: 10 },
  appIcon: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: palette.grey[8],
  },
  appName: size(16),
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', marginRight: -12 },
  textButton: { padding: 12 },
});
