/*
 * Lists sample damage files and service requests for the kind of policy at hand, with a button for
 * a new demand fixed below. Two small builders fill in the repeated fields, and `samples` groups
 * their results by damage type. The screen picks one group when it mounts and spreads each entry
 * into a `DemandCard`, which gets the kind of card along with its data.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { DemandCard, type IDamageFile, type IRequestedService } from '../../Components/DemandCard';
import { FadingScrollView } from '../../Components/FadingScrollView';
import { FootButton } from '../../Components/FootButton';
import { PageContainer } from '../../Components/PageContainer';
import type { DamageReportRoutes } from '../../navigation/routes/damageReport';
import { useGeneralDamageStore } from '../../stores';

/**
 * `type` and `demand` belong together: checking `type` tells TypeScript which fields the demand
 * has. Spreading an entry into `DemandCard` keeps the pair intact.
 */
type SampleDemand =
  { type: 'DamageCard'; demand: IDamageFile } | { type: 'ServiceCard'; demand: IRequestedService };

const damageFile = (title: string, time: string): SampleDemand => ({
  type: 'DamageCard',
  demand: {
    title,
    progress: 'İncelemede',
    fileNumber: 3465756,
    date: '05/05/2021',
    time,
    closingType: 'Tazminat Ödenerek Kapatıldı.',
  },
});

/**
 * `progress` falls back to 'İletildi' when left out; among the samples only 'Çilingir Servisi'
 * passes its own, 'İncelemede'.
 */
const serviceRequest = (title: string, openDate: string, progress = 'İletildi'): SampleDemand => ({
  type: 'ServiceCard',
  demand: {
    title,
    progress,
    openDate,
    info: 'Lorem ipsum dolor sit amet, consectetur adipiscing elit, sed do eiusmod tempor incididunt ut labore et dolo',
  },
});

/**
 * The keys are values of `damageType`. The list uses each title as its key, so titles must be
 * unique within a group, though two groups may share one. For a type without a group the lookup
 * gives undefined, and `FlatList` then shows no items.
 */
const samples: Record<string, SampleDemand[]> = {
  vehicle: [
    damageFile('Kaza Yaptım', '14:00'),
    serviceRequest('Çekici Servisi', '05/05/2021'),
    serviceRequest('Çalınma - Hırsızlık', '02/03/2021'),
  ],
  housing: [
    damageFile('Cam Kırılması', '13:00'),
    serviceRequest('Elektronik Cihaz Arızası', '05/05/2021'),
    serviceRequest('Çilingir Servisi', '02/03/2021', 'İncelemede'),
    serviceRequest('Kombi - Klima Bakımı', '02/03/2021'),
  ],
};

/** Damages and service requests, so far samples only, and the way to a new one. */
export function OpenDemands({ navigation }: StackScreenProps<DamageReportRoutes, 'OpenDemands'>) {
  // Only the value from the first render is kept. If `damageType` changes in the store while this
  // screen stays mounted, the list does not switch to the other group; a fresh mount picks up the
  // new type.
  const [damageType] = useState(useGeneralDamageStore().damageType);
  return (
    <PageContainer noHorizontalPadding edges={['bottom']}>
      <FlatList
        renderScrollComponent={(props) => <FadingScrollView {...props} />}
        data={samples[damageType]}
        keyExtractor={({ demand }) => demand.title}
        renderItem={({ item }) => <DemandCard {...item} />}
        ItemSeparatorComponent={Gap}
        contentContainerStyle={styles.cards}
      />
      <FootButton
        isFixed
        innerText="Yeni Talep / İhbar Oluşturmak İstiyorum"
        disabled
        width={320}
        onPress={() => navigation.navigate('NewDemand')}
      />
    </PageContainer>
  );
}

/**
 * Defined outside the component so that it stays the same component type between renders; an
 * inline one would make React remount every gap.
 */
const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  cards: { padding: 24 },
  gap: { height: 16 },
});
