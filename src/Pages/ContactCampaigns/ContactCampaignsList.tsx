import type { StackScreenProps } from '@react-navigation/stack';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  Animated,
  ScrollView,
  type ScrollViewInstance,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { NewDynamicTabs } from '../../Components/NewDynamicTabs';
import { PageContainer } from '../../Components/PageContainer';
import { useIdentifier } from '../../Components/useIdentifier';
import { useReading } from '../../Components/useReading';
import { subscribe } from '../../controllers/eventBus';
import { AlertController, LoadingController } from '../../controllers/overlayControllers';
import type { ContactCampaignsRoutes, PageType } from '../../navigation/routes/contactCampaigns';
import { NOT_COMPLETED } from '../../services/client/backend.types';
import { getContactChannelCampaigns, type IContactCampaign } from '../../services/contactCampaigns';
import { getContactDataApprovalStatus } from '../../services/profile';
import { useContact } from '../../stores';
import { CampaignCards } from './CampaignCards';

const nothingRead = { active: [], ended: [], hasConsent: false };

const ACTIVE = 0;
const ENDED = 1;

const tabs = [
  { key: ACTIVE, title: 'Aktif Kampanyalar' },
  { key: ENDED, title: 'Biten Kampanyalar' },
];

/** The campaigns that the customer can join or, opened from his profile, those he has joined. */
export function ContactCampaignsList({
  navigation,
  route,
}: StackScreenProps<ContactCampaignsRoutes, 'ContactCampaignsList'>) {
  const pageType = route.params?.pageType;
  const campaigns = useContactCampaigns(pageType);
  const { active, ended, hasConsent } = campaigns.answer ?? nothingRead;
  const [selectedTab, setSelectedTab] = useState(ACTIVE);
  const identify = useIdentifier();
  const pager = useRef<ScrollViewInstance>(null);
  const [scrollX] = useState(() => new Animated.Value(0));
  const window = useWindowDimensions();
  const pageWidth = window.width - 48;

  const showDetails = (campaign: IContactCampaign) =>
    navigation.navigate('ContactCampaignDetails', {
      campaign,
      personalApproval: pageType === 'sideMenu' || hasConsent,
      photoSourceUrl: 'contactCampaign1',
      pageType,
    });

  return (
    <PageContainer noHorizontalPadding edges={['bottom']}>
      <View style={styles.tabs}>
        <NewDynamicTabs
          {...identify('tabs')}
          data={tabs}
          scrollX={scrollX}
          tabsWidth={window.width - 30}
          onItemPress={(tab) => {
            setSelectedTab(tab);
            pager.current?.scrollTo({ x: tab * pageWidth });
          }}
        />
      </View>
      <ScrollView
        ref={pager}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { x: scrollX } } }], {
          useNativeDriver: false,
        })}
        style={[styles.pager, { width: pageWidth }]}
      >
        {[active, ended].map((list, page) => (
          <CampaignCards
            key={tabs[page]?.key}
            reading={campaigns}
            campaigns={list}
            hasEnded={selectedTab === ENDED}
            onPress={showDetails}
            width={pageWidth}
          />
        ))}
      </ScrollView>
    </PageContainer>
  );
}

const loading = new LoadingController();

/** Reads the lists when the screen opens, and once more when the customer has given his consent. */
function useContactCampaigns(pageType?: PageType) {
  const { externalContactNumber } = useContact();
  const reading = useReading(async () => {
    try {
      return await loading.during(() => readCampaigns(externalContactNumber, pageType));
    } catch (failure) {
      new AlertController().alert('Uyarı', NOT_COMPLETED);
      throw failure;
    }
  }, externalContactNumber);

  const readAgain = useEffectEvent(reading.again);
  useEffect(() => subscribe('campaign-consent', () => readAgain()), []);
  return reading;
}

async function readCampaigns(contactNo: string, pageType?: PageType) {
  const lists = await getContactChannelCampaigns({ contactNo });
  const { campaignApproval } = await getContactDataApprovalStatus(contactNo);
  const [active, ended] =
    pageType === 'sideMenu'
      ? [lists.nonAppliedCampaignsActive, lists.nonAppliedCampaignsPast]
      : [lists.appliedCampaignsActive, lists.appliedCampaignsPast];
  return { active: active ?? [], ended: ended ?? [], hasConsent: campaignApproval === true };
}

const styles = StyleSheet.create({
  tabs: { height: 64 },
  pager: { alignSelf: 'center' },
});
