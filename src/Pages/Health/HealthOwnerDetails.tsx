/*
 * Takes the identity, height, weight and health declaration of the person to be insured and asks
 * for a premium with them. FirstStep receives checkProposals as the step beforehand and
 * handleNavigation as the action. Both read form.now() when they run, not the values of the last
 * rendering. An accepted owner is put into the health request of the area before the next screen
 * opens, so what follows can read it from the store.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { useEffect, useEffectEvent, useRef } from 'react';
import { CheckBoxWithExplanation } from '../../Components/CheckBoxWithExplanation';
import { MISSING, type Rules, useForm } from '../../Components/useForm';
import { useProductIdentifier } from '../../Components/useIdentifier';
import { WINDOW_CLOSING } from '../../controllers/overlayControllers';
import { checkExistingProposal } from '../../journeys/existingProposal';
import { done, stillWanted } from '../../navigation/heard';
import type { HealthRoutes } from '../../navigation/routes/health';
import { BodyFields, type BodySize, bodyRules, unknownSize } from '../../Purchase/BodyFields';
import { FirstStep } from '../../Purchase/FirstStep';
import { UserFieldSchema, type UserFields, userFields } from '../../Purchase/userFields';
import { pause } from '../../platform/pause';
import { products } from '../../products';
import { calculateHealthPremium } from '../../services/health';
import { buyer, useHealth } from '../../stores';
import { useArea } from '../../stores/areas';

interface OwnerFields extends UserFields, BodySize {
  isHealthy: boolean;
}

const ownerFields = (): OwnerFields => ({ ...userFields(), ...unknownSize(), isHealthy: false });

const rules: Rules<OwnerFields> = {
  ...UserFieldSchema,
  ...bodyRules,
  // A rule gives false where there is nothing to object to, so an unticked box yields MISSING and
  // a ticked one yields false.
  isHealthy: ({ isHealthy }) => !isHealthy && MISSING,
};

/** Who is to be insured, and whether the insurer takes him. */
export function HealthOwnerDetails({
  navigation,
}: StackScreenProps<HealthRoutes, 'HealthOwnerDetails'>) {
  const area = useArea();
  const identify = useProductIdentifier();
  const form = useForm(rules, ownerFields);
  const { tckn, isHealthy } = form.values;
  // While the number has a fault the body fields are locked, and the effect below does not record
  // it as an owner.
  const isLocked = form.fault('tckn') !== undefined;

  const lastOwner = useRef('');
  const changeOwner = useEffectEvent((tckn: string) => {
    // Only the step from one recorded number to a different one clears the answers. If A becomes
    // faulty and then A again, the ref still holds A and nothing is lost. If A becomes B, height,
    // weight and the tick start afresh.
    if (lastOwner.current && lastOwner.current !== tckn) {
      form.set({ ...unknownSize(), isHealthy: false });
    }
    lastOwner.current = tckn;
  });
  // Who only corrects a digit finds what he has said of himself again, but nobody else does.
  useEffect(() => {
    if (!isLocked) changeOwner(tckn);
  }, [tckn, isLocked]);

  const checkProposals = (goOn: () => unknown) => {
    const { tckn, name, lastName: surname } = form.now();
    const { externalContactNumber } = buyer(area);
    return checkExistingProposal(area, {
      request: { nationalId: tckn, policyTypeExtCode: String(products.health.extCode) },
      group: 'HEALTH',
      buyer: { tckn, name, surname, externalContactNumber },
      goOn,
    });
  };

  const handleNavigation = async () => {
    const { tckn, height, weight } = form.now();
    // A function and not a value: each call reads the number that is in the form by then, while
    // owner keeps the one from the press.
    const about = () => form.now().tckn;
    const isWanted = stillWanted(about);
    const owner = {
      tckn,
      height: Number(height),
      weight: Number(weight),
      extContactNumber: buyer(area).externalContactNumber,
    };
    // The window for the code may just have begun to close.
    await pause(WINDOW_CLOSING);
    // The order matters: if the answer is no longer wanted after the pause, no premium is asked
    // for. A falsy result of either part ends here, with the store and the screen untouched.
    const isAccepted =
      (await isWanted()) && (await done(() => calculateHealthPremium(owner), { about }));
    if (!isAccepted) return;
    const { healthRequest, setHealthRequest } = useHealth.in(area);
    // Of the earlier request only networkCode is carried over. Both additional covers start as not
    // added.
    setHealthRequest({
      ...owner,
      networkCode: healthRequest.networkCode,
      healthDeclared: true,
      birthCoverageAdded: false,
      ivfCoverageAdded: false,
    });
    navigation.navigate('ContractedInstitutions');
  };

  return (
    <FirstStep
      form={form}
      beforehand={checkProposals}
      action={handleNavigation}
      consentPosition={2}
    >
      <BodyFields form={form} hasUnitsInLabels isLocked={isLocked} />
      <CheckBoxWithExplanation
        {...identify('checkBoxComponent', 1)}
        isRequired
        value={isHealthy}
        handleValue={() => form.set({ isHealthy: !isHealthy })}
        explanation="Daha önce geçirmiş olduğum herhangi bir operasyon bulunmamakla birlikte mevcutta devam eden herhangi bir sağlık sorunu yaşamamaktayım. Sağlıklı olduğumu beyan ediyorum."
      />
    </FirstStep>
  );
}
