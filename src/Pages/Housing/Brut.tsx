import type { StackScreenProps } from '@react-navigation/stack';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { FootButton } from '../../Components/FootButton';
import { ScrollPageContainer } from '../../Components/PageContainer';
import { Picture } from '../../Components/Picture';
import { Prompt } from '../../Components/Prompt';
import { SpareRoom } from '../../Components/SpareRoom';
import { TextInputHoveringLabel } from '../../Components/TextInputHoveringLabel';
import { useProductIdentifier } from '../../Components/useIdentifier';
import { useKeyboard } from '../../Components/useKeyboard';
import { heard } from '../../navigation/heard';
import type { HousingRoutes } from '../../navigation/routes/housing';
import { getEstimatedGrossPrice } from '../../services/house';
import { useHousingStore } from '../../stores';

/** The size of a home that is insured for another year, where the insurer does not know it. */
export function Brut({ navigation }: StackScreenProps<HousingRoutes, 'Brut'>) {
  const identify = useProductIdentifier();
  const { isKeyboardActive } = useKeyboard();
  const [area, setArea] = useState('');

  const goOn = async () => {
    useHousingStore.inFront().setStoreyArea(area);
    const sums = await heard(() => getEstimatedGrossPrice(area));
    if (!sums) return;
    useHousingStore.inFront().setInQuote(sums);
    navigation.navigate('CalculateBonus');
  };

  return (
    <ScrollPageContainer style={styles.page}>
      <Prompt>Lütfen brüt yüz ölçümü bilgisini giriniz.</Prompt>
      <TextInputHoveringLabel
        {...identify('grossArea')}
        label="Brüt Yüz Ölçümü (m²)"
        value={area}
        onChangeText={setArea}
      />
      {!isKeyboardActive && (
        <>
          <SpareRoom>
            <Picture group="DaskAndHouse" name="illustration" style={styles.picture} />
          </SpareRoom>
          <FootButton
            {...identify('continueButton')}
            innerText="Devam"
            disabled={area !== ''}
            onPress={goOn}
          />
        </>
      )}
    </ScrollPageContainer>
  );
}

const styles = StyleSheet.create({
  page: { paddingTop: 8, paddingBottom: 0 },
  picture: { width: 209, height: 128 },
});
