/*
 * Asks what kind of record exists for the accident; whichever of the four options is chosen, the
 * next step is `IsRepairComplete`.
 */
import { QuestionPage } from './QuestionPage';
import { useWay } from './useDamage';

/** Who has put the accident on record. */
export function AccidentType() {
  const leadTo = useWay();
  return (
    <QuestionPage
      intro={null}
      question="Kazaya ilişkin tutanak tipini seçiniz."
      options={['Kaza Tespit Tutanaklı', 'Beyanlı', 'Polis Zabıtlı', 'İfade Tutanaklı']}
      onContinue={() => leadTo('IsRepairComplete')}
    />
  );
}
