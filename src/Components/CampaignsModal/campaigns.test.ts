/*
 * Checks the pure functions behind the stories: grouping, list keys, the text of the end, the
 * recognition of HTML and the reading of gestures. None of them needs a rendered component, so the
 * cases are plain inputs with their expected results.
 */
import type { ICampaign } from '../../stores';
import { timeToEnd } from './campaignTexts';
import { itemDetailCtrl } from './itemDetailCtrl';
import { storyGesture } from './storyGesture';
import { campaignKeys, storyGroups } from './storyGroups';

/**
 * Each campaign gets the same detail unless told otherwise, which the test of the keys relies on.
 * There is no showOnParam by default, and without it storyGroups drops a campaign from the top
 * level.
 */
const campaign = (header: string, rest: Partial<ICampaign> = {}): ICampaign => ({
  header,
  detail: 'Aynı metin',
  iconUrl: '',
  imageUrl: '',
  campaignAmount: '100',
  campaignType: '',
  endDate: '',
  ...rest,
});

// Null passes the filter because Number(null) is 0, while undefined is refused and 2 is above the
// limit of 1. Sub-campaigns are taken one level deep and are not filtered: "first" and "second"
// have no showOnParam and still appear, but "deeper" does not.
test('a group is a campaign for everybody with the sub-campaigns that follow it', () => {
  const groups = storyGroups([
    campaign('nowhere'),
    campaign('null', { showOnParam: null }),
    campaign('personal', { showOnParam: 2 }),
    campaign('both', {
      showOnParam: 1,
      subCampaigns: [campaign('first', { subCampaigns: [campaign('deeper')] }), campaign('second')],
    }),
    campaign('everybody', { showOnParam: 0, subCampaigns: [] }),
  ]);
  expect(groups.map((group) => group.map(({ header }) => header))).toEqual([
    ['null'],
    ['both', 'first', 'second'],
    ['everybody'],
  ]);
});

// Keys are built from the detail, not the header. A count of earlier equals goes in front, here 0
// and 1, and keeps them apart.
test('two campaigns that say the same are two entries of a list', () => {
  const [first, second] = campaignKeys([campaign('Kasko'), campaign('Trafik')]);
  expect(first).not.toBe(second);
});

// 71 hours are 2.96 days, which are rounded to three, so the moments that pass during the test do
// not change the text.
test.each([
  ['in three days', 3 * 24 - 1, '', '3 GÜN SONRA BİTİYOR'],
  ['two hours ago', -2, '', undefined],
  ['for an announcement', 24, 'Duyuru', undefined],
])('a campaign tells when it ends: %s', (_, hours, campaignType, text) => {
  const endDate = new Date(Date.now() + hours * 3_600_000).toISOString();
  expect(timeToEnd(campaign('Kasko', { endDate, campaignType }))).toBe(text);
});

// Tags are searched for literally and one is enough. An attribute in the tag, a tag that is not
// listed, or "<br/>" for "<br>" makes no match.
test.each([
  ['<p>Merhaba</p>', true],
  ['Bir<br>iki', true],
  ['<p class="x">Merhaba</p>', false],
  ['<b>Merhaba</b><br/>', false],
  ['', false],
  [null, false],
])('the details %j are a web page: %s', (detail, isPage) => {
  expect(itemDetailCtrl(detail) !== undefined).toBe(isPage);
});

describe('a touch on a story', () => {
  // With this size a tap counts as left below x 60 and as right above 340, and a swipe that closes
  // must begin above y 320.
  const screen = { width: 400, height: 800 };
  /** The story stands in the middle of a wider window. */
  const touch = (x: number, y: number, timestamp = 0) => ({
    x,
    y,
    pageX: x + 300,
    pageY: y + 20,
    timestamp,
  });

  // A swipe must cover more than 0.4 points per millisecond: 200 points down in 150 ms exceed the
  // 60 needed, but in 1500 ms they would have to exceed 600. A tap may last 300 ms and must begin
  // at y 150 or lower.
  test.each([
    ['tap at the left', touch(30, 600), touch(32, 601, 90), 'previous'],
    ['tap at the right', touch(370, 600), touch(370, 600, 90), 'next'],
    ['tap in the middle', touch(200, 600), touch(200, 600, 90), undefined],
    ['tap beside the title', touch(370, 100), touch(370, 100, 90), undefined],
    ['held finger at the right', touch(370, 600), touch(370, 600, 900), undefined],
    ['quick swipe down', touch(200, 150), touch(210, 350, 150), 'close'],
    ['slow swipe down', touch(200, 150), touch(210, 350, 1500), undefined],
    ['swipe down from below', touch(200, 400), touch(210, 700, 150), undefined],
    ['quick swipe up', touch(200, 300), touch(210, 100, 150), undefined],
    ['drag of a mouse to the left', touch(300, 500), touch(100, 520, 150), 'nextGroup'],
  ])('%s', (_, from, to, gesture) => {
    expect(storyGesture(from, to, screen)).toBe(gesture);
  });
});
