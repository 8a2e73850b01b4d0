/** Links that confirm something may name it further on in their paths. */
export const confirmationPaths = ['verifyMail', 'verifyKVKK'] as const;

/**
 * What the paths of links begin with. Android opens no other pages of the insurer in the app, so
 * `app.config.ts` reads this, too.
 */
export const linkPaths = [
  'trafik',
  'kasko',
  'yesilkart',
  'konut',
  'dask',
  'phoneInsurance',
  'yds',
  'srd',
  'tss',
  'nlv',
  'pet',
  'fks',
  'orm',
  'proposals',
  'sepetim',
  'siber',
  'policelerim',
  'debtpayment',
  'tulvarProfile',
  'createMipTarim',
  'push',
  'hasar-dosyasi-sorgulama',
  'bireysel',
  'callOperatorProposal',
  'cascoSmsProposal',
  'residenceSmsProposal',
  ...confirmationPaths,
] as const;

export type LinkPath = (typeof linkPaths)[number];
