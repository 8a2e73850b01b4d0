import { Image, type ImageProps } from 'react-native';
import { type PictureGroup, type PictureName, usePicture } from '../theme';

interface PictureProps<Group extends PictureGroup> extends Omit<ImageProps, 'source'> {
  group: Group;
  name: PictureName<Group>;
}

/** A picture of the theme, in its own size unless the style gives another. */
export function Picture<Group extends PictureGroup>({
  group,
  name,
  ...props
}: PictureProps<Group>) {
  return <Image resizeMode="contain" {...props} source={usePicture(group, name)} />;
}
