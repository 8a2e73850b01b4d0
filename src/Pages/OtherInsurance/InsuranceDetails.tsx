import type { StackScreenProps } from '@react-navigation/stack';
import { Picture } from '../../Components/Picture';
import { Text } from '../../Components/Text';
import { useForm } from '../../Components/useForm';
import { LoadingController } from '../../controllers/overlayControllers';
import type { OtherInsuranceRoutes } from '../../navigation/routes/accident';
import { FirstStep } from '../../Purchase/FirstStep';
import { UserFieldSchema, userFields } from '../../Purchase/userFields';
import { products } from '../../products';
import { calculatePremium } from '../../services/cyberRisk';
import { createProposal } from '../../services/personalAccident';
import { useInsurance } from '../../stores';
import { mapProposalObject, NELVI } from './offer';

const loading = new LoadingController();

/** Without an item the customer begins anew, with the product that he has chosen before. */
export const chosenItem = (params: OtherInsuranceRoutes['InsuranceDetails']) =>
  params?.item ?? useInsurance.getState().product;

/** Who buys an accident or cyber insurance. Nothing else is asked. */
export function InsuranceDetails({
  navigation,
  route,
}: StackScreenProps<OtherInsuranceRoutes, 'InsuranceDetails'>) {
  const form = useForm(UserFieldSchema, userFields);
  const item = chosenItem(route.params);

  const offerCyber = async () => {
    const res = await calculatePremium({ identifierValue: Number(form.now().tckn) });
    if (navigation.isFocused()) navigation.navigate('CyberOffer', { res });
  };

  const offerPackages = async () => {
    const { tckn, contactNumber: extContactNumber } = form.now();
    const proposals = await createProposal({
      _createProposalReq: { extContactNumber, tckn, policyCode: item.code, packageTypeVORef: '' },
    });
    if (!navigation.isFocused()) return;
    const offer = mapProposalObject(item, proposals);
    if (item.code === NELVI) navigation.navigate('AccidentGuarantees', { offer });
    else navigation.navigate('InsuranceOffer', { item: offer });
  };

  const createProposalAndNavigate = async () => {
    // To a link all accident packages are one product. The payment tells them apart.
    useInsurance.getState().setProduct(item);
    try {
      await loading.during(item.extCode === products.cyber.extCode ? offerCyber : offerPackages);
    } catch {
      // The customer has been told why, and may try again.
    }
  };

  return (
    <FirstStep
      form={form}
      action={createProposalAndNavigate}
      banner={
        <Text typography="h2" color="navyBlue" role="heading">
          Genel Bilgiler
        </Text>
      }
      picture={<Picture group="VehicleAndHousingDamageStack" name="familySecurity" />}
    />
  );
}
