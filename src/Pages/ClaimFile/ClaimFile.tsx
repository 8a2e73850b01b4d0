/*
 * Shows one claim as a card with its main facts above a row of tabs. The denial letter and the
 * missing documents are read here, through usePapers, and handed to the status tab; the other tabs
 * get the key of the file. The tab for the replacement car exists only for motor claims.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '../../Components/Text';
import { useReading } from '../../Components/useReading';
import { getDenialLetterByClaimNumber, getMissingDocument } from '../../services/claim';
import { CommonStyles } from '../../theme';
import { Card } from './Card';
import { ClaimFileExpert } from './ClaimFileExpert';
import { ClaimFilePaymentInfo } from './ClaimFilePaymentInfo';
import { ClaimFileReplacementVehicle } from './ClaimFileReplacementVehicle';
import { ClaimFileStatus } from './ClaimFileStatus';
import { EXPERTS, Tab } from './ClaimFileTabs';
import type { ClaimFileProps } from './claimKey';

/** A claim file as the insurer has it, with a tab for each side of it. */
export function ClaimFile({ data, ...file }: ClaimFileProps) {
  const { fileNumber, nationalNumber } = file;
  const { denialLetter, missingDocuments } = usePapers(fileNumber);
  // A file opened by a link has no national number, so experts and payments fall back on the one
  // in the claim. The status and replacement car tabs get the number as it came, even when it is
  // absent.
  const fileOfPerson = { ...file, nationalNumber: nationalNumber || data.identityNumber };
  return (
    <>
      <ClaimCard data={data} fileNumber={fileNumber} />
      <Tab.Navigator>
        <Tab.Screen name="Hasar Statüsü">
          {() => (
            <ClaimFileStatus
              data={data}
              fileNumber={fileNumber}
              nationalNumber={nationalNumber}
              rejectDocumentLUrl={denialLetter}
              missingDocuments={missingDocuments}
            />
          )}
        </Tab.Screen>
        <Tab.Screen name={EXPERTS}>
          {() => <ClaimFileExpert data={data} {...fileOfPerson} />}
        </Tab.Screen>
        {data.lob === 'OTOMOBİL' && (
          <Tab.Screen name="İkame Araç Bilgileri">
            {() => <ClaimFileReplacementVehicle {...file} />}
          </Tab.Screen>
        )}
        <Tab.Screen name="Ödeme Bilgileri">
          {() => <ClaimFilePaymentInfo data={data} {...fileOfPerson} />}
        </Tab.Screen>
      </Tab.Navigator>
    </>
  );
}

/** The denial letter, and after it what the insurer still waits for. */
function usePapers(fileNumber: string) {
  const letter = useReading(() => getDenialLetterByClaimNumber(fileNumber));
  // Keyed to the state of the letter, so it runs again once the letter is there. Until then it
  // yields an empty list without sending a request.
  const documents = useReading(
    async () => (letter.answer ? getMissingDocument({ claimNumber: fileNumber }) : []),
    letter.state,
  );
  // While the letter has no answer, its own reading stands in for the documents. The tab then
  // shows the letter's waiting or failure, and not an empty list that would read as "nothing is
  // missing".
  return {
    denialLetter: letter.answer?.data ?? '',
    missingDocuments: letter.answer ? documents : letter,
  };
}

/**
 * The number comes from the key of the file and not from data, whose claimFileNumber can be null
 * when the file was asked for by number.
 */
function ClaimCard({ data, fileNumber }: Pick<ClaimFileProps, 'data' | 'fileNumber'>) {
  const { policyName, lossDate, reportDate, lossAddress } = data;
  return (
    <Card style={styles.card}>
      <Text typography="h2" color="primary" role="heading">
        {policyName}
      </Text>
      <Text typography="h3" color="primary">
        DOSYA NO : {fileNumber}
      </Text>
      <View style={CommonStyles.hr} />
      <View style={styles.facts}>
        <Fact label="Hasar Tarihi :" value={lossDate} />
        <Fact label="İhbar Tarihi :" value={reportDate} />
        <Fact label="Hasar Yeri :" value={lossAddress} />
      </View>
    </Card>
  );
}

/**
 * Without a value the label is left out as well, so a claim with no address shows just its dates.
 */
const Fact = ({ label, value }: { label: string; value?: string }) =>
  value && (
    <Text color="blueGrey" style={styles.fact}>
      {label} {value}
    </Text>
  );

/**
 * The facts flow side by side and wrap. The maxWidth holds a long address to the width of the
 * card, so that it breaks into lines.
 */
const styles = StyleSheet.create({
  card: { gap: 4, marginTop: 8, marginHorizontal: 24, paddingVertical: 12 },
  facts: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16, rowGap: 4, marginTop: 4 },
  fact: { maxWidth: '100%' },
});
