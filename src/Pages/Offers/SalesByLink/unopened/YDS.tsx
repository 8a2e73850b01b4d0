/*
 * Shows one step of a check from its route params: a title, a text and a field for a number. The
 * same screen serves both steps, and the title alone tells which one it is. The first step pushes
 * the second as a new screen with params from YDSRoute, so each keeps its own input.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { FootButton } from '../../../../Components/FootButton';
import { FramedInput } from '../../../../Components/FramedInput';
import { ScrollPageContainer } from '../../../../Components/PageContainer';
import { PressableOpacity } from '../../../../Components/PressableOpacity';
import { Text } from '../../../../Components/Text';
import type { OffersRoutes } from '../../../../navigation/routes/offers';
import { YDSRoute } from '../../../../stores/placeholders/tables';

const LONGEST = 11;

/** A check in two steps: who buys, and which proposal. It ends there. */
export function YDS({ route, navigation }: StackScreenProps<OffersRoutes, 'YDS'>) {
  const { title, text, validationMessage } = route.params;
  const [typed, setTyped] = useState('');
  const [first, second] = YDSRoute;

  const openSecond = () => {
    // On the second step the titles differ and nothing happens. The two entries must keep
    // different titles, or the second would push itself again.
    if (title === first.title) navigation.push('YDS', second);
  };

  return (
    <ScrollPageContainer style={styles.page}>
      <PressableOpacity onPress={openSecond}>
        <Text typography="h1Small" color="primary">
          {title}
        </Text>
      </PressableOpacity>
      <Text color="blueGrey">{text}</Text>
      <FramedInput
        aria-label={title}
        value={typed}
        onChangeText={setTyped}
        keyboardType="number-pad"
        maxLength={LONGEST}
      />
      {/\D/.test(typed) && (
        <Text color="coral" role="alert">
          {validationMessage}
        </Text>
      )}
      <FootButton innerText="Devam" disabled onPress={openSecond} />
    </ScrollPageContainer>
  );
}

const styles = StyleSheet.create({
  page: { gap: 16, paddingTop: 80, paddingBottom: 0 },
});
