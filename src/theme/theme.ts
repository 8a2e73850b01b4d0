import { create } from 'zustand';
import { type Colors, type ThemeName, themes } from './themes';

export const useTheme = create<{ name: ThemeName }>(() => ({ name: 'default' }));

/** Gives the whole app the colours and pictures of a theme: what is on screen is drawn again. */
export const themeDecider = (name: ThemeName) => useTheme.setState({ name });

export const useColors = (): Colors => themes[useTheme(({ name }) => name)];
