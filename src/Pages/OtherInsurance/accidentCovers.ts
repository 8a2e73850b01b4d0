import type { IGuaranteeItem } from './GenericGuaranteesComponent';

/** What the Nelvi package covers. */
export const accidentGuarantees: IGuaranteeItem[] = [
  {
    guarantee: 'FERDİ KAZA',
    assetName: 'woman',
    explanation:
      'Ani ve beklenmedik bir kaza sonucu vefat ve sürekli sakatlık teminat altındadır. Deprem, sel, yanardağ püskürmesi, yer kayması ve terör nedeniyle meydana gelen kazalar da teminata dahildir. Vefat ve sürekli sakatlık limitleri 7.500 ₺’dir.',
  },
  {
    guarantee: 'DİŞ SAĞLIĞI',
    assetName: 'tooth',
    explanation:
      'Hizmet ağındaki klinik ve diş hekimlerinde tüm diş tedavileri, Türk Diş Hekimleri Birliği taban ücret tarifesi üzerinden ücretlendirilir. Taban ücret güvencesinin yanında aşağıdaki hizmetler yılda bir kez ücretsizdir.',
    serviceContent: [
      'Diş hekimi muayenesi',
      'Konsültasyon',
      'Tedavi planlaması',
      'Diş taşı temizliği',
      'Diş yüzeyi parlatma',
      'Tek yüzlü dolgu',
      'İki yüzlü dolgu',
      'Periapikal röntgen',
      'Panoramik röntgen',
      'Isırma röntgeni',
      'Lokal anestezi',
      'Ağız hijyeni eğitimi',
      'Diş fırçalama eğitimi',
      'Yüzeysel flor uygulaması',
      'Diş hassasiyeti giderme',
      'Süt dişi çekimi',
    ],
  },
  {
    guarantee: 'GÖZ PAKETİ',
    assetName: 'eye',
    explanation:
      'Anlaşmalı kurumlarda yılda bir kez göz taraması ücretsizdir. Diğer tüm muayene ve operasyonlarda %30’a varan indirim uygulanır.',
    serviceContent: [
      'Refraksiyon ölçümü',
      'Göz tansiyonu ölçümü',
      'Biyomikroskop muayenesi',
      'Renk görme testi',
      'Göz kuruluğu testi',
    ],
  },
  {
    guarantee: 'İLAÇ (ECZANE)',
    assetName: 'medicine',
    explanation:
      'Anlaşmalı eczanelerde ilaçlarda %2,5 ile %10, dermokozmetik ürünlerde %10 ile %15, optik ürünlerde %20 ile %40 arasında indirim uygulanır. Kullanım sayısı sınırsızdır.',
  },
  {
    guarantee: 'PSİKOLOJİK DANIŞMANLIK',
    assetName: 'brain',
    explanation:
      'Hizmet ağındaki psikolog ve psikiyatristlerle ilk görüşme ücretsizdir. Sonraki her görüşmede %30’a varan indirim uygulanır.',
  },
  {
    guarantee: 'DİYETİSYEN DANIŞMANLIK',
    assetName: 'apple',
    explanation:
      'Hizmet ağındaki diyetisyenlerle ilk görüşme ücretsizdir. Sonraki her görüşmede %30’a varan indirim uygulanır.',
  },
];
