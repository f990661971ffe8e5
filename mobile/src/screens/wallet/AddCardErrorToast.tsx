/*
 * Reports a card that couldn't be saved, both to analytics and to the customer in a toast with an
 * icon and two lines.
 */
import { textAt } from '@corvane/core';
import { Icon, ParagraphStrong, showCustomToast } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { logProfileErrorEvent } from '../../analytics/events/errors';
import { t } from '../../locales/t';
import { colors } from '../../theme/colors/colors';

const AddCardErrorToast = () => (
  <View style={styles.box}>
    <Icon name="warning" size={14} color="common.white" />
    <View>
      <ParagraphStrong color="common.white" testID="cannotSaveThisCardText">
        {t('toast.cannotSaveThisCard')}
      </ParagraphStrong>
      <ParagraphStrong color="common.white" testID="tryAgainLaterText">
        {t('toast.tryAgainLater')}
      </ParagraphStrong>
    </View>
  </View>
);

/**
 * Shows its own toast, so the caller should suppress the general error toast of the same request,
 * as AddCardScreen does with shouldHideErrorToast.
 */
export function reportUnsavedCard(error: unknown): void {
  const text = `${t('toast.cannotSaveThisCard')} ${t('toast.tryAgainLater')}`;
  // The message is what the customer sees; the error is the back end's own text, or empty if the
  // failure carries none.
  logProfileErrorEvent({
    message: text,
    error: textAt(error, 'data', 'data', 'errorMessage') ?? '',
  });
  showCustomToast({ text, props: { customRenderComponent: () => <AddCardErrorToast /> } });
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    width: '96%',
    height: 72,
    paddingHorizontal: 20,
    backgroundColor: colors.primaryVariant,
  },
});
