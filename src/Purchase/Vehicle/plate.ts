import { MISSING, type Rules } from '../../Components/useForm';

interface Plate {
  cityCode: string;
  plate: string;
}

/** A plate or a document's serial as the registries write it. */
export const asRegistered = (typed: string) => typed.replace(/\s/g, '').toUpperCase();

/** A plate without its city. Many write it whole, as it stands on their car: "61 CAN 94". */
export function plateNumber({ cityCode, plate }: Plate) {
  const written = asRegistered(plate);
  const [city = ''] = /^\d+/.exec(written) ?? [];
  return city && Number(city) === Number(cityCode) ? written.slice(city.length) : written;
}

export const plateRules: Rules<Plate> = {
  cityCode: ({ cityCode }) => !cityCode && MISSING,
  plate: (entered) => {
    const number = plateNumber(entered);
    if (entered.cityCode && /^\d/.test(number)) return 'Plakadaki il kodu, seçtiğinizden farklı.';
    return !number && MISSING;
  },
};
