/*
 * Shows how far a claim has come for the chosen line, and what the customer can do about it. The
 * line's id drives readProgress, and claimSteps turns the answer into the steps of the header.
 * While that loads, or if it yields no steps, a notice takes the place of all cards. Otherwise
 * there may be cards for the repair time, the reason for closing, the denial letter and the
 * current status. The missing documents are read by the parent and passed in; they sit in the
 * status card, so without a status text they are not shown.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { ClaimProgressHeader } from '../../Components/ClaimProgressHeader';
import { usePickedFiles } from '../../Components/FileModal/usePickedFiles';
import { ReadingNotice } from '../../Components/ReadingNotice';
import { Text } from '../../Components/Text';
import { useIdentifier } from '../../Components/useIdentifier';
import { type Reading, useReading } from '../../Components/useReading';
import { fireBaseController } from '../../controllers/fireBaseController';
import {
  getClaimProgressStepByClaimNumber,
  type IClaimProgress,
  type IMissingDocument,
} from '../../services/claim';
import { useColors } from '../../theme';
import { Card } from './Card';
import { ClaimLineField, useClaimLine } from './ClaimLineField';
import type { ClaimFileProps } from './claimKey';
import { claimSteps, noProgress } from './claimSteps';
import { InfoText } from './InfoText';
import { MissingDocuments, RED } from './MissingDocuments';
import { TabNotice } from './TabNotice';
import { TabPage } from './TabPage';

/**
 * The wildcard MIME type, which matches files of every kind.
 */
const ANY_TYPE = ['*/*'];

/**
 * The role is left out because progress is asked for by claim number and line id alone.
 */
interface ClaimFileStatusProps extends Omit<ClaimFileProps, 'roleId'> {
  /** Empty without a letter. */
  rejectDocumentLUrl: string;
  /**
   * The whole reading is passed and not just its list, because the tab also shows its failure and
   * repeats it after an upload.
   */
  missingDocuments: Reading<IMissingDocument[]>;
}

/** Where a claim stands, and what the insurer needs to go on with it. */
export function ClaimFileStatus({
  data,
  fileNumber,
  nationalNumber,
  rejectDocumentLUrl,
  missingDocuments,
}: ClaimFileStatusProps) {
  const { primary } = useColors();
  const field = useClaimLine(data);
  const { line } = field;
  // Stays while the customer looks at another line.
  const answer = usePickedFiles(ANY_TYPE, Number.POSITIVE_INFINITY);
  const progress = useReading(() => readProgress(fileNumber, line?.lineId), line?.lineId);
  // The answer is undefined until the first reading is through, and claimSteps is called with that
  // as well.
  const steps = claimSteps(progress.answer);
  // The long description steps in only when the information is null or undefined. An empty string
  // counts as given and is kept.
  const status = progress.answer?.information ?? progress.answer?.longDescription;
  const color = missingDocuments.state === 'ready' ? RED : primary;

  return (
    <TabPage>
      <ClaimLineField
        {...field}
        onChoose={(choice) => {
          // This handler stands after the spread and so replaces the one from useClaimLine. It has
          // to pass the choice on itself, or the choice would be logged while the tab stayed on
          // the old line.
          field.onChoose(choice);
          log('hasar_statu', { hasar_konusu: choice.cover });
        }}
      />
      {progress.state === 'loading' || steps.progressArray.length === 0 ? (
        <TabNotice of={progress} nothing={NOTHING} />
      ) : (
        <>
          {line?.estimatedRepairTime && (
            <Card>
              <InfoText text={`Onarım Süresi: ${line.estimatedRepairTime}`} />
            </Card>
          )}
          {data.claimFileCloseReason && (
            <Card>
              <Text typography="h4" color="primary">
                {line?.cover && `'${line.cover}' `}Hasarı Kapanma Sebebi:{' '}
                {data.claimFileCloseReason}
              </Text>
            </Card>
          )}
          {rejectDocumentLUrl !== '' && <DenialLetter address={rejectDocumentLUrl} />}
          {status && (
            <Card>
              <ClaimProgressHeader {...steps} />
              <View style={[styles.status, { borderColor: color }]}>
                <InfoText text={`Güncel Durum: ${status}`} color={color} />
              </View>
              {missingDocuments.state === 'failed' && (
                <ReadingNotice of={missingDocuments} nothing="" isLow />
              )}
              <MissingDocuments
                documents={missingDocuments.answer ?? []}
                nationalNumber={nationalNumber}
                answer={answer}
                onUpload={missingDocuments.again}
              />
            </Card>
          )}
        </>
      )}
    </TabPage>
  );
}

const NOTHING = 'Bu hasar konusu için durum bilgisi bulunmamaktadır.';

/**
 * The link opens the letter in the PdfPage screen under a fixed title, and the press is logged.
 * Its address is passed on unchanged.
 */
function DenialLetter({ address }: { address: string }) {
  const identify = useIdentifier();
  const navigation = useNavigation();
  const open = () => {
    navigation.navigate('PdfPage', { uri: address, cache: true, name: 'Ret Yazısı' });
    log('red_yazisi_indirme');
  };
  return (
    <Card>
      <InfoText text="Kapanan dosyanıza ait ret yazısını PDF olarak indirmek için ">
        <Text
          {...identify('denialLetter')}
          role="link"
          typography="h4"
          color="primary"
          onPress={open}
          style={styles.link}
        >
          tıklayınız.
        </Text>
      </InfoText>
    </Card>
  );
}

/**
 * The parameters are typed as strings only, which is why a missing description is logged as an
 * empty string.
 */
const log = (event: string, parameters: Record<string, string> = {}) =>
  fireBaseController().logEvents(event, parameters);

async function readProgress(
  claimNumber: string,
  lineId?: string | number,
): Promise<IClaimProgress> {
  // A claim without lines gets the shared noProgress value, with no request and no log entry.
  if (!lineId) return noProgress;
  try {
    const progress = await getClaimProgressStepByClaimNumber({ claimNumber, lineId });
    // What is logged is the short description, while the card shows the information or the long
    // description. The two texts can differ.
    log('hasar_statu_alani_2', { guncel_durum: progress.shortDescription ?? '' });
    return progress;
  } catch (failure) {
    // A failure logs the same event with an empty status and is then thrown on, so that the
    // reading can show it.
    log('hasar_statu_alani_2', { guncel_durum: '' });
    throw failure;
  }
}

const styles = StyleSheet.create({
  status: { padding: 12, borderWidth: 1, borderRadius: 8 },
  link: { textDecorationLine: 'underline' },
});
