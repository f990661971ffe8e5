import { EmptyLayoutContent, Image, Modal, SecondaryButton } from '@corvane/ui-kit';
import { useNavigation, useRoute } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { EmptyContainer } from '../../assets/images/brandImages';
import { t } from '../../locales/t';

/** "SESSION_END_MODAL" → "Session End" */
const titleOf = (routeName: string) =>
  routeName
    .replace(/_(MODAL|SCREEN)$/, '')
    .toLowerCase()
    .split('_')
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1))
    .join(' ');

type PlaceholderProps = {
  /** Ways onward that the real screen will offer. */
  children?: ReactNode;
};

function Notice({ children }: PlaceholderProps) {
  const navigation = useNavigation();
  const { name } = useRoute();

  return (
    <View testID={`placeholder - ${name}`}>
      <EmptyLayoutContent above title={titleOf(name)} subtitle={t('placeholder.notHereYet')}>
        <Image source={EmptyContainer} resizeMode="contain" style={styles.picture} />
      </EmptyLayoutContent>
      <View style={styles.buttons}>
        {children}
        <SecondaryButton text={t('common.close')} testID="placeholderCloseButton" onPress={() => navigation.goBack()} />
      </View>
    </View>
  );
}

/** Stands behind every route whose screen is still to be built. */
export const PlaceholderScreen = () => (
  <View style={styles.page}>
    <Notice />
  </View>
);

/** The same, for a route that leaves the screen below in view. */
export function PlaceholderSheet({ children }: PlaceholderProps) {
  const navigation = useNavigation();
  return (
    <Modal showCloseIcon={false} onRequestClose={() => navigation.goBack()}>
      <Notice>{children}</Notice>
    </Modal>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', padding: 24 },
  picture: { width: 96, height: 96, marginBottom: 20 },
  buttons: { gap: 12, marginVertical: 12 },
});
