/*
 * Offers a grid of repairs for single car parts. The cards differ only in their title; the text,
 * the border in the vehicle colour and the next screen, `AddFile`, are shared by all of them.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { ScrollPageContainer } from '../../../../Components/PageContainer';
import type { DamageReportRoutes } from '../../../../navigation/routes/damageReport';
import { damageColors } from '../../../../products/demands';
import { DemandGrid, NewDemandCard } from '../../NewDemandCard';

/**
 * The titles double as React keys, so a repeated one would make React warn and could mix up cards.
 */
const repairs = [
  'CAM ONARIMI',
  'JANT ONARIMI',
  'FAR ONARIMI',
  'AYNA ONARIMI',
  'ELEKTRONİK ONARIM',
  'SES VE GÖRÜNTÜ SİSTEMLERİ',
];

/** Repairs of single parts of a car. */
export const SpecialRepair = ({
  navigation,
}: StackScreenProps<DamageReportRoutes, 'SpecialRepair'>) => (
  <ScrollPageContainer>
    <DemandGrid>
      {repairs.map((title) => (
        <NewDemandCard
          key={title}
          item={{ title, text: 'Consectetur adipiscing elit, sed do eiusmod' }}
          borderColor={damageColors.vehicle}
          onPress={() => navigation.navigate('AddFile')}
        />
      ))}
    </DemandGrid>
  </ScrollPageContainer>
);
