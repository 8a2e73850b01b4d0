import { create } from 'zustand';
import { type Colors, type ThemeName, themes } from './themes';

export const useTheme = create<{ name: ThemeName; colors: Colors }>(() => ({
  name: 'default',
  colors: themes.default,
}));

/** Gives the whole app the colours and pictures of a theme: what is on screen is drawn again. */
export const themeDecider = (name: ThemeName) =>
  useTheme.setState((current) => ({ name, colors: { ...current.colors, ...themes[name] } }));

export const useColors = () => useTheme((theme) => theme.colors);
