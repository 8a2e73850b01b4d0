/*
 * Asks which bank or finance company has a claim on the home and hands the answer to the stores.
 * Both lists are read on opening; what is chosen stays in the local `entered` state until the
 * customer continues. `goOn` then refuses the partner bank or writes the creditor to the DASK and
 * housing stores, and leads on by the way of the insurance type. `BranchField` reads the branches
 * of the chosen bank separately.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ChoiceCard } from '../../Components/ChoiceCard';
import { ChoiceField, choicesOf } from '../../Components/ChoiceField';
import { Prompt } from '../../Components/Prompt';
import { NOT_READ, ReadingNotice } from '../../Components/ReadingNotice';
import { TextInputHoveringLabel } from '../../Components/TextInputHoveringLabel';
import { useProductIdentifier } from '../../Components/useIdentifier';
import { useReading } from '../../Components/useReading';
import { WarningModal } from '../../Components/WarningModal';
import type { HousingRoutes } from '../../navigation/routes/housing';
import { PurchaseStep } from '../../Purchase/PurchaseStep';
import { getBankBranches, getBanks, getFinances, type IChoice } from '../../services/address';
import { useHousingAndDaskStore } from '../../stores';
import { awaited, useArea } from '../../stores/areas';
import { noCreditor, setDaskCreditor, setHousingCreditor } from './creditor';
import { useWayToDaskOffer } from './useWayToOffer';

/**
 * A branch has meaning only together with its bank, so choosing a bank clears it, and choosing the
 * other kind clears everything entered so far.
 */
interface Entered {
  kind?: 'Bank' | 'Finance';
  bank?: IChoice;
  branch?: IChoice;
  finance?: IChoice;
  loanAgreementNumber: string;
}

/** Homes that are pledged to it are not insured in the app. */
const PARTNER_BANK = 'TÜRKİYE TULVAR BANKASI';

/** The bank or finance company that has a claim on the home. */
export function BankOrFinance() {
  const area = useArea();
  const identify = useProductIdentifier();
  const { navigate } = useNavigation<NavigationProp<HousingRoutes>>();
  const goOnWithDask = useWayToDaskOffer();
  const isDask = useHousingAndDaskStore().insuranceType === 'DASK';
  const lists = useReading(() => awaited(loadCreditors, area));
  const [entered, setEntered] = useState<Entered>({ loanAgreementNumber: '' });
  const [isRefused, setIsRefused] = useState(false);
  const { kind, bank, branch, finance, loanAgreementNumber } = entered;
  // A bank needs a branch and, except for DASK, a loan number; without a bank the finance company
  // decides. Bank, branch and an empty number are thus complete for DASK but not for housing. The
  // result is an object, a string or undefined, hence the `Boolean` below.
  const isComplete = bank ? branch && (isDask || loanAgreementNumber) : finance;

  // Who goes back may say that his home is not pledged.
  useEffect(() => () => setDaskCreditor(area, noCreditor), [area]);

  const begin = (chosen: Entered['kind']) => {
    // Without this comparison, pressing the card that is already chosen would wipe its entries.
    if (chosen !== kind) setEntered({ kind: chosen, loanAgreementNumber: '' });
  };

  const goOn = () => {
    // `includes` is used because the listed name can be longer, such as one ending in "A.Ş.". The
    // check comes before the stores are written, so a refused bank leaves no trace there.
    if (bank?.value.includes(PARTNER_BANK)) {
      setIsRefused(true);
      return;
    }
    // Keys are stored, not names. What was not chosen becomes an empty string and so overwrites an
    // earlier answer: finance company 9 gives an empty `bankInfo`, `financeInfo` "9" and an empty
    // loan number.
    const creditor = {
      bankInfo: bank?.key ?? '',
      bankBranchInfo: branch?.key ?? '',
      financeInfo: finance?.key ?? '',
      loanAgreementNumber,
    };
    // Going forward leaves this page mounted in the stack, so the clean-up above does not run and
    // the DASK creditor survives until the customer goes back past this page.
    setDaskCreditor(area, creditor);
    setHousingCreditor(area, creditor);
    // Returned so that the caller can wait for the DASK way, which is asynchronous.
    if (isDask) return goOnWithDask();
    navigate('CalculateBonus');
  };

  // While the lists are being read the cards are there with empty choices. After a failure the
  // notice replaces them, and `missing` tells the step why it cannot continue.
  return (
    <PurchaseStep
      control="continue"
      canContinue={Boolean(isComplete)}
      missing={lists.state === 'failed' ? NOT_READ : undefined}
      onContinue={goOn}
    >
      <Prompt>Evinizde ipotek durumu var ise lütfen aşağıdaki kurumlardan birini seçiniz.</Prompt>
      {lists.state === 'failed' ? (
        <ReadingNotice of={lists} nothing="" />
      ) : (
        <View role="radiogroup" style={styles.kinds}>
          <ChoiceCard
            {...identify('isFromBank')}
            text="Banka "
            borderWidth={kind === 'Bank' ? 6 : 1}
            onPress={() => begin('Bank')}
          >
            <ChoiceField
              control="banks"
              label="Banka"
              choices={lists.answer?.banks ?? []}
              value={bank?.value}
              onChoose={(chosen) => setEntered({ ...entered, bank: chosen, branch: undefined })}
            />
            <BranchField
              bank={bank}
              value={branch?.value}
              onChoose={(chosen) => setEntered({ ...entered, branch: chosen })}
            />
            {!isDask && (
              <TextInputHoveringLabel
                {...identify('loanAgreeNum')}
                label="Kredi Sözleşme No"
                value={loanAgreementNumber}
                onChangeText={(text) => setEntered({ ...entered, loanAgreementNumber: text })}
              />
            )}
          </ChoiceCard>
          <ChoiceCard
            {...identify('isFromFinance')}
            text="Finans Kuruluşu "
            borderWidth={kind === 'Finance' ? 6 : 1}
            onPress={() => begin('Finance')}
          >
            <ChoiceField
              control="finances"
              label="Finans Kuruluşu"
              choices={lists.answer?.financeCompanies ?? []}
              value={finance?.value}
              onChoose={(chosen) => setEntered({ ...entered, finance: chosen })}
            />
          </ChoiceCard>
        </View>
      )}
      <WarningModal
        visible={isRefused}
        setIsVisible={setIsRefused}
        asset="DaskAndHouse"
        assetName="stop"
        header="Uyarı!"
        text="Dijital Kanallarımızdan Tulvar Bankası Rehin Alacaklı durumu bulunan konutlara poliçe yapılamamaktadır."
        buttonText="Tamam"
        onPress={() => setIsRefused(false)}
      />
    </PurchaseStep>
  );
}

async function loadCreditors() {
  // Both requests run at once, and if either fails the whole reading fails, so a half-filled page
  // is not offered.
  const [banks, financeCompanies] = await Promise.all([getBanks(), getFinances()]);
  return { banks, financeCompanies };
}

interface BranchFieldProps {
  bank?: IChoice;
  value?: string;
  onChoose: (branch: IChoice) => void;
}

function BranchField({ bank, ...field }: BranchFieldProps) {
  // Without a bank there is no request and the list is empty. The reading is tied to the key, not
  // the name, because two banks can share a name: 613 and 616 may both be "Çınar Bank" and still
  // have different branches.
  const branches = useReading(async () => (bank ? getBankBranches(bank.key) : []), bank?.key);
  return <ChoiceField control="branches" label="Şube" {...choicesOf(branches)} {...field} />;
}

const styles = StyleSheet.create({ kinds: { gap: 16, marginTop: 16 } });
