/*
 * Opens the page for one policy group against a faked network and reads what both of its tabs
 * show. The numbers come out in the order of the tabs, open requests before closed ones. A path
 * without a faked answer fails, so an empty table stands for a backend that gives none.
 */
import { screen } from '@testing-library/react-native';
import type { PolicyGroup } from '../../stores';
import { fakeNetwork } from '../../testing/fakeNetwork';
import { openScreens } from '../../testing/openScreens';
import { ServiceRequestsPage } from './ServiceRequestsPage';

const PATH = '/ded4edi/issues-without-health';

const issue = (issueID: string, categoryID: string | number, status = 'Açık') => ({
  issueID,
  issueDate: '2026-03-01T10:00:00Z',
  category: { categoryID, categoryName: 'Hizmet' },
  customerResolutionStatus: {
    customerResolutionStatusName: status,
    customerResolutionStatusDescription: 'Sonuçlandı',
  },
  issuerDescription: '',
});

const open = (categoryName: PolicyGroup) =>
  openScreens({ ServiceRequests: ServiceRequestsPage }, { params: { categoryName } });

/**
 * The tab that is not in front counts as hidden, and without this option the queries would miss
 * its requests.
 */
const onBothPages = { includeHiddenElements: true };
const numbers = () =>
  screen
    .queryAllByText(/^Bildirim numarası/, onBothPages)
    .map(({ props }) => props.children.at(-1));
const nothing = () => screen.queryAllByText(/^Hizmet talebiniz bulunmamaktadır/, onBothPages);

test.each<[PolicyGroup, string[]]>([
  ['VEHICLE', ['1', '3', '6', '2']],
  ['RESIDENCE', ['3', '4']],
])('the requests on policies of %s, the open ones first', async (group, expected) => {
  // Category 13 belongs to both groups and 116 to neither, so request 5 shows up nowhere. Request
  // 6 has no status and counts as open, ahead of the closed 2. Ids that arrive as numbers have to
  // match, too.
  fakeNetwork({
    [PATH]: [
      issue('1', '33'),
      issue('2', 32, 'Kapatıldı'),
      issue('3', 13),
      issue('4', 540),
      issue('5', '116'),
      { issueID: 6, issueDate: 'Dün', category: { categoryID: 33 }, customerResolutionStatus: {} },
    ],
  });
  await open(group);
  await screen.findAllByText(/^Bildirim numarası/);
  expect(numbers()).toEqual(expected);
});

test('there are none on a pet, which nobody needs to be asked for', async () => {
  const sent = fakeNetwork({});
  await open('PET');
  expect(await screen.findAllByText(/^Hizmet talebiniz bulunmamaktadır/, onBothPages)).toHaveLength(
    2,
  );
  expect(sent).toEqual([]);
});

test('requests that could not be loaded can be asked for again', async () => {
  fakeNetwork({});
  await open('VEHICLE');
  expect(await screen.findAllByText('Tekrar Dene', onBothPages)).toHaveLength(2);
  expect(nothing()).toEqual([]);
});
