/*
 * Collects the height, weight and consents that some health proposals need before they can be
 * bought. buyProposal sends the customer here when the declaration is missing; declare packs the
 * form into one and navigates to Basket, where the next press on buy finds it in the params. The
 * network and package are taken from the selected proposal in the store, not from the route.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { StyleSheet } from 'react-native';
import { CheckBoxWithExplanation } from '../../Components/CheckBoxWithExplanation';
import { FootButton } from '../../Components/FootButton';
import { healthText } from '../../Components/healthText';
import { ScrollPageContainer } from '../../Components/PageContainer';
import { MISSING, type Rules, useForm } from '../../Components/useForm';
import { useProductIdentifier } from '../../Components/useIdentifier';
import type { OffersRoutes } from '../../navigation/routes/offers';
import { BodyFields, bodyRules, unknownSize } from '../../Purchase/BodyFields';
import { MarketingAuth } from '../../Purchase/MarketingAuth';
import type { IHealthDeclaration } from '../../services/proposal';
import { type IProposal, useProposal, useUtilStore } from '../../stores';
import { tulvarBankColor } from '../../theme';

/**
 * useForm gets this function for its starting values, and DeclarationFields is derived from it, so
 * a new field is added here first.
 */
const nothingDeclared = () => ({
  ...unknownSize(),
  healthPermission: false,
  marketingAuth: false,
  marketingAuth2: false,
});

type DeclarationFields = ReturnType<typeof nothingDeclared>;

/**
 * A rule gives MISSING for an unticked box and false for a ticked one. marketingAuth2 is given no
 * rule here, unlike the two other boxes.
 */
const rules: Rules<DeclarationFields> = {
  ...bodyRules,
  healthPermission: ({ healthPermission }) => !healthPermission && MISSING,
  marketingAuth: ({ marketingAuth }) => !marketingAuth && MISSING,
};

const CONSENT_COLOR = '#FF3786';

/** What the insurer must know before it sells some health insurances. */
export function HeightAndWeight({
  route,
  navigation,
}: StackScreenProps<OffersRoutes, 'HeightAndWeight'>) {
  const identify = useProductIdentifier();
  const { fromTulvarBank } = useUtilStore();
  const { selectedProposal } = useProposal();
  const form = useForm(rules, nothingDeclared);
  const bankLook = {
    color: 'white',
    backGroundColor: form.isValid ? tulvarBankColor : 'rgb(67,67,67)',
  };

  // The credentials go back as they came, since buyProposal still needs them to find the customer.
  const declare = () =>
    navigation.navigate('Basket', {
      type: 'fromApp',
      userCredentials: route.params.userCredentials,
      additionalUpdateProposalRequestParams: declarationOf(selectedProposal, form.values),
    });

  return (
    <ScrollPageContainer style={styles.page}>
      <BodyFields form={form} />
      <CheckBoxWithExplanation
        {...identify('healthPermission')}
        isRequired
        value={form.values.healthPermission}
        handleValue={() => form.set({ healthPermission: !form.values.healthPermission })}
        color={CONSENT_COLOR}
        explanation={healthText(identify('healthText'))}
      />
      <MarketingAuth form={form} color={CONSENT_COLOR} />
      <FootButton
        {...identify('continueButton')}
        innerText="Devam"
        disabled={form.isValid}
        onPress={declare}
        {...(fromTulvarBank && bankLook)}
      />
    </ScrollPageContainer>
  );
}

/** An insurance names its network and its package in this order. */
function declarationOf(
  { familyAffinityTypeVORef, refType }: IProposal,
  { height, weight }: DeclarationFields,
): IHealthDeclaration {
  // A missing entry becomes an empty code: a refType with one entry gives its extCode as
  // networkCode and '' as packageTypeVORef. The consent ticks are not passed on, and
  // healthDeclaration is fixed at true.
  const [network, healthPackage] = refType;
  return {
    familyAffinityTypeVORef,
    healthDeclaration: true,
    height,
    weight,
    networkCode: network?.extCode ?? '',
    packageTypeVORef: healthPackage?.extCode ?? '',
  };
}

const styles = StyleSheet.create({
  page: { paddingTop: 8, paddingBottom: 0 },
});
