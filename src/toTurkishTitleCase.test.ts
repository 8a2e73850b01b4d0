import { toTurkishTitleCase } from './toTurkishTitleCase';

test.each([
  ['YURT DIŞI SEYAHAT', 'Yurt Dışı Seyahat'],
  ['İZMİR', 'İzmir'],
  ['ALL-RISK', 'All-Rısk'],
  ['ALL - RISK', 'All - Rısk'],
  ['KASKO, TRAFİK', 'Kasko, Trafik'],
  ['KASKO,TRAFİK', 'Kasko,trafik'],
  ['KASKO + TRAFİK', 'Kasko+Trafik'],
  ['KASKO+TRAFİK', 'Kasko+trafik'],
  ["TÜRKİYE'NİN SİGORTASI", "Türkiye'nin Sigortası"],
  ['TÜRKİYE’NİN SİGORTASI', 'Türkiye’nin Sigortası'],
  ['KASKO (GENİŞ)', 'Kasko (Geniş)'],
  ['', ''],
])('%s is written %s', (policyName, title) => {
  expect(toTurkishTitleCase(policyName)).toBe(title);
});
