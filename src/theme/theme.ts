import type { ImageSourcePropType } from 'react-native';
import { create } from 'zustand';
import { fixedPictures, themedPictures } from './pictures';
import { type Colors, type ThemeName, themes } from './themes';

type Pictures = typeof fixedPictures & (typeof themedPictures)[ThemeName];

export type PictureGroup = keyof Pictures;
export type PictureName<Group extends PictureGroup> = keyof Pictures[Group] & string;

const pictures: Record<ThemeName, Record<string, Record<string, ImageSourcePropType>>> = {
  default: { ...fixedPictures, ...themedPictures.default },
  tulvarbank: { ...fixedPictures, ...themedPictures.tulvarbank },
};

const useTheme = create<{ name: ThemeName; colors: Colors }>(() => ({
  name: 'default',
  colors: themes.default,
}));

/** Gives the whole app the colours and pictures of a theme: what is on screen is drawn again. */
export const themeDecider = (name: ThemeName) =>
  useTheme.setState((current) => ({ name, colors: { ...current.colors, ...themes[name] } }));

export const useColors = () => useTheme((theme) => theme.colors);

export const usePicture = <Group extends PictureGroup>(group: Group, name: PictureName<Group>) =>
  useTheme((theme) => pictures[theme.name][group]?.[name]);

/** For a group or name that is only known while the app runs: nothing where there is no such picture. */
export const useNamedPicture = (group: string, name: string) =>
  useTheme((theme) => pictures[theme.name][group]?.[name]);
