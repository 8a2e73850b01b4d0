import type { StackScreenProps } from '@react-navigation/stack';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Picture } from '../../Components/Picture';
import { PressableOpacity } from '../../Components/PressableOpacity';
import { Prompt } from '../../Components/Prompt';
import { StepPage } from '../../Components/StepPage';
import { Text } from '../../Components/Text';
import type { DamageOperationsRoutes } from '../../navigation/routes/damageOperations';
import { useDamagePhoneStore } from '../../stores';
import { useArea } from '../../stores/areas';
import { CommonStyles, useColors } from '../../theme';

const COURIER = {
  title: 'İstanbul İçi - Kurye',
  text: 'Kuryemiz hasarlı telefonunuzu seçtiğiniz adresten, istediğiniz zaman teslim alacak.',
};
const CARGO = {
  title: 'İstanbul Dışı - Kargo',
  text: 'Ekran hasarınızla ilgili işlemlerin son adımında vereceğimiz kod ile telefonunuzu size en yakın anlaşmalı kargo şubesine teslim edebilirsin.',
};

/** How the damaged phone gets to its repair. */
export function DeliveryAddress({
  navigation,
}: StackScreenProps<DamageOperationsRoutes, 'DeliveryAddress'>) {
  const area = useArea();
  const [chosen, setChosen] = useState('');
  const goOn = () => {
    const outOfIstanbul = chosen === CARGO.title;
    useDamagePhoneStore.setIn(area, { outOfIstanbul });
    navigation.navigate('PhoneDamageStack', {
      screen: outOfIstanbul ? 'CityAndCounty' : 'AddressInfo',
    });
  };
  return (
    <StepPage canContinue={chosen !== ''} onContinue={goOn}>
      <Picture group="PhoneDamageStack" name="delivery" style={styles.picture} />
      <Prompt>Lütfen teslimat için nerede olacağınızı belirtiniz.</Prompt>
      <View role="radiogroup" style={styles.ways}>
        {[COURIER, CARGO].map(({ title, text }) => (
          <Way
            key={title}
            title={title}
            text={text}
            isChosen={chosen === title}
            onPress={() => setChosen(title)}
          />
        ))}
      </View>
    </StepPage>
  );
}

interface WayProps {
  title: string;
  text: string;
  isChosen: boolean;
  onPress: () => void;
}

function Way({ title, text, isChosen, onPress }: WayProps) {
  const { primary } = useColors();
  return (
    <PressableOpacity role="radio" aria-checked={isChosen} onPress={onPress} style={styles.way}>
      <View style={[styles.mark, { borderColor: primary, borderWidth: isChosen ? 5 : 1 }]} />
      <View style={styles.texts}>
        <Text typography="h2" color="primary">
          {title}
        </Text>
        <Text color="blueGrey">{text}</Text>
      </View>
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  // Lower than it could be, so that a small phone shows the button, too.
  picture: { alignSelf: 'flex-end', width: 173, height: 130, marginRight: -24 },
  ways: { gap: 30, marginTop: 16 },
  way: {
    flexDirection: 'row',
    gap: 12,
    padding: 20,
    ...CommonStyles.card,
  },
  mark: { width: 15, height: 15, marginTop: 4, borderRadius: 7.5 },
  texts: { flex: 1, gap: 4 },
});
