/*
 * Runs the address lookups against a faked fetch and checks how they order, filter and reject what
 * comes back. Each test calls answer before its lookup, because the fake stays in place until the
 * next call replaces it.
 */
import {
  getAddressWithUavtCode,
  getCities,
  getDistrictsForNetworks,
  getStreets,
  getUavtCodes,
} from './address';

function answer(body: unknown) {
  // Builds a fresh Response for each call, since a body can be read just once. The returned
  // function gives the last address asked for, so it has to be called after the lookup.
  const fetch = jest.fn(async (_url: string) => Response.json(body));
  global.fetch = fetch as typeof global.fetch;
  return () => new URL(String(fetch.mock.lastCall?.[0]));
}

test('names stand in the order of the Turkish alphabet, and of two equal ones none is lost', async () => {
  answer({ data: { 4: 'Çorum', 1: 'İzmir', 3: 'Iğdır', 2: 'Denizli', 6: 'Merkez', 5: 'Merkez' } });
  expect((await getCities()).map(({ key, value }) => `${value} ${key}`)).toEqual([
    'Çorum 4',
    'Denizli 2',
    'Iğdır 3',
    'İzmir 1',
    'Merkez 5',
    'Merkez 6',
  ]);
});

test('a list without any name counts as one that has not come', async () => {
  answer({ data: {} });
  await expect(getCities()).rejects.toBeDefined();
});

// The third entry is dropped although it has a door and a code, because its addressNum is null.
test('a dwelling is known by its door, and by its address code alone when it has none; none is known without a code', async () => {
  answer({
    data: [
      { innerDoorNum: '5', addressNum: '3423002554', code: '1' },
      { innerDoorNum: null, addressNum: '1809011000', code: '2' },
      { innerDoorNum: '6', addressNum: null, code: '3' },
    ],
  });
  expect(await getUavtCodes('342300255')).toEqual([
    { key: '1', value: 'İç Kapı: 5, Adres No: 3423002554', uavt: '3423002554' },
    { key: '2', value: ' Adres No: 1809011000', uavt: '1809011000' },
  ]);
});

test('streets are asked for with an empty name, networks with the whole name of the city', async () => {
  const asked = answer({ data: [{ nameText: 'Lale Sok.', code: '34230021' }] });
  await getStreets('3423002');
  expect(asked().search).toBe('?quarterCode=3423002&streetName=');

  // The slash in the name has to be sent encoded; otherwise the last part of the path would be '
  // Merkez' alone.
  const askedForNetworks = answer([{ value: 'Merkez' }]);
  await getDistrictsForNetworks('Iğdır / Merkez');
  expect(decodeURIComponent(askedForNetworks().pathname.split('/').at(-1) ?? '')).toBe(
    'Iğdır / Merkez',
  );
});

test.each([getCities, () => getStreets('1'), () => getAddressWithUavtCode('1')])(
  'an answer without its data is a failed call',
  async (ask) => {
    // Response.json answers with status 200, so the rejection comes from the absent data and still
    // carries that status.
    answer({ message: 'Bakım' });
    await expect(ask()).rejects.toMatchObject({ status: 200 });
  },
);
