/*
 * Draws the entry to a damage report: one card for the phone, and one that is itself the button.
 * Pressing the second leads to `DeliveryAddress`. The page keeps no state and writes nothing to a
 * store, so the answers begin with the step after it.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { PageContainer } from '../../Components/PageContainer';
import { PressableOpacity } from '../../Components/PressableOpacity';
import { Text } from '../../Components/Text';
import type { DamageOperationsRoutes } from '../../navigation/routes/damageOperations';
import { CommonStyles } from '../../theme';

/** Where the owner of an insured phone says that it is damaged. */
export function DamageInfoCard() {
  // The route type lets `navigate` take only names from `DamageOperationsRoutes`, so a renamed
  // route shows up when the types are checked.
  const { navigate } = useNavigation<NavigationProp<DamageOperationsRoutes>>();
  return (
    <PageContainer edges={['bottom']}>
      <View style={[styles.card, styles.phone]}>
        <Text typography="h3" color="darkGreyBlue">
          {'Telefon Modeli: '}
        </Text>
      </View>
      <PressableOpacity
        onPress={() => navigate('DeliveryAddress')}
        style={[styles.card, styles.damage]}
      >
        <Text typography="h2" color="darkGreyBlue">
          HASARIM VAR
        </Text>
        <View style={styles.rule} />
        <Text color="blueGrey">{'Consectetur adipiscing elit, sed do eiusmod '}</Text>
      </PressableOpacity>
    </PageContainer>
  );
}

/**
 * `CommonStyles.card` is spread last, so it wins over the margin and padding here wherever it sets
 * the same keys. `damage` follows `card` in the style array, so its borders win in turn.
 */
const styles = StyleSheet.create({
  card: {
    marginTop: 16,
    padding: 20,
    ...CommonStyles.card,
  },
  phone: { minHeight: 76, justifyContent: 'flex-end' },
  damage: { width: '50%', borderWidth: 1, borderBottomWidth: 8, borderColor: '#75339b' },
  rule: { width: 39, height: 2, marginVertical: 20, backgroundColor: '#75339b', opacity: 0.3 },
});
