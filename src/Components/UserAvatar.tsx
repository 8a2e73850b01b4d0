/*
 * Draws a round picture as large as the caller asks: the photo from the contact store, or the
 * default picture when that is missing or empty. The ring counts towards the size: at 40, border
 * and padding leave 34 for the picture.
 */
import { Image, StyleSheet, View } from 'react-native';
import { useContact } from '../stores';
import { useColors } from '../theme';
import { Picture } from './Picture';

/** The signed-in customer's photo in a ring, or somebody without a face. */
export function UserAvatar({ size }: { size: number }) {
  const { primary } = useColors();
  const { profilePhoto } = useContact();
  return (
    <View style={[styles.ring, { width: size, height: size, borderColor: primary }]}>
      {profilePhoto ? (
        <Image source={{ uri: profilePhoto }} style={styles.photo} />
      ) : (
        <Picture group="controls" name="defaultPic" resizeMode="cover" style={styles.photo} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  ring: { padding: 2, borderWidth: 1, borderRadius: 999, backgroundColor: '#fff' },
  photo: { width: '100%', height: '100%', borderRadius: 999 },
});
