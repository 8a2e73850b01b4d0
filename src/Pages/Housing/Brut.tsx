/*
 * Asks for the gross size of a home and fetches the sums it can be insured for. The typed text
 * lives in the page's own state until goOn writes it to the housing store of the current area and
 * sends it to the house service. The sums that come back join it in the store before
 * CalculateBonus opens. That page reads them from the store, so nothing is passed to it as a
 * parameter.
 */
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
import { useArea } from '../../stores/areas';

/** The size of a home that is insured for another year, where the insurer does not know it. */
export function Brut({ navigation }: StackScreenProps<HousingRoutes, 'Brut'>) {
  const area = useArea();
  const identify = useProductIdentifier();
  const { isKeyboardActive } = useKeyboard();
  const [storeyArea, setStoreyArea] = useState('');

  const goOn = async () => {
    useHousingStore.in(area).setStoreyArea(storeyArea);
    const sums = await heard(() => getEstimatedGrossPrice(storeyArea));
    // Without an answer the customer stays on this page. The size is stored by then, but the sums
    // are left as they were.
    if (!sums) return;
    // The sums have to be stored before the navigation, because the next page takes its limits
    // from there.
    useHousingStore.in(area).setInQuote(sums);
    navigation.navigate('CalculateBonus');
  };

  return (
    <ScrollPageContainer style={styles.page}>
      <Prompt>Lütfen brüt yüz ölçümü bilgisini giriniz.</Prompt>
      <TextInputHoveringLabel
        {...identify('grossArea')}
        label="Brüt Yüz Ölçümü (m²)"
        value={storeyArea}
        onChangeText={setStoreyArea}
      />
      {!isKeyboardActive && (
        <>
          <SpareRoom>
            <Picture group="DaskAndHouse" name="illustration" style={styles.picture} />
          </SpareRoom>
          <FootButton
            {...identify('continueButton')}
            innerText="Devam"
            disabled={storeyArea !== ''}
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
