/*
 * Collects the buyer's fields, asks for a price or for proposals, and opens the screen that fits
 * the answer. The pressed button stores the product first; its extCode then picks between one
 * cyber premium and a list of accident proposals. Both requests run through heard, and a falsy
 * result leaves the customer on the form. Accident proposals pass through mapProposalObject before
 * they travel on as route params.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { Picture } from '../../Components/Picture';
import { Text } from '../../Components/Text';
import { useForm } from '../../Components/useForm';
import { heard } from '../../navigation/heard';
import type { OtherInsuranceRoutes } from '../../navigation/routes/accident';
import { FirstStep } from '../../Purchase/FirstStep';
import { UserFieldSchema, userFields } from '../../Purchase/userFields';
import { products } from '../../products';
import { calculatePremium } from '../../services/cyberRisk';
import { createProposal } from '../../services/personalAccident';
import { useInsurance } from '../../stores';
import { mapProposalObject, NELVI } from './offer';

/** Who buys an accident or cyber insurance. Nothing else is asked. */
export function InsuranceDetails({
  navigation,
  route,
}: StackScreenProps<OtherInsuranceRoutes, 'InsuranceDetails'>) {
  const form = useForm(UserFieldSchema, userFields);
  const { product, setProduct } = useInsurance();
  // Without an item the customer begins anew, with the product that he has chosen before.
  const item = route.params?.item ?? product;

  // The form holds tckn as text, while this request wants a number: '11111111110' is sent as
  // 11111111110.
  const offerCyber = async () => {
    const res = await heard(() => calculatePremium({ identifierValue: Number(form.now().tckn) }));
    if (res) navigation.navigate('CyberOffer', { res });
  };

  const offerPackages = async () => {
    const { tckn, contactNumber: extContactNumber } = form.now();
    const proposals = await heard(() =>
      createProposal({
        _createProposalReq: { extContactNumber, tckn, policyCode: item.code, packageTypeVORef: '' },
      }),
    );
    // Nothing came back, so the form stays open with what has been typed.
    if (!proposals) return;
    const offer = mapProposalObject(item, proposals);
    // Both screens get the same mapped offer, but AccidentGuarantees reads it from the param offer
    // and InsuranceOffer from item.
    if (item.code === NELVI) navigation.navigate('AccidentGuarantees', { offer });
    else navigation.navigate('InsuranceOffer', { item: offer });
  };

  const createProposalAndNavigate = () => {
    // To a link all accident packages are one product. The payment tells them apart.
    setProduct(item);
    // Accident products share an extCode and differ by code, so this comparison can only split off
    // cyber; the code is looked at later, in offerPackages.
    return item.extCode === products.cyber.extCode ? offerCyber() : offerPackages();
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
