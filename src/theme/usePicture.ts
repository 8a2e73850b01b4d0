import type { ImageSourcePropType } from 'react-native';
import { fixedPictures, themedPictures } from './pictures';
import { useTheme } from './theme';
import type { ThemeName } from './themes';

type Pictures = typeof fixedPictures & (typeof themedPictures)[ThemeName];

export type PictureGroup = keyof Pictures;
export type PictureName<Group extends PictureGroup> = keyof Pictures[Group] & string;

const pictures: Record<ThemeName, Record<string, Record<string, ImageSourcePropType>>> = {
  default: { ...fixedPictures, ...themedPictures.default },
  tulvarbank: { ...fixedPictures, ...themedPictures.tulvarbank },
};

export const usePicture = <Group extends PictureGroup>(group: Group, name: PictureName<Group>) =>
  useTheme((theme) => pictures[theme.name][group]?.[name]);

/** For a group or name that is only known while the app runs: nothing where there is no such picture. */
export const useNamedPicture = (group: string, name: string) =>
  useTheme((theme) => pictures[theme.name][group]?.[name]);
