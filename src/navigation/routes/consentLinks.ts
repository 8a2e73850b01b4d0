/** What a link from an e-mail or an SMS brings along. It alone tells who the customer is. */
export interface IConsentLink {
  /** Null or undefined when the link came without one. */
  token?: string | null;
}

/** Where a customer confirms his e-mail address, or has it deleted. */
export type EPostaTeyitlemeRoutes = {
  EPostaTeyitleme: IConsentLink;
};

/** The area hands the token beside the screen's name on to its screen. */
export interface IEPostaTeyitlemeStackParams extends IConsentLink {
  screen: 'EPostaTeyitleme';
}

/** Where a customer reads the consent to the use of his health data, and gives it. */
export type SmsKvkkTeyitRoutes = {
  SmsKvkkTeyit: IConsentLink;
  AcikRizaMetni: undefined;
};

/** The area hands the token on to its first screen. */
export type ISmsKvkkTeyitStackParams = IConsentLink;
