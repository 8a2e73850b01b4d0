import type { StackScreenProps } from '@react-navigation/stack';
import { StyleSheet, View } from 'react-native';
import { CheckBoxWithExplanation } from '../../Components/CheckBoxWithExplanation';
import { Picture } from '../../Components/Picture';
import { Text } from '../../Components/Text';
import { useProductIdentifier } from '../../Components/useIdentifier';
import { useOneAtATime } from '../../Components/useOneAtATime';
import { LoadingController } from '../../controllers/overlayControllers';
import type { CascoRoutes } from '../../navigation/routes/casco';
import { handOver } from '../../Purchase/handOver';
import { PackagePrice } from '../../Purchase/PackagePrice';
import { PurchaseStep } from '../../Purchase/PurchaseStep';
import { cascoKinds } from '../../products';
import { createCascoProposal } from '../../services/casco';
import { unchanged } from '../../services/client/lateAnswers';
import { type IAddedCovers, useTempCascoStore } from '../../stores';
import { CommonStyles } from '../../theme';
import { proposalRequest } from './cascoRequests';

const loading = new LoadingController();

const covers = [
  {
    name: 'glassDamage',
    title: 'Cam Hasarsızlık Koruma Teminatı',
    hint: 'Cam hasarsızlık koruma teminatı eklemek için dokununuz.',
    picture: 'CarAccident',
  },
  {
    name: 'financialResponsibility',
    title: 'Artan Mali Sorumluluk Teminatı',
    hint: 'Artan Mali sorumluluk teminatını sınırsız yapmak için dokununuz.',
    picture: 'Analytics',
  },
] as const;

/** Two covers that the chosen package can be extended by. Each change brings a new price. */
export function CollateralUpdate({
  navigation,
  route,
}: StackScreenProps<CascoRoutes, 'CollateralUpdate'>) {
  const [vehicle] = route.params.policyDetail;
  const identify = useProductIdentifier();
  const run = useOneAtATime();
  const { proposals, selectedProposalIndex } = useTempCascoStore();
  const proposal = proposals[selectedProposalIndex];
  const added = proposal?.addedCovers ?? noCovers;

  /** A cover counts as added once there is a price with it. */
  const quote = async (addedCovers: IAddedCovers) => {
    const isSameChoice = unchanged(() => useTempCascoStore.getState().proposals);
    try {
      const answer = await loading.during(() =>
        createCascoProposal({
          _CreateProposalsRequest: proposalRequest(vehicle, {
            packageType: 2,
            glassDamageCoverAdded: addedCovers.glassDamage,
            increasedFinancalResponsibilityCoverAdded: addedCovers.financialResponsibility,
          }),
          agencyCode: useTempCascoStore.getState().selectedAgencyNumber,
        }),
      );
      if (!isSameChoice()) return;
      const quoted = { ...answer, addedCovers };
      useTempCascoStore
        .getState()
        .setProposals(proposals.map((one) => (one === proposal ? quoted : one)));
    } catch {
      // The customer has been told. The last price holds, with the covers that are in it.
    }
  };

  const pay = () => {
    if (!proposal) return;
    const { selectedAgencyNumber } = useTempCascoStore.getState();
    navigation.navigate('Payment', {
      ...handOver('Kasko Sigortası', proposal, selectedAgencyNumber),
      policyTypeCode: cascoKinds.standard,
    });
  };

  return (
    <PurchaseStep onContinue={pay}>
      <PackagePrice title="Birleşik Kasko" price={proposal?.grossPremiumTl} />
      <Text typography="h2" color="navyBlue" role="heading">
        Ek Teminatlar
      </Text>
      <Text color="blueGrey" style={styles.introduction}>
        Poliçenize ekleyeceğiniz ek teminatlarla beklenmedik diğer aksiliklere karşı önlem
        alabilirsiniz.
      </Text>
      {covers.map(({ name, title, hint, picture }) => (
        <View key={name} style={[CommonStyles.shadow, styles.cover]}>
          <View style={styles.choice}>
            <CheckBoxWithExplanation
              {...identify(name)}
              value={added[name]}
              handleValue={() => run(() => quote({ ...added, [name]: !added[name] }))}
              explanation={
                <>
                  <Text typography="h3" color="darkGreyBlue">
                    {title}
                  </Text>
                  <Text color="blueGrey">{hint}</Text>
                </>
              }
            />
          </View>
          <Picture group={picture} name="illustration" style={styles.picture} />
        </View>
      ))}
    </PurchaseStep>
  );
}

const noCovers: IAddedCovers = { glassDamage: false, financialResponsibility: false };

const styles = StyleSheet.create({
  introduction: { marginTop: 4 },
  cover: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginTop: 16,
    padding: 16,
    paddingTop: 1,
    backgroundColor: 'white',
    borderRadius: 12,
  },
  choice: { flex: 1 },
  picture: { width: 72, height: 56 },
});
