import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CommonStyles } from '../../theme';
import { CloseButton } from '../Overlays/CloseButton';
import { Picture } from '../Picture';
import { Text } from '../Text';
import type { Identifier } from '../useIdentifier';
import type { IPickedFile } from './usePickedFiles';

interface FileCardProps extends Identifier {
  file: IPickedFile;
  onDelete: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A picture shows itself. The name stays in sight below the next card. */
export const FileCard = ({ file, onDelete, style, ...identifier }: FileCardProps) => (
  <View style={[styles.card, style]}>
    {file.type.includes('image') ? (
      <Image source={{ uri: addressOf(file) }} resizeMode="contain" style={styles.preview} />
    ) : (
      <Picture group="VehicleAndHousingDamageStack" name="pdf" style={styles.preview} />
    )}
    <Text color="blueGrey" numberOfLines={1} style={styles.name}>
      {file.name}
    </Text>
    <CloseButton
      {...identifier}
      label="Dosyayı sil"
      size={22}
      onPress={onDelete}
      style={styles.cross}
    />
  </View>
);

/** A file that has been read for an upload is no longer where it was: its content shows it. */
const addressOf = ({ uri, type, base64 }: IPickedFile) =>
  base64 ? `data:${type};base64,${base64}` : uri;

const styles = StyleSheet.create({
  card: { ...CommonStyles.card, padding: 16, paddingTop: 36 },
  preview: { width: 180, height: 180 },
  name: { position: 'absolute', top: 10, left: 16, right: 44 },
  cross: { position: 'absolute', top: 6, right: 10 },
});
