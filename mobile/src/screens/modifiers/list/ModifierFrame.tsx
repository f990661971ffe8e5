import type { FilledModifierItem } from '@corvane/core';
import { useFirstFew } from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import type { ReactElement, ReactNode } from 'react';
import { SectionList, StyleSheet, View } from 'react-native';
import { Screen } from '../../../components/screen/Screen';
import { MEDIUM_BUTTON_HEIGHT, SCREEN_HORIZONTAL_PADDING } from '../../../config/constants/layout';
import { t } from '../../../locales/t';
import { palette } from '../../../theme/colors/palette';
import { FilledButton, OutlinedButton } from '../../../theme/shared/appButtons';

const FLOATING_BUTTON_PADDING = 20;
const LIST_PADDING = 40;

type FrameProps = {
  children: ReactNode;
  testID?: string;
  hasButtons?: boolean;
  confirmText?: string;
  isConfirmDisabled?: boolean;
  /** When `onConfirm` is called, the screen is already closing, so don't close it again. */
  onConfirm: () => void;
  /** The phone's Back button doesn't call this function. */
  onCancel?: () => void;
};

export function ModifierFrame(props: FrameProps) {
  const {
    children,
    testID = 'productModifyScreenContainer',
    hasButtons = true,
    confirmText,
    isConfirmDisabled,
  } = props;
  const navigation = useNavigation();

  function closeAndRun(action?: () => void) {
    navigation.goBack();
    action?.();
  }

  const buttons = (
    <View style={styles.buttons}>
      <OutlinedButton
        text={t('menu.productDetails.cancelButton')}
        testID="buttonCancel"
        onPress={() => closeAndRun(props.onCancel)}
        style={styles.button}
      />
      <FilledButton
        text={confirmText ?? t('menu.productDetails.saveButton')}
        testID="buttonOK"
        isDisabled={isConfirmDisabled}
        onPress={() => closeAndRun(props.onConfirm)}
        style={styles.button}
      />
    </View>
  );

  return (
    <Screen testID={testID} footer={hasButtons ? buttons : null} style={styles.page}>
      {children}
    </Screen>
  );
}

type Section<Title> = { title: Title; data: readonly FilledModifierItem[] };

type SectionsProps<Title> = {
  sections: readonly Section<Title>[];
  renderHeader?: (title: Title) => ReactElement | null;
  renderRow: (item: FilledModifierItem, title: Title) => ReactElement;
  listHeader?: ReactElement | null;
};

export function ModifierSectionList<Title>({ sections, renderHeader, renderRow, listHeader }: SectionsProps<Title>) {
  // The page opens sooner if it first renders only one section.
  const shown = useFirstFew(sections, 1);

  return (
    <SectionList<FilledModifierItem, Section<Title>>
      sections={shown}
      keyExtractor={(item) => item.modifierProductId}
      renderItem={({ item, section }) => renderRow(item, section.title)}
      renderSectionHeader={({ section }) => renderHeader?.(section.title) ?? null}
      ListHeaderComponent={listHeader}
      initialNumToRender={20}
      stickySectionHeadersEnabled={false}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={listContentStyle}
    />
  );
}

export const listContentStyle = {
  paddingHorizontal: SCREEN_HORIZONTAL_PADDING,
  paddingTop: 10,
  paddingBottom: LIST_PADDING,
};

const styles = StyleSheet.create({
  page: { backgroundColor: palette.common.white },
  buttons: {
    flexDirection: 'row',
    gap: 10,
    paddingHorizontal: SCREEN_HORIZONTAL_PADDING,
    paddingTop: 10,
    paddingBottom: FLOATING_BUTTON_PADDING,
  },
  button: { flex: 1, height: MEDIUM_BUTTON_HEIGHT },
});
