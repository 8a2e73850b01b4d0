/*
 * Lists the proposals whose numbers came in the route, one request for each number.
 * getProposalsWithNumbers gathers the answers and drops what is not open, and useReading holds the
 * outcome for the page. The page then shows the list, the list with a retry below it, or a notice
 * alone. Choosing a card goes through openProposal with the person from the route.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { FlatList, StyleSheet } from 'react-native';
import { PageContainer } from '../../../Components/PageContainer';
import { Picture } from '../../../Components/Picture';
import { ReadingNotice } from '../../../Components/ReadingNotice';
import { useReading } from '../../../Components/useReading';
import type { OffersRoutes } from '../../../navigation/routes/offers';
import { pause } from '../../../platform/pause';
import { getActiveProposals, type IProposalMap } from '../../../services/proposal';
import { buyer, type IProposal } from '../../../stores';
import { useArea } from '../../../stores/areas';
import { openProposal } from '../openProposal';
import { isOpen, ProposalCard } from '../ProposalCard';

/** The page slides in first. */
const UNTIL_LOADING = 400;

/** The proposals that an SMS has named. */
export function GeneralOffers({ route }: StackScreenProps<OffersRoutes, 'GeneralOffers'>) {
  const area = useArea();
  const { nationalId, proposals } = route.params;
  const reading = useReading(
    () => getProposalsWithNumbers(nationalId, proposals),
    [nationalId, ...proposals].join(),
  );

  // Until there is an answer, found is empty and the notice takes the place of the list.
  const { found = [], isWhole } = reading.answer ?? {};

  const open = (proposal: IProposal) => {
    // The contact number is not in the route but is read from the area's buyer, who must therefore
    // be stored before this page is used.
    const { externalContactNumber } = buyer(area);
    const userCredentials = { tckn: nationalId, externalContactNumber };
    openProposal(area, proposal, { type: 'fromApp', userCredentials });
  };

  return (
    <PageContainer noHorizontalPadding edges={['bottom']}>
      {found.length > 0 ? (
        <FlatList
          data={found}
          keyExtractor={({ proposalNumber }) => String(proposalNumber)}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.list}
          renderItem={({ item }) => <ProposalCard item={item} handleNavigation={open} />}
          ListFooterComponent={
            isWhole ? undefined : (
              <ReadingNotice of={{ state: 'failed', again: reading.again }} nothing="" isLow />
            )
          }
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

/**
 * The proposals with these numbers, in their order, and whether the insurer has answered for all of them.
 */
async function getProposalsWithNumbers(nationalId: string, numbers: string[]) {
  await pause(UNTIL_LOADING);
  // Each request catches its own failure and leaves undefined in its place, so one bad number does
  // not lose the others. Promise.all keeps the order of the numbers.
  const answers = await Promise.all(
    numbers.map((proposalNumber) =>
      getActiveProposals({ nationalId, proposalNumber }).catch(() => undefined),
    ),
  );
  const isWhole = !answers.includes(undefined);
  // At most one proposal per number survives, the first vehicle or else the first residence. The
  // filter runs after that choice, so a closed vehicle is not replaced by an open residence.
  const found = answers.flatMap((answer) => vehicleOrHomeIn(answer) ?? []).filter(isOpen);
  // Nobody can say then that there is none.
  return found.length > 0 || isWhole ? { found, isWhole } : Promise.reject();
}

/** Only these are offered by SMS. */
const vehicleOrHomeIn = ({ VEHICLE = [], RESIDENCE = [] }: IProposalMap = {}) =>
  VEHICLE[0] ?? RESIDENCE[0];

const styles = StyleSheet.create({ list: { paddingTop: 12, paddingBottom: 40 } });
