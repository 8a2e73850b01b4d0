import type { StackScreenProps } from '@react-navigation/stack';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Pressable } from '../../Components/Pressable';
import { Text } from '../../Components/Text';
import { useProductIdentifier } from '../../Components/useIdentifier';
import type { CascoRoutes } from '../../navigation/routes/casco';
import { PurchaseStep } from '../../Purchase/PurchaseStep';
import { Switch } from '../../platform/switch';
import { useTextId } from '../../platform/textId';
import { CommonStyles } from '../../theme';
import { NO, useHandleCascoNavigation, YES } from './useHandleCascoNavigation';

const options = [
  { answer: YES, label: 'Evet' },
  { answer: NO, label: 'Hayır' },
] as const;

/** A good credit score lowers the price. The customer decides whether it may be asked for. */
export function KKBScorePage({ navigation, route }: StackScreenProps<CascoRoutes, 'KKBScorePage'>) {
  const { policyDetail, selectedAgency } = route.params;
  const identify = useProductIdentifier();
  const { getKKBScore } = useHandleCascoNavigation();
  const [chosen, setChosen] = useState<typeof YES | typeof NO>();
  const [hasApprovedNotice, setHasApprovedNotice] = useState(false);
  const statement = useTextId();

  const changeApproval = (isApproved: boolean) => {
    setHasApprovedNotice(isApproved);
    if (isApproved) navigation.navigate('KKBScoreInfoPage');
  };
  const goOn = () => chosen !== undefined && getKKBScore(chosen, policyDetail, selectedAgency);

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
          <Pressable
            key={answer}
            {...identify(`option/${answer}`)}
            role="radio"
            aria-checked={chosen === answer}
            onPress={() => setChosen(answer)}
            style={[CommonStyles.choice, styles.option, chosen === answer && CommonStyles.chosen]}
          >
            <Text typography="h2semiBold" color="navyBlue">
              {label}
            </Text>
            <View style={[styles.ring, chosen === answer && styles.filledRing]} />
          </Pressable>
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

const BLUE = '#1099FF';

const styles = StyleSheet.create({
  options: { gap: 12, marginTop: 24 },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 16,
  },
  ring: { width: 20, height: 20, borderWidth: 1.5, borderColor: BLUE, borderRadius: 10 },
  filledRing: { borderWidth: 6 },
  approval: { flexDirection: 'row', alignItems: 'center', gap: 16, marginTop: 24 },
  statement: { flex: 1, color: BLUE },
});
