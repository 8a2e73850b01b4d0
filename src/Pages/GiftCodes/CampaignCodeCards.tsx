import { ScrollView, StyleSheet, View } from 'react-native';
import { PageContainer } from '../../Components/PageContainer';
import { Text } from '../../Components/Text';
import { useContact } from '../../stores';
import { CloseButton } from './CloseButton';
import { ScratchCardComponent } from './ScratchCardComponent';

/** The customer's gift vouchers, also those that have run out. */
export default function CampaignCodeCards() {
  const { campaignList = [] } = useContact();
  return (
    <PageContainer noHorizontalPadding>
      <CloseButton color="#000" />
      <ScrollView showsVerticalScrollIndicator={false}>
        <Text typography="h1" color="darkGreyBlue" center role="heading">
          HEDİYE ÇEKLERİ
        </Text>
        {campaignList.map((campaign, position) => (
          <View key={campaign.campaignCode} style={styles.card}>
            <ScratchCardComponent
              campaign={campaign}
              detailed={false}
              used={false}
              position={position}
            />
          </View>
        ))}
      </ScrollView>
    </PageContainer>
  );
}

const styles = StyleSheet.create({ card: { marginVertical: 24 } });
