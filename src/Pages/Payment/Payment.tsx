/*
 * Takes payment for one bill, by card, with points or a campaign code, or free of charge when
 * nothing is left to pay. The bill is opened once, and the price kept beside it changes with
 * discounts, card checks, the chosen instalments and each attempt to pay. A press checks the card
 * and opens the redirect window, whose end calls `submit`; a free price goes there directly.
 * `submit` hands the outcome to `leadOn` and keeps the attempt's price and card for the next try.
 * If the bank wants a CVV, its window leads back through the same press.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { CardStorageConsent } from '../../Components/CardForm';
import { ChoiceField } from '../../Components/ChoiceField';
import { FootButton } from '../../Components/FootButton';
import { FormScrollView } from '../../Components/FormScrollView';
import { GuidedForm } from '../../Components/GuidedForm';
import { Text } from '../../Components/Text';
import { useProductIdentifier } from '../../Components/useIdentifier';
import { useOpeningCount } from '../../Components/useOpeningCount';
import { logInPurchase, logPurchaseStep } from '../../controllers/purchaseLog';
import { useEngagement } from '../../journeys/untilFree';
import type { IPaymentRouteParams } from '../../navigation/routes/payment';
import { warn } from '../../Purchase/warn';
import { isOneOf, products } from '../../products';
import { updateCallOperatorProposalStatus } from '../../services/callOperator';
import { useAuth, usePayment } from '../../stores';
import { purchases, useArea } from '../../stores/areas';
import { type Bill, isProposal, isRepriced, openBill, type ProposalBill, twoDigits } from './bill';
import { CardToPayWith } from './CardToPayWith';
import { Contracts, nothingAccepted } from './Contracts';
import { CvcModal } from './CvcModal';
import { DaskNotice } from './DaskNotice';
import { applyCampaignCode, spendPoints } from './discounts';
import { LoyaltyPointsComponent } from './LoyaltyPointsComponent';
import { makePayment } from './makePayment';
import { noCampaign, PaymentCampaignCode } from './PaymentCampaignCode';
import { PaymentCard } from './PaymentCard';
import { PaymentWindows } from './PaymentWindows';
import { checkPetCard, handleGiftPaymentWhileHasPetCard } from './petCard';
import { isFree, isPayable, offeredOptions, withOption } from './price';
import { useProgress } from './progress';
import { RedirectModal } from './RedirectModal';
import { leadOn } from './result';
import { useCardCheck } from './useCardCheck';
import { usePaymentCard } from './usePaymentCard';
import { usePrice } from './usePrice';

const INCOMPLETE_CARD = 'Lütfen kart bilgilerinizi eksiksiz giriniz.';
const UNREADABLE_CARD = 'Kart bilgileriniz doğrulanamadı. Lütfen tekrar deneyiniz.';

interface PaymentProps {
  route: { params: IPaymentRouteParams };
}

/** Where everything in the app is paid. Who is led here for something else finds a fresh screen. */
export default function Payment({ route: { params } }: PaymentProps) {
  // A new key makes React discard `BillToPay` with its price, consent and card. Without it, new
  // params would arrive while the old bill stayed, since that is opened only once.
  return (
    <GuidedForm>
      <BillToPay key={useOpeningCount(params)} params={params} />
    </GuidedForm>
  );
}

