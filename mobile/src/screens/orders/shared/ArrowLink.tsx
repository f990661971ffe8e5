import { type ButtonProps, Icon, SecondaryLink } from '@corvane/ui-kit';
import { StyleSheet } from 'react-native';

export function ArrowLink({ pointsUp, ...link }: ButtonProps & { pointsUp?: boolean }) {
  return (
    <SecondaryLink hitSlop={12} {...link} style={styles.link}>
      <Icon name={pointsUp ? 'expand_less' : 'expand_more'} size={8} color="common.black" />
    </SecondaryLink>
  );
}

const styles = StyleSheet.create({
  link: { flexDirection: 'row-reverse', gap: 6, minHeight: 24 },
});
