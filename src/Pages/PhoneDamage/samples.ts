/** What the pages show until the insurer's systems know about damaged phones. */
export const sampleDevice = {
  title: 'POLIKSA ÖRNEK TELEFON 128 GB',
  imei: '*********12345',
  policyNumber: '10000000001',
  cargoCode: '10000001',
};

export const sampleHandOverCode = { cargo: '1234567', receipt: '12ABCDE' };

const choices = (...names: string[]) => names.map((value) => ({ value }));

export const provinces = choices(
  'Istanbul',
  'Ankara',
  'Izmir',
  'Bursa',
  'Adana',
  'Erzurum',
  'Van',
  'DÜZCE',
);

export const districts = choices('Kadıköy', 'Taksim', 'Ataşehir', 'Levent', 'MERKEZ');
