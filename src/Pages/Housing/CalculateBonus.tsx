/*
 * Lets the customer set the sums for the building and its contents, has the home priced and leads
 * on to Guarantees. The sums live in the housing store and are changed there by the sliders, while
 * the page's own state holds the last price and the store state it belongs to. Once the store
 * holds another state, the price counts as outdated, a warning appears and the way on is barred
 * until there is a new price.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Amount } from '../../Components/Amount';
import { CheckBoxWithExplanation } from '../../Components/CheckBoxWithExplanation';
import { Icon } from '../../Components/Icon';
import { PressableOpacity } from '../../Components/PressableOpacity';
import { RadiusButton } from '../../Components/RadiusButton';
import { Text } from '../../Components/Text';
import { useProductIdentifier } from '../../Components/useIdentifier';
import type { HousingRoutes } from '../../navigation/routes/housing';
import { PurchaseStep } from '../../Purchase/PurchaseStep';
import { usePurchaseStep } from '../../Purchase/usePurchaseStep';
import { useHousingStore } from '../../stores';
import { useArea } from '../../stores/areas';
import { CommonStyles, useColors } from '../../theme';
import { PriceFactors } from './PriceFactors';
import { priceHome } from './priceHome';
import { SumInsured } from './SumInsured';

/** For how much the home and what is in it are insured, and what that costs. */
export function CalculateBonus({ navigation }: StackScreenProps<HousingRoutes, 'CalculateBonus'>) {
  const area = useArea();
  const identify = useProductIdentifier();
  const { primary } = useColors();
  const purchase = useHousingStore();
  // Its policyInsured decides which sums are asked for: a RENTER gets no slider for the building,
  // RENTINGMYHOUSE gets none for the contents, and with another value both appear.
  const home = purchase.residanceCalculatePremium;
  // The price is kept with the very store state it was worked out for. The two are later compared
  // by identity, not by value, which relies on the store giving a new object for a change and the
  // same one otherwise. Undefined means no price yet, and the page then shows '- ₺'.
  const [priced, setPriced] = useState<{ purchase: typeof purchase; premium: string }>();
  // Not stored with the purchase, so the declaration has to be made again when the page is mounted
  // anew.
  const [isDeclared, setIsDeclared] = useState(false);
  const [isExplained, setIsExplained] = useState(false);
  // Later steps add to the purchase, too: who comes back from them has the price asked for again.
  const isOutdated = priced !== undefined && priced.purchase !== purchase;

  usePurchaseStep('Prime Etki Eden Değerler', 'purchase_events');

  const calculate = async () => {
    const offer = await priceHome(area);
    // Without an offer the earlier price and the state it belongs to are left as they were.
    if (!offer) return;
    // Reads the store again after the wait instead of using purchase, which is the state from the
    // render that started the calculation. Had the store changed in the meantime, for instance
    // through the pricing itself, that older state would make the new price look outdated at once.
    setPriced({ purchase: useHousingStore.in(area), premium: String(offer.grossPremiumTl) });
  };

  // Three things open the way: the declaration, a price and a store that has not changed since. An
  // outdated premium stays on the screen, with the warning below it.
  return (
    <PurchaseStep
      canContinue={isDeclared && priced !== undefined && !isOutdated}
      missing="Lütfen priminizi hesaplayınız."
      onContinue={() => navigation.navigate('Guarantees')}
    >
      <View style={styles.card}>
        <View style={styles.line}>
          <Text typography="h2" color="navyBlue" role="heading" style={styles.label}>
            Prime Etki Eden Değerler
          </Text>
          <PressableOpacity
            {...identify('openBonusModal')}
            hitSlop={30}
            onPress={() => setIsExplained(true)}
          >
            <Icon
              name="Warning"
              size={24}
              color={primary}
              strokeWidth={12}
              label="Prime Etki Eden Değerler Nedir?"
            />
          </PressableOpacity>
        </View>
        <Text color="blueGrey" style={styles.introduction}>
          Konut Sigorta Priminiz, aşağıdaki girmiş olduğunuz bilgiler doğrultusunda hesaplanacaktır.
        </Text>
        {home.policyInsured !== 'RENTER' && (
          <SumInsured
            {...identify('buildingSumSlider')}
            label="Bina bedelinizi seçiniz"
            picture="homeIllustrationAlternative"
            sum={home.buildingSumInsured}
            min={home.minBuildingSumInsured}
            max={home.maxBuildingSumInsured}
            onChange={purchase.setBuildingSumInsured}
          />
        )}
        {home.policyInsured !== 'RENTINGMYHOUSE' && (
          <SumInsured
            {...identify('itemPriceSlider')}
            label="Eşya bedelinizi seçiniz"
            picture="itemPrice"
            sum={home.goodSumInsured}
            min={home.minGoodSumInsured}
            max={home.maxGoodSumInsured}
            onChange={purchase.setGoodSumInsured}
          />
        )}
        <View style={[styles.line, styles.premium]}>
          <Text typography="h3" color="navyBlue" style={styles.label}>
            Konut Sigorta Priminiz
          </Text>
          <Amount typography="h1Small" color="primary" text={`${priced?.premium ?? '-'} ₺`} />
        </View>
      </View>

      <CheckBoxWithExplanation
        {...identify('checkBoxComponent')}
        isRequired
        value={isDeclared}
        handleValue={() => setIsDeclared(!isDeclared)}
        explanation="Bilgilerimin doğruluğunu beyan eder, hasar durumunda bilgilerimde eksiklik ya da yanlışlık olması halinde sorumluluğumu kabul ederim."
      />
      {isOutdated && (
        <Text typography="h5" role="alert" style={styles.warning}>
          *Teminat bedellerinde değişiklik yapılmış olduğundan, prim hesaplama işlemi
          tekrarlanmalıdır.
        </Text>
      )}
      <RadiusButton
        {...identify('calculateButton')}
        innerText="Primi Hesapla"
        disabled
        isOutlined
        onPress={calculate}
        style={styles.calculate}
      />
      <PriceFactors isOpen={isExplained} onClose={() => setIsExplained(false)} />
    </PurchaseStep>
  );
}

const styles = StyleSheet.create({
  card: { ...CommonStyles.card, padding: 16 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  label: { flex: 1 },
  introduction: { marginTop: 8 },
  premium: { marginTop: 20, paddingTop: 12, borderTopWidth: 1, borderColor: '#eef1f6' },
  warning: { marginTop: 12, color: '#e02f2f' },
  calculate: { marginTop: 24 },
});
