/*
 * Holds a fixed table of Turkish cover explanations and looks them up. The table is keyed by
 * product code, and its entries carry the cover codes that share a text. The lookup picks the
 * product's list first and then scans it for the cover code, so a code explained for one product
 * stays unexplained for another. It reads the store's current state without subscribing, so it can
 * also be called outside a component.
 */
import { create } from 'zustand';
import { inspected } from './inspected';

/**
 * One text can serve several codes: the entry "İkame Araç" answers to 1000570, 1000571 and
 * 16000013.
 */
export interface ICoverExplanation {
  /** The codes of the covers that it explains. */
  extCode: string[];
  title: string;
  description: string;
}

/** What the covers of a product mean, by product code. The table is fixed: it has no setters. */
export const useCoversStore = create(
  inspected(
    (): Record<number, ICoverExplanation[]> => ({
      701: [
        {
          extCode: ['FIX_000001'],
          title: 'Servis Tipi',
          description: 'Aracınızın onarım göreceği servis türüdür.',
        },
        {
          extCode: ['10000004'],
          title: 'Artan Mali Sorumluluk',
          description:
            'Aracınızla karşı tarafa vereceğiniz maddi veya bedeni zararlarda trafik sigortası limitlerinin yetersiz kalması durumunda teminat vermektedir.',
        },
        {
          extCode: ['1000570', '1000571', '16000013'],
          title: 'İkame Araç',
          description:
            'Hasar sonrası aracınız serviste onarım halindeyken, tarafınıza temin edilen araç.',
        },
        {
          extCode: ['1000517'],
          title: 'Cam Hasarsızlık Koruma',
          description: 'Cam tamirleri hasarsızlık indiriminizi etkilemez.',
        },
        {
          extCode: ['FIX_000002'],
          title: 'Muafiyet',
          description:
            'Araç bedelinin hangi oranda oluşan hasar tutarından muaf tutulacağının oranı olarak değiştirilmesi.',
        },
        {
          extCode: ['1000559'],
          title: 'Mini Onarım',
          description:
            'Aracınızda oluşan küçük çaplı hasarlar ücretsiz olarak ve hasarsızlık indiriminiz etkilenmeden onarılır.',
        },
        {
          extCode: ['FIX_000003'],
          title: 'Temel Kasko Teminatları',
          description:
            'Çarpışma, çarpma, devrilme, düşme, yuvarlanma, çalınma, yanma, 3. kişilerin kötü niyet veya muziplikle yaptıkları hareketler nedeniyle oluşan zararlar.',
        },
        {
          extCode: ['1000529'],
          title: 'Koltuk Ferdi Kaza',
          description:
            'Meydana gelecek bir kaza neticesinde araçta seyahat eden yolcuların; sürücünün ve varsa muavinin; ölüm, sürekli sakatlık ve tedavi masrafları yurtiçi ve yurtdışında temin edilmesi.',
        },
        {
          extCode: ['FIX_000004'],
          title: 'Kişisel Eşya',
          description:
            'Hususi otomobilinizde bulunan kişisel eşyalarınız (Mücevherat, para, cep telefonu ve taşınabilir bilgisayar vb. hariç) araçla birlikte teminat altına alınır.',
        },
      ],
    }),
    'useCoverExtra',
  ),
);

/** The explanation of a package's cover; most covers need none. */
export function findCoverExplanation(productCode: number, coverCode: string) {
  // Undefined for a product without a list, such as 410. The optional chaining below passes that
  // on instead of throwing.
  const explanations = useCoversStore.getState()[productCode];
  // Codes are compared as whole strings, so "1" does not match "1000571". The first matching entry
  // wins, so a code repeated in a later entry of the same product would never show that entry's
  // text.
  return explanations?.find(({ extCode }) => extCode.includes(coverCode));
}
