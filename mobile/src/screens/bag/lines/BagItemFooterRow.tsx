/*
 * Renders the links for removing and modifying a bag line, in the order that the caller chooses.
 */
import { type ButtonProps, DividedRow } from '@corvane/ui-kit';
import { StyleSheet } from 'react-native';
import { t } from '../../../locales/t';
import { UnderlinedButton } from '../../../theme/shared/appButtons';

type Props = {
  name: string;
  /**
   * Without this handler, the modify link isn't shown.
   */
  onModify?: () => void;
  modifyLabel?: string;
  onRemove: () => void;
  removeFirst?: boolean;
};

/**
 * With 8 points of `hitSlop` above and below, a link with a height of 20 reacts to touches within
 * 36 points.
 */
const Link = (props: ButtonProps) => <UnderlinedButton {...props} hitSlop={8} style={styles.link} />;

export function BagItemFooterRow({ name, onModify, modifyLabel, onRemove, removeFirst }: Props) {
  // Created once and placed either first or last, so the two positions can't differ.
  const remove = <Link text={t('bag.removeProductTitle')} testID={`${name}-remove`} onPress={onRemove} />;

  return (
    <DividedRow style={styles.row}>
      {removeFirst ? remove : null}
      {onModify ? (
        <Link text={modifyLabel ?? t('common.modify')} testID={`${name} - modify`} onPress={onModify} />
      ) : null}
      {!removeFirst ? remove : null}
    </DividedRow>
  );
}

const styles = StyleSheet.create({
  row: { marginTop: 10 },
  link: { height: 20 },
});
