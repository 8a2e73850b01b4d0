/*
 * Asks whether the credit score may be queried and hands the answer, with vehicle and agency, to
 * getKKBScore. A yes also needs the approval of the privacy notice, whose switch appears only
 * after that choice, while a no can go on at once. The choice and the approval are separate states
 * of this page, and together they decide whether the customer can continue.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ChoiceCard } from '../../Components/ChoiceCard';
import { Text } from '../../Components/Text';
import { useProductIdentifier } from '../../Components/useIdentifier';
import type { CascoRoutes } from '../../navigation/routes/casco';
import { PurchaseStep } from '../../Purchase/PurchaseStep';
import { Switch } from '../../platform/switch';
import { useTextId } from '../../platform/textId';
import { NO, useHandleCascoNavigation, YES } from './useHandleCascoNavigation';

/**
 * The constant type keeps each answer as its exact value, so that a touched card can be stored as
 * the choice without a conversion.
 */
const options = [
  { answer: YES, label: 'Evet' },
  { answer: NO, label: 'Hayır' },
] as const;

/** A good credit score lowers the price. The customer decides whether it may be asked for. */
export function KKBScorePage({ navigation, route }: StackScreenProps<CascoRoutes, 'KKBScorePage'>) {
  const { policyDetail, selectedAgency } = route.params;
  const identify = useProductIdentifier();
  const { getKKBScore } = useHandleCascoNavigation();
  // Undefined until a card is touched. Nothing is chosen beforehand, so consent is not assumed.
  const [chosen, setChosen] = useState<typeof YES | typeof NO>();
  // Lives in the page and not in the switch, so it survives a change from yes to no and back,
  // although the switch disappears meanwhile.
  const [hasApprovedNotice, setHasApprovedNotice] = useState(false);
  const statement = useTextId();

  // Turning the switch on notes the approval and then opens the notice. Turning it off withdraws
  // the approval and stays here.
  const changeApproval = (isApproved: boolean) => {
    setHasApprovedNotice(isApproved);
    if (isApproved) navigation.navigate('KKBScoreInfoPage');
  };
  // The comparison with undefined also narrows the type, as getKKBScore is to get one of the two
  // answers.
  const goOn = () => chosen !== undefined && getKKBScore(chosen, policyDetail, selectedAgency);

  // No choice: cannot continue, and no hint is given. Yes without approval: cannot continue, and
  // the hint names the notice. Yes with approval, or no: can continue.
  return (
    <PurchaseStep
      canContinue={chosen === NO || (chosen === YES && hasApprovedNotice)}
      missing={chosen === YES ? 'Lütfen aydınlatma metnini onaylayınız.' : undefined}
      onContinue={goOn}
    >
      <Text typography="h2" color="navyBlue">
        Findeks (Kredi) puanınızı sorgulayarak poliçenizde daha avantajlı bir fiyat elde
        edebilirsiniz. Findeks puanınızın sorgulanmasına izin veriyor musunuz?
      </Text>
      <View role="radiogroup" style={styles.options}>
        {options.map(({ answer, label }) => (
          <ChoiceCard
            key={answer}
            {...identify(`option/${answer}`)}
            text={label}
            borderWidth={chosen === answer ? 6 : 1.5}
            onPress={() => setChosen(answer)}
          />
        ))}
      </View>
      {chosen === YES && (
        <View style={styles.approval}>
          <Text id={statement} typography="h4" style={styles.statement}>
            Kredi skorunun hesaplanması amacıyla yürütülen süreçlere ilişkin Aydınlatma Metni'ni
            okudum, onaylıyorum.
          </Text>
          <Switch
            {...identify('approval')}
            aria-labelledby={statement}
            value={hasApprovedNotice}
            onValueChange={changeApproval}
            trackColor={{ false: '#c9d3e2', true: 'rgb(1, 143, 236)' }}
          />
        </View>
      )}
    </PurchaseStep>
  );
}

/**
 * The statement takes the width that the switch leaves over, so the long text wraps beside it
 * instead of pushing it off the row.
 */
const styles = StyleSheet.create({
  options: { gap: 12, marginTop: 24 },
  approval: { flexDirection: 'row', alignItems: 'center', gap: 16, marginTop: 24 },
  statement: { flex: 1, color: '#1099FF' },
});
