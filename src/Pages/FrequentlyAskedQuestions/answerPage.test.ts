/*
 * Checks the markup that `answerPage` makes of the various kinds of block, one block to a page.
 */
import type { AnswerBlock } from '../../services/faqs';
import { answerPage } from './answerPage';

/**
 * Cuts the page at its body tags and takes the middle part, so the styles and the frame around the
 * body do not matter here. It counts on a `<body>` tag without attributes.
 */
const bodyOf = (page: string) =>
  page
    .split(/<\/?body>/)
    .at(1)
    ?.trim();

/**
 * Pairs a block with its expected markup. Tags inside texts survive, whereas quotes inside
 * attributes become `&quot;`, so a caption cannot end its attribute early. Code is the exception
 * among the texts: its `&amp;` must come out as `&amp;amp;` to be displayed as it was written. The
 * second image has two addresses and shows that `url` goes before `file.url`.
 */
const cases: [AnswerBlock, string][] = [
  [
    { type: 'question', data: { question: 'Ne zaman?', answer: '<b>Yarın</b>' } },
    '<p>Ne zaman?</p><p><b>Yarın</b></p>',
  ],
  [{ type: 'category', data: { title: 'DASK', level: 4 } }, '<h4 class="category">DASK</h4>'],
  [
    { type: 'paragraph', data: { text: '<a href="tel:112">112</a> & polis' } },
    '<p><a href="tel:112">112</a> & polis</p>',
  ],
  [{ type: 'header', data: { text: 'Başlık', level: 2 } }, '<h2>Başlık</h2>'],
  [
    { type: 'list', data: { style: 'ordered', items: ['bir', '<i>iki</i>'] } },
    '<ol><li>bir</li><li><i>iki</i></li></ol>',
  ],
  [{ type: 'list', data: { style: 'unordered', items: ['bir'] } }, '<ul><li>bir</li></ul>'],
  [
    { type: 'quote', data: { text: 'Öderiz', caption: 'Velmira' } },
    '<blockquote>Öderiz<footer>Velmira</footer></blockquote>',
  ],
  [
    { type: 'table', data: { content: [['a', 'b'], ['c']] } },
    '<table><tr><td>a</td><td>b</td></tr><tr><td>c</td></tr></table>',
  ],
  [
    {
      type: 'image',
      data: {
        file: { url: 'https://resim.example/?a=1&b="2"' },
        caption: '" onerror="alert(1)',
        stretched: true,
        withBorder: false,
        withBackground: true,
      },
    },
    '<img src="https://resim.example/?a=1&b=&quot;2&quot;" alt="&quot; onerror=&quot;alert(1)" class="stretched withBackground">',
  ],
  [
    { type: 'image', data: { url: 'a.png', file: { url: 'b.png' } } },
    '<img src="a.png" alt="" class="">',
  ],
  [
    { type: 'code', data: { code: '<b>&amp;</b>' } },
    '<pre><code>&lt;b&gt;&amp;amp;&lt;/b&gt;</code></pre>',
  ],
  [{ type: 'raw', data: { html: '<hr><u>x</u>' } }, '<hr><u>x</u>'],
  [{ type: 'delimiter', data: {} }, '<br>'],
  [
    {
      type: 'embed',
      data: { source: '', embed: 'https://film.example/"7"', caption: '' },
    },
    '<a class="player" href="https://film.example/&quot;7&quot;">Videoyu izleyin</a>',
  ],
];

// `%j` puts the block into the test's name as JSON, which tells the cases apart.
test.each(cases)('%j', (block, html) => {
  expect(bodyOf(answerPage([block]))).toBe(html);
});
