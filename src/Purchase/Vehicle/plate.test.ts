/*
 * Checks each typed plate against both the extracted number and the form rule, so the two cannot
 * drift apart.
 */
import { MISSING } from '../../Components/useForm';
import { plateNumber, plateRules } from './plate';

const OTHER_CITY = 'Plakadaki il kodu, seçtiğinizden farklı.';

// City codes compare as numbers: "6can94" loses its 6 in city "06". Without a city, nothing is cut
// off and no mismatch is reported.
test.each([
  ['61', 'can 94', 'CAN94', false],
  ['61', '61 CAN 94', 'CAN94', false],
  ['06', '6can94', 'CAN94', false],
  ['61', '34 CAN 94', '34CAN94', OTHER_CITY],
  ['61', '61', '', MISSING],
  ['', '61 CAN 94', '61CAN94', false],
])('in city "%s", "%s" is the number "%s"', (cityCode, plate, number, fault) => {
  expect(plateNumber({ cityCode, plate })).toBe(number);
  expect(plateRules.plate?.({ cityCode, plate })).toBe(fault);
});
