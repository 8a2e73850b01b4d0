/*
 * Walks from a city code down to one dwelling, taking each code from the answer before it, then
 * looks the dwelling up by its own number and expects the names and codes it came through.
 */
import { address } from './address.ts';

const ask = async (path: string) => (await (await address.request(path)).json()).data;

/**
 * The routes map codes to names, so this reads them backwards. A name that isn't there gives an
 * empty string, and the break shows up at a later step.
 */
const codeOf = (names: Record<string, string>, wanted: string) =>
  Object.keys(names).find((code) => names[code] === wanted) ?? '';

test.each([
  ['Kadıköy', '34', 'Merkez', 'Caferağa Mah.', '5'],
  ['Merkez', '18', 'Çivi Köyü', 'Çiftlik Mah.', ''],
  ['Merkez', '18', 'Kuzu Köyü', 'Köyün Kendisi', ''],
])(
  'in %s (%s), %s, %s, each step leads to the next and the address code back',
  async (...names) => {
    const [town, cityCode, village, quarter, door] = names;
    const townCode = codeOf(await ask(`/getDistricts?cityCode=${cityCode}`), town);
    const villageCode = codeOf(await ask(`/getVillages?districtCode=${townCode}`), village);
    const quarterCode = codeOf(await ask(`/getQuarters?villageCode=${villageCode}`), quarter);
    const [street] = await ask(`/getQuarterStreets?quarterCode=${quarterCode}`);
    const [building] = await ask(`/getBuildingByStreet?streetCode=${street.code}`);
    const dwellings = await ask(`/getUavtCodes?buildingCode=${building.code}`);

    // The row with a door expects inner door 5, which is the fifth dwelling, index 4. An empty
    // door stands for a building whose first dwelling has no number.
    const dwelling = dwellings.at(door ? 4 : 0);
    expect(await ask(`/getUavtAddressCodeDetail?uavtCode=${dwelling.addressNum}`)).toMatchObject({
      districtNameText: town,
      villageNameText: village,
      villageCode,
      quarterNameText: quarter,
      streetNameText: street.nameText,
      outerDoorNum: building.outerDoorNum,
      innerDoorNum: door,
    });
  },
);
