/*
 * Shows the price on two tabs, paid at once or in twelve instalments, and remembers which one is
 * open. The amounts come from the premiums that PhoneModel stored before opening this screen.
 * There are two ways out, to the coverage text or straight to ScreenTest, and both log the step
 * and store the number of instalments first.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Amount } from '../../Components/Amount';
import { Icon } from '../../Components/Icon';
import { TabbedPages } from '../../Components/NewDynamicTabs/TabbedPages';
import { PressableOpacity } from '../../Components/PressableOpacity';
import { Text } from '../../Components/Text';
import { useProductIdentifier } from '../../Components/useIdentifier';
import { logInPurchase } from '../../controllers/purchaseLog';
import type { PhoneRoutes } from '../../navigation/routes/phone';
import { PurchaseStep } from '../../Purchase/PurchaseStep';
import { useTempPhoneStore } from '../../stores';
import { useArea } from '../../stores/areas';
import { CommonStyles, useColors } from '../../theme';
import { monthlyPrice, savingOf } from './prices';

/**
 * TabbedPages reports a page by its index in this list, so the order here is the order of the
 * tabs. The logged name is kept apart from the title: the second tab reads '12 Taksit' but is
 * logged as 'Aylık'. The list is readonly, hence the copy made for the tabs.
 */
const plans = [
  { key: 0, title: 'Peşin', instalments: 1, logged: 'Peşin' },
  { key: 1, title: '12 Taksit', instalments: 12, logged: 'Aylık' },
] as const;

const TABS_WIDTH = 260;

/** What the insurance costs, at once and in instalments. */
export function InsurancePrices({ navigation }: StackScreenProps<PhoneRoutes, 'InsurancePrices'>) {
  const area = useArea();
  const identify = useProductIdentifier();
  const { primary } = useColors();
  const { premiumInfo, setSelectedPlan } = useTempPhoneStore();
  const { oneInstallmentPremium, twelveInstallmentPremium } = premiumInfo;
  // The first tab is the default, so a customer who continues without touching the tabs has chosen
  // to pay at once.
  const [plan, setPlan] = useState<(typeof plans)[number]>(plans[0]);
  // Both tabs word the same figure differently. At zero or below, the note becomes false and its
  // line is left out.
  const saving = savingOf(premiumInfo);

  const showCoverage = () => {
    logInPurchase(area, 'policy_coverage_click');
    // Stored here too, because InsuranceCoverage goes on to ScreenTest by itself and never passes
    // through goOn.
    setSelectedPlan(plan.instalments);
    navigation.navigate('InsuranceCoverage');
  };

  const goOn = () => {
    logInPurchase(area, 'plan_type_selection', { plan_type: plan.logged });
    // PolicyInfo reads this number to pick the total: 1 takes the single premium, 12 the
    // twelve-instalment one.
    setSelectedPlan(plan.instalments);
    navigation.navigate('ScreenTest');
  };

  return (
    <PurchaseStep step="Poliçe Bilgileri" control="continue" onContinue={goOn}>
      <View>
        <TabbedPages
          {...identify('paymentOptions')}
          tabs={[...plans]}
          tabsWidth={TABS_WIDTH}
          onChoose={(page) => setPlan(plans[page] ?? plans[0])}
          renderPage={({ instalments }) =>
            instalments === 1 ? (
              <Price
                title="TOPLAM TUTAR"
                amount={oneInstallmentPremium}
                note={saving > 0 && `*Peşin ödeme seçtiğin için ${saving} TL daha az ödeyeceksin.`}
              />
            ) : (
              <Price
                title="AYLIK"
                amount={monthlyPrice(premiumInfo)}
                note={saving > 0 && `*Peşin ödeme seçeneği ile ${saving} TL daha az ödeyebilirsin.`}
              >
                <Amount
                  typography="text14"
                  color="darkGreyBlue"
                  center
                  text={`Toplam ${twelveInstallmentPremium} TL kartınızdan çekilecektir.`}
                />
              </Price>
            )
          }
        />
      </View>
      <PressableOpacity
        {...identify('insuranceCoverage')}
        onPress={showCoverage}
        style={styles.coverage}
      >
        <Text typography="h3" color="darkGreyBlue" style={styles.question}>
          Cep Telefonu Sigortası Neleri Kapsıyor?
        </Text>
        <Icon name="Arrow-1-Right" size={20} color={primary} strokeWidth={12} />
      </PressableOpacity>
    </PurchaseStep>
  );
}

interface PriceProps {
  title: string;
  amount: number | string;
  /** How the two ways to pay compare, where they differ. */
  note: string | false;
  /**
   * Stands between the amount and the note. Only the instalment tab fills it, with the total that
   * the card will be charged.
   */
  children?: ReactNode;
}

const Price = ({ title, amount, note, children }: PriceProps) => (
  <View style={styles.price}>
    <Text typography="h3" color="blueGrey">
      {title}
    </Text>
    <Amount typography="h1" color="primary" text={`${amount} TL`} />
    {children}
    {note && <Amount color="blueGrey" center text={note} style={styles.note} />}
  </View>
);

/**
 * In the coverage style the shared card is spread first, so the keys after it win.
 */
const styles = StyleSheet.create({
  price: { alignItems: 'center', gap: 8, paddingVertical: 32 },
  note: { marginTop: 16 },
  coverage: {
    ...CommonStyles.card,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
  },
  question: { flex: 1 },
});
