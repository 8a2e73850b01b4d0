/*
 * Holds the questions that need no more than a list of options. `QuestionPage` hands the position
 * of the chosen option to `onContinue`, which leads to the next page through `useWay`. Some
 * questions have a fixed successor, while those about belongings, neighbours and the building ask
 * `questionOrder`. The answers to the first two travel along as route parameters, since water
 * damage is judged by all three together.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import type { DamageQuestionRoutes } from '../../../../navigation/routes/damageReport';
import { QuestionPage } from './QuestionPage';
import { afterBuilding, afterNeighbours, afterStuff } from './questionOrder';
import { useDamage, useWay } from './useDamage';

/**
 * "Evet" must stay first: `questionOrder` takes position 0 for yes.
 */
const YES_OR_NO = ['Evet', 'Hayır'];
/**
 * Adds the third option at the end, so yes and no keep the positions 0 and 1.
 */
const YES_NO_OR_UNKNOWN = [...YES_OR_NO, 'Bilgim yok'];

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

/**
 * Inner panes, at position 0, lead to further questions about the cause; outer ones go straight to
 * AddFile.
 */
export function WhichWindows() {
  const leadTo = useWay();
  return (
    <QuestionPage
      question="Hangi cephe camları zarar gördü?"
      options={['İç Cephe Camları', 'Dış Cephe Camları']}
      onContinue={(side) => (side === 0 ? leadTo('FallingOrHitting') : leadTo('AddFile'))}
    />
  );
}

/**
 * The first of three questions in a fixed row, followed by IsHitDamage and StormOrWind. Their
 * answers are not passed on and do not change the way.
 */
export function FallingOrHitting() {
  const leadTo = useWay();
  return (
    <QuestionPage
      question="Çarpma veya düşme sonucu mu oldu?"
      options={YES_OR_NO}
      onContinue={() => leadTo('IsHitDamage')}
    />
  );
}

export function IsHitDamage() {
  const leadTo = useWay();
  return (
    <QuestionPage
      question="Araç veya taşıt çarpması nedeniyle mi oldu?"
      options={YES_OR_NO}
      onContinue={() => leadTo('StormOrWind')}
    />
  );
}

export function StormOrWind() {
  const leadTo = useWay();
  return (
    <QuestionPage
      question="Fırtına veya rüzgardan mı kırıldı?"
      options={YES_OR_NO}
      onContinue={() => leadTo('IsRepairComplete')}
    />
  );
}

export function IsStuffDamaged() {
  const leadTo = useWay();
  const damage = useDamage();
  return (
    <QuestionPage
      question="Evinizdeki eşyalarda hasar oluştu mu?"
      options={YES_OR_NO}
      onContinue={(selected) => leadTo(afterStuff(damage), { selected })}
    />
  );
}

/**
 * The earlier answer arrives as `selected` and leaves as `selected1`, next to this page's own as
 * `selected2`. Coming from IsBuildingDamaged, as after a storm, there are no parameters, and
 * `selected1` stays undefined.
 */
export function IsNeighbourDamaged({
  route: { params },
}: StackScreenProps<DamageQuestionRoutes, 'IsNeighbourDamaged'>) {
  const leadTo = useWay();
  const damage = useDamage();
  return (
    <QuestionPage
      question="Komşularda bir hasar oluştu mu?"
      options={YES_NO_OR_UNKNOWN}
      onContinue={(selected2) =>
        leadTo(afterNeighbours(damage), { selected1: params?.selected, selected2 })
      }
    />
  );
}

/**
 * The parameters count for water alone: 1 for belongings, 2 for neighbours and 1 here lead to
 * IsInstallationDamaged, whereas a single 0 leads to IsRepairComplete. The default keeps
 * `afterBuilding` from destructuring undefined.
 */
export function IsBuildingDamaged({
  route: { params = {} },
}: StackScreenProps<DamageQuestionRoutes, 'IsBuildingDamaged'>) {
  const leadTo = useWay();
  const damage = useDamage();
  return (
    <QuestionPage
      question="Binada herhangi bir hasar oluştu mu?"
      options={YES_NO_OR_UNKNOWN}
      onContinue={(building) => leadTo(afterBuilding(damage, params, building))}
    />
  );
}

export function IsInstallationDamaged() {
  const leadTo = useWay();
  return (
    <QuestionPage
      question="Tesisatta hasar var mı?"
      options={YES_OR_NO}
      onContinue={() => leadTo('AddFile')}
    />
  );
}
