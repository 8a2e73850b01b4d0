import { HeaderWithProgressArray } from '../../Components/Headers/HeaderWithProgressArray';

const steps = ['Hasar Bildirimi', 'Onarım Bilgisi', 'Fatura İşlemleri', 'Hasar Takibi'];

/** The header of a page between the notice of a damage and its settlement, at this position. */
export const damageHeader = (position: number, title = 'Hasar Bildirimi') =>
  HeaderWithProgressArray(title, position, steps);
