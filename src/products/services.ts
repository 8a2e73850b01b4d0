/*
 * Holds the services that product records offer as their specials: housing takes the residence
 * list and tarvoCasco the vehicle list. Each image has to be the name of a catalogue picture,
 * which the type checks.
 */
import type { ISpecialService } from './record';

export const vehicleServices: readonly ISpecialService[] = [
  {
    title: 'ÖZEL ŞOFÖR TALEBİ',
    body: 'ÖZEL ŞOFÖR ASİSTAN HİZMETİ HAKKINIZ BULUNMAKTA!',
    image: 'privateDriver',
    subCovers: ['ASİSTAN', 'ÖZEL ŞOFÖR'],
  },
  {
    title: 'ÇEKİCİ TALEBİ',
    body: 'ÇEKİCİ HİZMETİ HAKKINIZ BULUNMAKTA!',
    image: 'towTruck',
    subCovers: ['ASİSTAN', 'ÇEKİCİ'],
  },
  {
    title: 'İKAME ARAÇ',
    body: 'İKAME ARAÇ TALEBİ HAKKINIZ BULUNMAKTA!',
    image: 'replacementCar',
    subCovers: ['İKAME ARAÇ'],
  },
  {
    title: 'ÖZEL ONARIM TEKNİKLERİ',
    body: 'ÖZEL ONARIM TEKNİKLERİ HİZMETİ HAKKINIZ BULUNMAKTA!',
    image: 'specialRepair',
    subCovers: ['ASİSTAN'],
  },
];

/**
 * CAM KIRILMASI YARDIM and ELEKTRİK TESİSATI YARDIM have equal subCovers, so only title, body and
 * image tell them apart. The boiler and air conditioner service of housingDemandTypes has no entry
 * here.
 */
export const residenceServices: readonly ISpecialService[] = [
  {
    title: 'ÇİLİNGİR SERVİSİ',
    body: 'ÇİLİNGİR VE ASİSTAN HAKKINIZ BULUNMAKTA!',
    image: 'locksmith',
    subCovers: ['ASİSTAN', 'ÇİLİNGİR'],
  },
  {
    title: 'SU TESİSATI YARDIM',
    body: 'SU TESİSATI VE ASİSTAN HİZMETİ HAKKINIZ BULUNMAKTA!',
    image: 'plumbing',
    subCovers: ['ASİSTAN', 'SU TESİSATI'],
  },
  {
    title: 'CAM KIRILMASI YARDIM',
    body: 'CAM KIRILMASI YARDIM VE ASİSTAN HAKKINIZ BULUNMAKTA!',
    image: 'glassBreakage',
    subCovers: ['ASİSTAN'],
  },
  {
    title: 'ELEKTRİK TESİSATI YARDIM',
    body: 'ELEKTRİK TESİSATI YARDIM HAKKINIZ BULUNMAKTA!',
    image: 'electricity',
    subCovers: ['ASİSTAN'],
  },
];
