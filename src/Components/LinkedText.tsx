import { Platform, StyleSheet } from 'react-native';
import { useUtilStore } from '../stores';
import { useColors } from '../theme';
import { Text } from './Text';
import type { Identifier } from './useIdentifier';

interface LinkedTextProps {
  before?: string;
  link: string;
  after: string;
  onPress: () => void;
  identifier: Identifier;
}

/** The label of a consent, with a link to what it is about. */
export function LinkedText({ before, link, after, onPress, identifier }: LinkedTextProps) {
  const { primary, tulvarBankRed } = useColors();
  const { fromTulvarBank } = useUtilStore();
  const color = (fromTulvarBank && tulvarBankRed) || primary;
  return (
    <Text color="blueGrey">
      {before && `${before} `}
      <Text
        {...identifier}
        // The box beside it is announced by the whole text.
        accessibilityLabel={Platform.OS === 'web' ? link : identifier.accessibilityLabel}
        role="link"
        onPress={onPress}
        style={[styles.link, { color }]}
      >
        {link}
      </Text>
      {` ${after}`}
    </Text>
  );
}

const styles = StyleSheet.create({ link: { textDecorationLine: 'underline' } });
