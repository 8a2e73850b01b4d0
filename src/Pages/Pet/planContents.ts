import type { IExplainedCover, IPackageContents } from '../../Purchase/ProposalCarousel/packages';

/** The insurer sends the names of the covers only. These are their terms. */
export const basicContents: IPackageContents = {
  sums: [
    {
      description:
        '10.000 TL ile sınırlı olmak üzere acil durumları nedeniyle maruz kalınan tedavi masrafları;',
      innerCovers: [
        'Trafik kazası',
        'Yüksekten düşme',
        'Yabancı cisim yutma',
        'Isı çarpması ve donma',
        'Zehirlenme',
        'Yanma/Yanık',
        'Böcek sokması',
        'Elektrik çarpması',
        'Boğulma',
        'Kavga, kesik ve cisim batması',
        'Göz yaralanması',
      ],
    },
    {
      description:
        '10.000 TL ile sınırlı olmak üzere diğer kişilere verilebilecek maddi ve bedeni zararlar;',
    },
    { description: '500 TL ile sınırlı olmak üzere kayıp ilanı ve ödül' },
  ],
  services: [
    {
      description: 'Yılda 1 defaya mahsus olmak üzere anlaşmalı veterinerlerde',
      labels: [
        'TVBH taban fiyat tarifesinden hizmet alabilme',
        'Muayene ve tırnak kesimi',
        'Göz ve kulak temizliği',
        'Mikroçip takılması hizmetinde indirim',
      ],
    },
  ],
};

/** What only one of the plans holds beside the basics. */
export const furtherContents: Record<string, IExplainedCover[] | undefined> = {
  'Plan 2': [
    { description: 'Ödeme oranı %70 olmak üzere azami 5.000TL veteriner muayene masrafları' },
    {
      description: 'Ödeme oranı %70 olmak üzere 5.000TL;',
      innerCovers: [
        'Tedavi',
        'Doğum ve kısırlaştırma hariç ameliyatlar',
        'Hastalıklar',
        'Kanser',
        "Röntgen, ultrason, MRI'lar, BT taramaları, kan ve idrar tahlilleri",
      ],
    },
  ],
};
