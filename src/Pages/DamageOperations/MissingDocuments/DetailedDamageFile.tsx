/*
 * Shows the claim behind a notification line by line, and offers the way to the documents it
 * lacks. Two independent readings start from the same claim number. The lines decide whether the
 * claim, a notice or the dialog about cover appears; the missing documents only decide whether a
 * card or a failure notice is added below. Their list travels on in the route's parameters, so the
 * next page does not ask for it again.
 */
import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { MenuCard } from '../../../Components/MenuCard';
import { ScrollPageContainer } from '../../../Components/PageContainer';
import { Picture } from '../../../Components/Picture';
import { ReadingNotice } from '../../../Components/ReadingNotice';
import { RequestCard } from '../../../Components/RequestCard';
import { Text } from '../../../Components/Text';
import { useFreshReading } from '../../../Components/useFreshReading';
import { useOwnPage } from '../../../Components/useOwnPage';
import { useReading } from '../../../Components/useReading';
import { WarningModal } from '../../../Components/WarningModal';
import { shownDate } from '../../../dayjs';
import { go } from '../../../navigation';
import type { ClaimPagesRoutes, INotifiedClaim } from '../../../navigation/routes/claimPages';
import {
  getClaimDetailsByClaimNumber,
  getMissingDocument,
  type IClaimLineDetails,
} from '../../../services/claim';
import { useContact } from '../../../stores';
import { useColors } from '../../../theme';

interface DetailedDamageFileProps {
  route: { params: ClaimPagesRoutes['DetailedDamageFile'] };
}

/** The claim that a notification is about, and the way to the documents that it lacks. */
export default function DetailedDamageFile({ route: { params } }: DetailedDamageFileProps) {
  const { isOwn, opening } = useOwnPage(params);
  // Another `opening` mounts the claim anew, so dialog and page state do not carry over.
  return isOwn && <NotifiedClaim key={opening} {...params.file} />;
}

/**
 * Used twice: in the notice that stays on the page and in the dialog above it.
 */
const OUT_OF_COVER = 'Seçtiğiniz tarih poliçe kapsamı dışındadır.';

function NotifiedClaim({ fileNumber, category }: INotifiedClaim) {
  const navigation = useNavigation<StackNavigationProp<ClaimPagesRoutes>>();
  // Both hooks stand before the early return, as React needs the same hooks in the same order on
  // each render.
  const lines = useReading(() => getClaimDetailsByClaimNumber({ claimNumber: fileNumber }));
  const missing = useFreshReading(() => getMissingDocument({ claimNumber: fileNumber }));

  // Whatever is not ready ends here, so `lines.answer` can be mapped below. Only 'empty', which a
  // claim without lines gives, opens the dialog as well.
  if (lines.state !== 'ready') {
    return (
      <ScrollPageContainer>
        <ReadingNotice of={lines} nothing={OUT_OF_COVER} />
        {lines.state === 'empty' && <OutOfCover />}
      </ScrollPageContainer>
    );
  }
  // A category other than 'OTO', or none, gets the picture of a home. If the documents are neither
  // 'ready' nor 'failed', nothing is added, so the lines show without waiting for them.
  return (
    <ScrollPageContainer style={styles.page}>
      {category === 'OTO' ? (
        <Picture group="PhoneDamageStack" name="carDelivery" style={styles.picture} />
      ) : (
        <Picture group="DaskAndHouse" name="homeIllustrationAlternative" style={styles.picture} />
      )}
      {lines.answer.map((line, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the lines of a claim have no name of their own
        <LineCard key={position} line={line} />
      ))}
      {missing.state === 'failed' && <ReadingNotice of={missing} nothing="" isLow />}
      {missing.state === 'ready' && (
        <MenuCard
          control="missingDocuments"
          title="Eksik evrak eklemek için bu alana dokunun."
          onPress={() =>
            navigation.navigate('DetailedDamageMissingFile', {
              file: { claimNumber: fileNumber, missingDocumentDtoList: missing.answer },
            })
          }
        />
      )}
    </ScrollPageContainer>
  );
}

function LineCard({ line }: { line: IClaimLineDetails }) {
  const { primary } = useColors();
  // A missing date skips `shownDate`, and a missing amount reads 0 TL. The amount is not
  // formatted: 1250.5 reads '1250.5 TL'.
  const { lineStatus, dateOfIncident, paymentAllTotalAmount } = line;
  return (
    <RequestCard
      title="Hasar Dosyası"
      progress={lineStatus}
      lines={[
        ['DOSYA NO:', line.claimNumber],
        ['POLİÇE NO:', line.policyNumber],
        ['Kaza Tarihi:', dateOfIncident && shownDate(dateOfIncident, 'DD/MM/YYYY')],
        ['Hasar Sebebi:', line.claimReason],
      ]}
      style={[styles.line, { borderBottomColor: primary }]}
    >
      <Text typography="h5" color="darkGreyBlue">
        Toplam Ödenen Tutar(TL): {paymentAllTotalAmount ?? 0} TL
      </Text>
    </RequestCard>
  );
}

/** There is nothing to do here: he is led to his other claims. */
function OutOfCover() {
  const { tckn } = useContact();
  // Visible from the first render: mounting this component is what opens the dialog.
  const [isVisible, setIsVisible] = useState(true);
  // Button and cross share this handler, so both lead to the claims of `tckn`.
  const showClaims = () => {
    setIsVisible(false);
    go('DamageOperationsStack', { screen: 'DamageFiles', params: { tckn } });
  };
  return (
    <WarningModal
      visible={isVisible}
      setIsVisible={setIsVisible}
      header="Uyarı!"
      text={OUT_OF_COVER}
      buttonText="Tamam"
      onPress={showClaims}
      onCrossPress={showClaims}
    />
  );
}

const styles = StyleSheet.create({
  page: { gap: 16 },
  picture: { alignSelf: 'center' },
  line: { borderBottomWidth: 6 },
});
