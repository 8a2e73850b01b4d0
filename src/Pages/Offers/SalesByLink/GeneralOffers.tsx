import type { StackScreenProps } from '@react-navigation/stack';
import { FlatList, StyleSheet } from 'react-native';
import { PageContainer } from '../../../Components/PageContainer';
import { Picture } from '../../../Components/Picture';
import { ReadingNotice } from '../../../Components/ReadingNotice';
import { useReading } from '../../../Components/useReading';
import type { OffersRoutes } from '../../../navigation/routes/offers';
import { pause } from '../../../platform/pause';
import { getActiveProposals, type IProposalMap } from '../../../services/proposal';
import { type IProposal, useContact } from '../../../stores';
import { openProposal } from '../openProposal';
import { ProposalCard } from '../ProposalCard';

/** The page slides in first. */
const UNTIL_LOADING = 400;

/** The proposals that an SMS has named. */
export function GeneralOffers({ route }: StackScreenProps<OffersRoutes, 'GeneralOffers'>) {
  const { nationalId, proposals } = route.params;
  const reading = useReading(
    () => getProposalsWithNumbers(nationalId, proposals),
    [nationalId, ...proposals].join(),
  );

  const open = (proposal: IProposal) => {
    const { externalContactNumber } = useContact.getState();
    const userCredentials = { tckn: nationalId, externalContactNumber };
    openProposal(proposal, { type: 'fromApp', userCredentials });
  };

  return (
    <PageContainer noHorizontalPadding edges={['bottom']}>
      {reading.state === 'ready' ? (
        <FlatList
          data={reading.answer}
          keyExtractor={({ proposalNumber }) => String(proposalNumber)}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.list}
          renderItem={({ item }) => <ProposalCard item={item} handleNavigation={open} />}
        />
      ) : (
        <ReadingNotice
          of={reading}
          nothing="Teklifiniz Bulunmamaktadır"
          picture={<Picture group="proposals" name="proposal" />}
        />
      )}
    </PageContainer>
  );
}

/** Those that can be found, in the order of the numbers. Fails when the insurer has answered nothing at all. */
async function getProposalsWithNumbers(nationalId: string, numbers: string[]) {
  await pause(UNTIL_LOADING);
  const answers = await Promise.all(
    numbers.map((proposalNumber) =>
      getActiveProposals({ nationalId, proposalNumber }).catch(() => undefined),
    ),
  );
  const heard = answers.filter((answer) => answer !== undefined);
  if (heard.length === 0 && numbers.length > 0) return Promise.reject();
  return heard.flatMap(({ proposalMap }) => vehicleOrHomeIn(proposalMap) ?? []);
}

/** Only these are offered by SMS. */
const vehicleOrHomeIn = ({ VEHICLE = [], RESIDENCE = [] }: IProposalMap['proposalMap'] = {}) =>
  VEHICLE[0] ?? RESIDENCE[0];

const styles = StyleSheet.create({ list: { paddingTop: 12, paddingBottom: 40 } });
