/*
 * Asks whether the repair is done and lets `afterRepair` choose the next step from the damage and
 * the answer. `QuestionPage` holds the choice and reports it on continuing; the note on fast
 * payment takes the place of its usual prompt.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../../../Components/Icon';
import { Text } from '../../../../Components/Text';
import { CommonStyles, useColors } from '../../../../theme';
import { QuestionPage } from './QuestionPage';
import { afterRepair, YES } from './questionOrder';
import { useDamage, useWay } from './useDamage';

/** All ways through the questions end here: what is repaired is paid, what is not is looked at. */
export function IsRepairComplete() {
  const leadTo = useWay();
  const damage = useDamage();
  return (
    <QuestionPage
      intro={<FastPayment />}
      question="Onarımınız tamamlandı mı?"
      options={['Evet', 'Hayır']}
      onContinue={(answer) => {
        // The answer is a position in `options`, so 'Evet' has to stay at the position that YES
        // stands for. `afterRepair` may give no step, and then the page stays.
        const next = afterRepair(damage, answer === YES);
        if (next) leadTo(next);
      }}
    />
  );
}

function FastPayment() {
  const { primary } = useColors();
  return (
    <View style={styles.card}>
      <Icon name="Bookmark" size={20} color={primary} strokeWidth={10} />
      <Text color="blueGrey" style={styles.text}>
        Fatura tutarınız 1000 TL’nin altındaysa, tutarı hızlı bir şekilde hesabınıza yatırabiliriz.
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...CommonStyles.card, padding: 16, flexDirection: 'row', gap: 12, marginBottom: 20 },
  text: { flex: 1 },
});
