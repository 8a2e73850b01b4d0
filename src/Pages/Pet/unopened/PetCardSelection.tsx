/*
 * Asks whether the customer holds the card and leads on to the pet's details. The answer stays in
 * local state until the customer continues; goOn then logs it, writes it to the temporary pet
 * store of the current area and navigates.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Picture } from '../../../Components/Picture';
import { RadioButton } from '../../../Components/RadioButton';
import { Text } from '../../../Components/Text';
import { useProductIdentifier } from '../../../Components/useIdentifier';
import { fireBaseController } from '../../../controllers/fireBaseController';
import type { PetRoutes } from '../../../navigation/routes/pet';
import { PurchaseStep } from '../../../Purchase/PurchaseStep';
import { useTempPetStore } from '../../../stores';
import { useArea } from '../../../stores/areas';

const QUESTION = 'Sorva Kartınız var mı?';

/**
 * The position in this list goes into each button's identifier, so a new order would swap the
 * identifiers of the two answers.
 */
const answers = [
  { text: 'Evet', holdsCard: true },
  { text: 'Hayır', holdsCard: false },
];

/** Whether the customer holds the pet card, which makes some plans cheaper or a gift. */
export function PetCardSelection({ navigation }: StackScreenProps<PetRoutes, 'PetCardSelection'>) {
  const area = useArea();
  const identify = useProductIdentifier();
  // Undefined means not answered yet and differs from false: it holds back the continue button,
  // while false is a full answer, 'Hayır'.
  const [chosen, setChosen] = useState<boolean>();

  const goOn = () => {
    const status = chosen ? 'yes' : 'no';
    fireBaseController().logEvents('sorva_card_selection', { status });
    // The comparison narrows an undefined choice to false for the setter. It runs before the
    // navigation, so the answer is stored when PetDetails opens.
    useTempPetStore.in(area).setPetCard(chosen === true);
    navigation.navigate('PetDetails');
  };

  return (
    <PurchaseStep canContinue={chosen !== undefined} onContinue={goOn}>
      <Picture group="Lumvo" name="card" style={styles.picture} />
      <Text typography="h2" color="darkGreyBlue" center>
        {QUESTION}
      </Text>
      <View role="radiogroup" aria-label={QUESTION} style={styles.answers}>
        {answers.map(({ text, holdsCard }, position) => (
          <RadioButton
            key={text}
            {...identify('petCard', position)}
            text={text}
            borderWidth={chosen === holdsCard ? 6 : 1}
            onPress={() => setChosen(holdsCard)}
          />
        ))}
      </View>
    </PurchaseStep>
  );
}

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', marginVertical: 24 },
  answers: { gap: 20, marginTop: 24 },
});
