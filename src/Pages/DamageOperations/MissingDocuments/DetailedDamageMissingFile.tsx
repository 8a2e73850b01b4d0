/*
 * Lists the documents that a claim lacks, a card for each, and leads from a card to the page where
 * the file is uploaded. It requests nothing itself: claim number and list arrive in the route's
 * parameters, and the whole chosen entry is handed on in the same way.
 */
import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { StyleSheet, View } from 'react-native';
import { MenuCard } from '../../../Components/MenuCard';
import { ScrollPageContainer } from '../../../Components/PageContainer';
import { Text } from '../../../Components/Text';
import { useOwnPage } from '../../../Components/useOwnPage';
import type { ClaimPagesRoutes } from '../../../navigation/routes/claimPages';
import { CommonStyles, GlobalFonts } from '../../../theme';

interface DetailedDamageMissingFileProps {
  route: { params: ClaimPagesRoutes['DetailedDamageMissingFile'] };
}

/** The documents that a claim lacks. */
export default function DetailedDamageMissingFile({
  route: { params },
}: DetailedDamageMissingFileProps) {
  const navigation = useNavigation<StackNavigationProp<ClaimPagesRoutes>>();
  const { isOwn } = useOwnPage(params);
  // Read before `isOwn` is looked at, so `file` must be there even when nothing is drawn.
  // `fileNoteID` serves as the key of a card and within its control name, so it has to be unique
  // in the list.
  const { claimNumber, missingDocumentDtoList } = params.file;
  return (
    isOwn && (
      <ScrollPageContainer style={styles.page}>
        <Text typography="h5" color="primary">
          HASAR DOSYA NO: <Text style={GlobalFonts.regular}>{claimNumber}</Text>
        </Text>
        <View style={CommonStyles.hr} />
        {missingDocumentDtoList.map((document) => (
          <MenuCard
            key={document.fileNoteID}
            control={`missingDocument/${document.fileNoteID}`}
            title={document.docName || document.description}
            description="Dosya yüklemek için tıklayınız."
            onPress={() => navigation.navigate('AddMissingFile', { file: document })}
          />
        ))}
      </ScrollPageContainer>
    )
  );
}

const styles = StyleSheet.create({ page: { gap: 16 } });
