import { ayse, mehmet } from './data/customers.ts';
import { inDays, written } from './data/dates.ts';
import { server } from './server.ts';
import { post } from './testClient.ts';

const days = (first: number, last: number) => ({
  travelStartDate: written(inDays(first)),
  travelEndDate: written(inDays(last)),
});

/** Ayşe has insured the days up to the eleventh from now, and those from the forty-seventh on. */
test.each([
  [1, 2, 'active_policy'],
  [11, 20, 'active_policy'],
  [12, 46, 'no_policy'],
  [40, 60, 'active_policy'],
])('from day %i to day %i: %s', async (first, last, answer) => {
  const response = await server.request('/yds/checkExistingTravelPolicy', {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ tckn: ayse.record.tckn, ...days(first, last) }),
  });
  expect(await response.text()).toBe(answer);
});

test('a cover that is added to a package costs something, and is among those of the package', async () => {
  const request = {
    tckn: mehmet.record.tckn,
    ...days(1, 8),
    firstCountryToBeVisitedVORef: { extCode: 'US', value: 'ABD', mainDescriptionExtCode: '3' },
    productTypeVORef: '2000027',
    travellerContactNumbers: [mehmet.record.externalContactNumber],
    individualCoverageAdded: false,
    skiingCoverageAdded: false,
  };
  const packages = await post('/yds/createTravelProposals', { ...request, packageType: '' });
  const extended = await post('/yds/createTravelProposal', {
    ...request,
    packageType: '2000002',
    skiingCoverageAdded: true,
    covidCoverageAdded: false,
  });
  const [, plain] = packages.body;
  expect(extended.body.grossPremiumTl).toBeGreaterThan(plain.grossPremiumTl);
  expect(extended.body.covers).toEqual([
    ...plain.covers,
    { value: 'Kayak Teminatı', extCode: '350' },
  ]);
});
