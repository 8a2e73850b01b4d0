/*
 * Collects date, number and amount of the receipt together with the customer's consent, stores the
 * first three for the current area and leads on to 'BankAccountInfo'. All values live in one form,
 * whose rules decide whether the page can continue.
 */
import { CheckBoxWithExplanation } from '../../../../Components/CheckBoxWithExplanation';
import { Picture } from '../../../../Components/Picture';
import { Prompt } from '../../../../Components/Prompt';
import { StepPage } from '../../../../Components/StepPage';
import { TextInputHoveringLabel } from '../../../../Components/TextInputHoveringLabel';
import { MISSING, useForm } from '../../../../Components/useForm';
import { useVehicleAndHousingStore } from '../../../../stores';
import { useArea } from '../../../../stores/areas';
import { readAmount } from './amount';
import { useWay } from './useDamage';

/** What stands on the receipt of a repair. */
export function ReceiptInfo() {
  const area = useArea();
  const leadTo = useWay();
  const form = useForm(
    {
      receiptDate: ({ receiptDate }) => !receiptDate && MISSING,
      // Digits only, and at least one: '4711' passes, while '47-11' and an empty field do not.
      // `goOn` relies on this, as `Number` would turn '47-11' into NaN.
      receiptNo: ({ receiptNo }) => !/^\d+$/.test(receiptNo) && MISSING,
      // Compared with undefined and not just tested for truth, so that an amount read as 0 is not
      // taken for an unreadable one.
      receiptCost: ({ receiptCost }) => readAmount(receiptCost) === undefined && MISSING,
      // Consent is a condition like the other fields: without the tick the form is not valid.
      checked: ({ checked }) => !checked && MISSING,
    },
    () => ({ receiptDate: '', receiptNo: '', receiptCost: '', checked: false }),
  );
  const { checked } = form.values;

  const goOn = () => {
    // The form holds text as typed. Number and amount are converted only here, so the inputs keep
    // showing what the customer wrote.
    const { receiptDate, receiptNo, receiptCost } = form.values;
    useVehicleAndHousingStore.setIn(area, {
      receiptDate,
      receiptNo: Number(receiptNo),
      receiptAmount: readAmount(receiptCost),
    });
    leadTo('BankAccountInfo');
  };

  return (
    <StepPage
      canContinue={form.isValid}
      onContinue={goOn}
      picture={<Picture group="VehicleAndHousingDamageStack" name="receipt" />}
    >
      <Prompt>Lütfen fatura bilgilerinizi giriniz.</Prompt>
      <TextInputHoveringLabel
        inputType="dateTimePicker"
        label="Fatura Tarihi"
        {...form.field('receiptDate')}
      />
      <TextInputHoveringLabel
        label="Fatura Numarası"
        {...form.field('receiptNo')}
        keyboardType="number-pad"
      />
      <TextInputHoveringLabel
        label="Fatura Tutarı (₺)"
        {...form.field('receiptCost')}
        keyboardType="decimal-pad"
      />
      <CheckBoxWithExplanation
        isRequired
        value={checked}
        handleValue={() => form.set({ checked: !checked })}
        explanation="Fatura üzerinde bulunan kişisel bilgilerimin doğrulanması için 3. parti uygulamalar ile paylaşılmasına ve işlenmesine izin veriyorum."
      />
    </StepPage>
  );
}