function BillToPay({ params }: { params: IPaymentRouteParams }) {
  const area = useArea();
  const identify = useProductIdentifier();
  // The initializer runs on the first render only, so the bill keeps its identity and effects that
  // depend on it don't run again.
  const [bill] = useState(() => openBill(area, params));
  const progress = useProgress(bill);
  const { price, setPrice, ask, isAsking } = usePrice(bill);
  const [campaign, setCampaign] = useState(noCampaign);
  const [accepted, setAccepted] = useState(nothingAccepted);
  const isAccepted = accepted.privacyCheckBox && accepted.salesCheckBox;
  const card = usePaymentCard(bill, isAccepted && !isFree(price));
  const { isChecked, isChecking } = useCardCheck(card.number, setPrice);
  const [isRedirecting, setIsRedirecting] = useState(false);
  const [isCvvWanted, setIsCvvWanted] = useState(false);
  const { sessionNumber } = useAuth();
  const isPaying = progress !== undefined;
  // A finished payment still counts as under way if another follows it. With `at` being 'paid'
  // this is false for a single purchase and true for an earthquake insurance whose `next` is the
  // home.
  const isUnderWay = isPaying && (progress.at !== 'paid' || bill.next !== undefined);
  useEngagement(isRedirecting || isCvvWanted || isUnderWay);
  useOpening(bill);
  const { transactionId: pointsTransaction } = usePayment().piggyBank;

  const { summary, productCode, petCard, requestData } = bill;
  const isDebt = summary.type === 'debt';
  // `isPaying` stays true after the payment is done, so a paid bill remains busy. `isRedirecting`
  // covers the time between the press and the order, when there is no progress yet.
  const isBusy = isAsking || isChecking || isRedirecting || isPaying;
  // The session must be the one in which the bill was opened. A free price needs neither card nor
  // consent; any other needs both, and an option that the card can pay.
  const canPay =
    sessionNumber === bill.session &&
    !isBusy &&
    (isFree(price) || (card.isReady && isPayable(price) && isAccepted));

  const onPressSubmitButton = async () => {
    if (card.saved) logInPurchase(area, 'add_new_credit_card', { saved_card: true });
    // A gift has its own way out: no price, no redirect and no order. With an incomplete form the
    // press does nothing here.
    if (petCard?.isGift) {
      return card.form.isValid && handleGiftPaymentWhileHasPetCard(bill, card.form.values);
    }
    // Has to stand before `prepare`, so that an incomplete card never gets as far as being
    // prepared or redirected.
    if (!isFree(price) && !card.isComplete) return warn(INCOMPLETE_CARD);
    // The result isn't awaited. `submit` looks for it in `card.card` after the redirect window and
    // warns if it isn't there.
    card.prepare();
    if (petCard && !(await checkPetCard(card.number))) return;
    // With nothing to pay there is no bank to go to, so the redirect window is left out.
    if (['0', '0.0'].includes(price.total)) return submit();
    setIsRedirecting(true);
  };

  const submit = async () => {
    setIsRedirecting(false);
    // A complete form may still have given no usable card. The customer can press again, which
    // prepares it anew.
    if (!isFree(price) && !card.card) return warn(UNREADABLE_CARD);
    const { outcome, ...attempt } = await makePayment(bill, {
      price,
      pointsTransaction,
      card: card.card,
    });
    leadOn(bill, attempt.price, outcome);
    // The attempt may have raised the revision or changed the total. Going on with the old price
    // would make the next try name a revision that is already superseded, such as 3 after the
    // answer said 4.
    setPrice(attempt.price);
    card.keep(attempt);
    // Any other outcome also closes a CVV window left from an earlier try.
    setIsCvvWanted(outcome.end === 'cvv');
  };

  const payWithCvv = (cvv: string) => {
    setIsCvvWanted(false);
    // The CVV is put on the card it was asked for, so choosing another card leaves it behind. The
    // press that follows repeats every check and the redirect.
    if (card.known) card.choose({ ...card.known, cvv });
    return onPressSubmitButton();
  };

  const applyCampaign = async (proposal: ProposalBill) => {
    const isApplied = await ask(() => applyCampaignCode(proposal, price, campaign));
    // A code that wasn't applied must not stay selected, or the screen would show a campaign that
    // the price doesn't contain.
    if (!isApplied) setCampaign(noCampaign);
  };

  const switchCardMode = () => {
    card.switchMode();
    // Consent was given for the other way of paying, so it has to be given again.
    setAccepted(nothingAccepted);
    // Returns to the first option offered, as the instalments chosen before may not suit the other
    // card. If none is offered the present one stays.
    setPrice((now) => withOption(now, offeredOptions(now)[0] ?? now.option));
  };

  return (
    <SafeAreaView edges={['bottom']} style={styles.screen}>
      <FormScrollView contentContainerStyle={styles.content}>
        {requestData.justBoughtDask && <DaskNotice policyNumber={requestData.justBoughtDaskInfo} />}
        <PaymentCard
          summary={{ ...summary, price: price.total }}
          packageLine={bill.packageLine}
          priceBefore={price.before}
          hasCommas={isOneOf('withCommas', productCode)}
          isGift={petCard?.isGift}
        />
        {takesPoints(bill) && price.discount !== 'campaign' && (
          <LoyaltyPointsComponent
            productCode={productCode}
            price={Number(price.total)}
            onClickPoints={({ opt }) => ask(() => spendPoints(bill, price, opt, pointsTransaction))}
          />
        )}
        {isProposal(bill) && price.discount !== 'loyalty' && (
          <PaymentCampaignCode
            selectedCampaign={campaign}
            setSelectedCampaign={setCampaign}
            onApply={() => applyCampaign(bill)}
            productInfo={{
              paymentType: summary.type,
              productExtCode: productCode,
              nationalId: bill.customer.tckn,
              proposalNumber: bill.pricing.proposalNumber,
              renewalNumber: twoDigits(price.revisionNumber),
            }}
          />
        )}
        {!isFree(price) && (
          <>
            <CardToPayWith card={card} onSwitch={switchCardMode} />
            {!isDebt && isChecked && !petCard?.isGift && (
              <ChoiceField
                control="paymentType"
                label="Ödeme Tipi"
                value={isPayable(price) ? price.option.value : ''}
                choices={offeredOptions(price)}
                onChoose={(option) => setPrice((now) => withOption(now, option))}
                disabled={productCode === products.phone.extCode}
              />
            )}
            {isChecked && !isPayable(price) && (
              <Text role="alert" style={styles.refusal}>
                Bu kartla taksitli ödeme yapılamamaktadır. Lütfen başka bir kart kullanınız.
              </Text>
            )}
            <Text color="blueGrey" style={styles.note}>
              *Sadece kredi kartı ile ödeme yapılabilmektedir.
            </Text>
            {card.isTyped && card.mayBeStored && (
              <CardStorageConsent value={card.saved} onChange={card.setSaved} />
            )}
            <Contracts
              accepted={accepted}
              onChange={setAccepted}
              informationForm={bill.informationForm}
            />
            {card.encryptionPage}
          </>
        )}
      </FormScrollView>
      <FootButton
        isFixed
        {...identify('payButton')}
        innerText="Ödeme Yap"
        disabled={canPay}
        onPress={onPressSubmitButton}
      />
      <RedirectModal visible={isRedirecting} onEnd={submit} />
      <CvcModal
        visible={isCvvWanted}
        cardNumber={card.known?.cardNumber}
        onPress={payWithCvv}
        closeModal={() => setIsCvvWanted(false)}
      />
      <PaymentWindows bill={bill} />
    </SafeAreaView>
  );
}

