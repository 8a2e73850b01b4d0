/*
 * Draws a tab for each kind of insurance and in it the open proposals of one person. A single
 * reading fetches the whole map by tckn, and each tab takes its own group from the answer. A
 * pressed card goes through open, which logs the press and passes the proposal to openProposal
 * together with that person's credentials.
 */
import { FlatList, StyleSheet } from 'react-native';
import { DynamicTabsWithFlatlist } from '../../Components/DynamicTabs';
import { Gradients } from '../../Components/Gradients';
import { PageContainer } from '../../Components/PageContainer';
import { Picture } from '../../Components/Picture';
import { ReadingNotice } from '../../Components/ReadingNotice';
import { useProductIdentifier } from '../../Components/useIdentifier';
import { useReading } from '../../Components/useReading';
import { pause } from '../../platform/pause';
import { getActiveProposals, type IProposalMap } from '../../services/proposal';
import { type IProposal, useAuth, useBuyer, useContact, useUtilStore } from '../../stores';
import { useArea } from '../../stores/areas';
import { tulvarBankColor } from '../../theme';
import { logProposal } from './logProposal';
import { openProposal } from './openProposal';
import { isOpen, ProposalCard } from './ProposalCard';

const tabs = [
  { key: 0, policyType: 'VEHICLE', title: 'Araç' },
  { key: 1, policyType: 'RESIDENCE', title: 'Konut' },
  { key: 2, policyType: 'HEALTH', title: 'Sağlık' },
  { key: 3, policyType: 'OTHER', title: 'Diğer' },
];

/** The page slides in first. */
const UNTIL_LOADING = 300;

/** The customer's open proposals, or those of a visitor whose purchase has led here. */
export function UserOffers() {
  const area = useArea();
  const identify = useProductIdentifier();
  const { isUserLoggedIn } = useAuth();
  const customer = useContact();
  const visitor = useBuyer();
  // Both numbers come from the same person, so the proposals that are read belong to the
  // credentials that the purchase gets.
  const { tckn, externalContactNumber } = isUserLoggedIn ? customer : visitor;
  const { fromTulvarBank } = useUtilStore();
  // tckn is passed on its own as well, so that another person starts another reading and the old
  // answer is dropped.
  const reading = useReading(() => readProposals(tckn), tckn);

  const open = (proposal: IProposal) => {
    const { extCode } = proposal.policyType;
    logProposal('view_offer_details_click', proposal, { product_code: extCode });
    openProposal(area, proposal, {
      type: 'fromApp',
      userCredentials: { tckn, externalContactNumber },
    });
  };

  return (
    <PageContainer noHorizontalPadding edges={['bottom']}>
      <DynamicTabsWithFlatlist
        {...identify('tabs')}
        data={tabs}
        color={fromTulvarBank ? tulvarBankColor : undefined}
        renderInnerPage={({ policyType }) => {
          // While nothing has been read, or the group is absent, this is an empty list, and so is
          // a group of closed proposals. ReadingNotice gets the whole reading to tell these cases
          // apart.
          const proposals = (reading.answer?.[policyType] ?? []).filter(isOpen);
          if (proposals.length === 0) {
            return (
              <ReadingNotice
                of={reading}
                nothing="Teklifiniz Bulunmamaktadır"
                picture={<Picture group="proposals" name="proposal" />}
              />
            );
          }
          return (
            <FlatList
              data={proposals}
              keyExtractor={({ proposalNumber }) => String(proposalNumber)}
              showsVerticalScrollIndicator={false}
              contentContainerStyle={styles.list}
              renderItem={({ item, index }) => (
                <ProposalCard
                  {...identify(policyType)}
                  item={item}
                  index={index}
                  handleNavigation={open}
                />
              )}
            />
          );
        }}
      />
      <Gradients bottom height={40} />
    </PageContainer>
  );
}

async function readProposals(tckn: string): Promise<IProposalMap> {
  await pause(UNTIL_LOADING);
  // Without a tckn no request is sent, and the empty map leaves each tab without proposals.
  return tckn ? getActiveProposals({ nationalId: tckn }) : {};
}

const styles = StyleSheet.create({ list: { paddingTop: 30, paddingBottom: 40 } });
