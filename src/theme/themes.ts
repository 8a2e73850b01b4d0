const everywhere = {
  darkGreyBlue: '#2e3a59',
  navyBlue: '#001248',
  pinkishTan: '#d97b7a',
  butterscotch: '#ffb94a',
  perrywinkle: '#8594e8',
  softGreen: '#79cc81',
  brownGrey: '#8f8f8f',
  white: '#ffffff',
  lightGreyBlue: '#a9acc3',
  dodgerBlue: '#4b98ef',
  coral: '#fb5252',
  blueGrey: '#797e9f',
  powerfulBlue: '#008de9',
  paleGrey: '#454545',
};

export interface Colors extends Record<keyof typeof everywhere, string> {
  primary: string;
  /** Takes the place of `primary` in boxes, links and info icons of the partner bank's customers. */
  tulvarBankRed?: string;
}

export type ColorName = keyof Colors;

/** The partner bank's navy. */
export const tulvarBankColor = '#013681';

export const themes = {
  default: { ...everywhere, primary: '#1099ff' },
  tulvarbank: { ...everywhere, primary: tulvarBankColor, tulvarBankRed: '#FF3786' },
} satisfies Record<string, Colors>;

export type ThemeName = keyof typeof themes;
