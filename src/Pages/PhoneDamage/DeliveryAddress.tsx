/*
 * Lets the customer choose between courier and cargo, and sends him down the matching road. The
 * choice stays in local state until he continues. Then it goes into the damage store as
 * `outOfIstanbul`, which later steps read to decide what to ask and what to show.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ChoiceCard } from '../../Components/ChoiceCard';
import { Picture } from '../../Components/Picture';
import { Prompt } from '../../Components/Prompt';
import { StepPage } from '../../Components/StepPage';
import type { DamageOperationsRoutes } from '../../navigation/routes/damageOperations';
import { useDamagePhoneStore } from '../../stores';
import { useArea } from '../../stores/areas';

/**
 * The title is also the identity of the choice: it is the React key and the value kept in
 * `chosen`, so the two titles must differ.
 */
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
  // The empty string means that nothing is chosen yet, and it keeps the button from continuing.
  const [chosen, setChosen] = useState('');
  // With the cargo title chosen, `outOfIstanbul` is true and `CityAndCounty` opens; with the
  // courier title it is false and `AddressInfo` opens. The flag is stored before the move, so that
  // the next page finds it.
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
          <ChoiceCard
            key={title}
            text={title}
            note={text}
            borderWidth={chosen === title ? 6 : 1}
            onPress={() => setChosen(title)}
          />
        ))}
      </View>
    </StepPage>
  );
}

/**
 * The negative margin moves the picture 24 points further right than its place in the page.
 */
const styles = StyleSheet.create({
  // Lower than it could be, so that a small phone shows the button, too.
  picture: { alignSelf: 'flex-end', width: 173, height: 130, marginRight: -24 },
  ways: { gap: 16, marginTop: 16 },
});
