/*
 * Checks the travel routes against the sample customers: first when a journey collides with a
 * policy Ayşe already has, then what an added cover does to the price and the list of covers.
 * Dates are counted from today, so the cases do not age.
 */
import { ayse, mehmet } from './data/customers.ts';
import { inDays, written } from './data/dates.ts';
import { server } from './server.ts';
import { post } from './testClient.ts';

const days = (first: number, last: number) => ({
  travelStartDate: written(inDays(first)),
  travelEndDate: written(inDays(last)),
});

/**
 * Ayşe is insured until tomorrow, and from the forty-seventh to the fifty-sixth day. A policy may begin
 * on the day on which another ends.
 */
test.each([
  [0, 2, 'active_policy'],
  [1, 47, 'no_policy'],
  [40, 48, 'active_policy'],
  [55, 60, 'active_policy'],
  [56, 60, 'no_policy'],
])('from day %i to day %i: %s', async (first, last, answer) => {
  // Asks the server directly because this answer is plain text, which post would fail to parse as
  // JSON.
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
  // An empty package type asks for the offers of all packages; the request after it asks for one
  // package with skiing added.
  const packages = await post('/yds/createTravelProposals', { ...request, packageType: '' });
  const extended = await post('/yds/createTravelProposal', {
    ...request,
    packageType: '2000002',
    skiingCoverageAdded: true,
    covidCoverageAdded: false,
  });
  // Takes the second offer, which has to be package 2000002 for the comparison to mean anything.
  const [, plain] = packages.body;
  expect(extended.body.grossPremiumTl).toBeGreaterThan(plain.grossPremiumTl);
  // The order counts, too: the added cover must come after those of the package.
  expect(extended.body.covers).toEqual([
    ...plain.covers,
    { value: 'Kayak Teminatı', extCode: '350' },
  ]);
});