/** What is done once, when the customer comes to pay. */
function useOpening(bill: Bill) {
  const { clearPiggyBank } = usePayment();
  const { area } = bill;
  // Who pays a debt comes back to it, too, from what he has to do elsewhere in between.
  useEffect(() => {
    // Whoever finds the area already listed returns without a cleanup, so only the screen that
    // added it removes it. Otherwise a second screen in the same area would end the purchase of
    // the first.
    if (purchases.has(area)) return;
    purchases.add(area);
    return () => {
      purchases.delete(area);
    };
  }, [area]);
  useEffect(() => {
    // Drops the points transaction of an abandoned payment, which would otherwise be spent in this
    // one.
    clearPiggyBank();
    logPurchaseStep(bill.area, 'Ödeme Bilgileri');
    if (bill.summary.type === 'debt') logInPurchase(bill.area, 'bill_payment_info');
    updateCallOperatorProposalStatus({
      smsId: bill.smsId,
      status: 'REDIRECTED_TO_PAYMENT_PAGE',
    });
  }, [bill, clearPiggyBank]);
}

/**
 * Points need a price that can be worked out again: a repriced bill, an earthquake insurance or a
 * flight. One product is excepted even then.
 */
const takesPoints = (bill: Bill) =>
  (isRepriced(bill) || bill.pricing.by === 'dask' || bill.pricing.by === 'flight') &&
  bill.productCode !== products.tarvoCasco.extCode;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#fff' },
  content: { paddingTop: 12, paddingHorizontal: 24, paddingBottom: 24 },
  refusal: { marginTop: 5, marginLeft: 10, color: '#e02f2f' },
  note: { marginTop: 24 },
});
