import { useContext } from 'react';
import { StyleSheet } from 'react-native';
import { useUtilStore } from '../stores';
import { useColors } from '../theme';
import { ExplanationIds } from './CheckBoxWithExplanation';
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
  const [beforeId, linkId, afterId] = useContext(ExplanationIds);
  return (
    <Text color="blueGrey">
      {before && <Text id={beforeId}>{`${before} `}</Text>}
      <Text {...identifier} role="link" onPress={onPress} style={[styles.link, { color }]}>
        <Text id={linkId}>{link}</Text>
      </Text>
      <Text id={afterId}>{` ${after}`}</Text>
    </Text>
  );
}

const styles = StyleSheet.create({ link: { textDecorationLine: 'underline' } });
