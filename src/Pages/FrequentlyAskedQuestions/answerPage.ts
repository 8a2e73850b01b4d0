/*
 * Turns the blocks of an answer into one HTML page. `renderers` holds a function for each type of
 * block, `render` picks the one that fits, and the joined pieces go to `foreignText` together with
 * the styles. Texts are HTML already and are inserted as they are, so that links and emphasis keep
 * working; code is escaped, and so are quotes in attributes. Class names written by the renderers
 * must match those in `styles`.
 */
import { foreignText } from '../../Components/foreignText';
import type { AnswerBlock, AnswerBlocks } from '../../services/faqs';

/**
 * Escapes the double quote, which would otherwise end the attribute. Other characters pass
 * unchanged, and a missing value becomes an empty attribute.
 */
const attribute = (value = '') => value.replaceAll('"', '&quot;');

/**
 * `look` is pasted directly behind the tag name, so it has to begin with a space.
 */
const heading = (level: number, text: string, look = '') => `<h${level}${look}>${text}</h${level}>`;

/**
 * The mapped type demands a renderer for every type in `AnswerBlocks`, so a new type of block
 * fails the type check until it gets one here.
 */
const renderers: { [Type in keyof AnswerBlocks]: (data: AnswerBlocks[Type]) => string } = {
  question: ({ question, answer }) => `<p>${question}</p><p>${answer}</p>`,
  category: ({ title, level }) => heading(level, title, ' class="category"'),
  paragraph: ({ text }) => `<p>${text}</p>`,
  header: ({ text, level }) => heading(level, text),
  list: ({ style, items }) => {
    // Any style other than "ordered" gives a list with bullets.
    const tag = style === 'ordered' ? 'ol' : 'ul';
    return `<${tag}>${items.map((item) => `<li>${item}</li>`).join('')}</${tag}>`;
  },
  quote: ({ text, caption }) =>
    `<blockquote>${text}${caption ? `<footer>${caption}</footer>` : ''}</blockquote>`,
  table: ({ content }) => {
    // Rows may differ in length; a short one is not filled up with cells.
    const rows = content.map((row) => row.map((cell) => `<td>${cell}</td>`).join(''));
    return `<table>${rows.map((row) => `<tr>${row}</tr>`).join('')}</table>`;
  },
  image: ({ url, file, caption, stretched, withBorder, withBackground }) => {
    // The keys double as class names in `styles`, so renaming one means renaming the other.
    const looks = { stretched, withBorder, withBackground };
    // Keeps the names of the looks that are switched on: `stretched` true, `withBorder` false and
    // `withBackground` true give "stretched withBackground".
    const classes = Object.entries(looks).flatMap(([look, isWanted]) => (isWanted ? look : []));
    return `<img src="${attribute(url ?? file?.url)}" alt="${attribute(caption)}" class="${classes.join(' ')}">`;
  },
  code: ({ code }) => {
    // The ampersand has to go first. Done last, it would also hit the entities just made, and "<"
    // would end up as `&amp;lt;`.
    const shown = code.replaceAll('&', '&amp;').replaceAll('<', '&lt;').replaceAll('>', '&gt;');
    return `<pre><code>${shown}</code></pre>`;
  },
  raw: ({ html }) => html,
  delimiter: () => '<br>',
  // Players need storage of their own, which nothing in an answer gets. So this one opens outside.
  embed: ({ source, embed, caption }) =>
    `<a class="player" href="${attribute(source || embed)}">${caption || 'Videoyu izleyin'}</a>`,
};

/**
 * The type parameter ties `data` to `type`; with a plain union TypeScript could not tell that the
 * chosen renderer accepts the data.
 */
const render = <Type extends keyof AnswerBlocks>({ type, data }: AnswerBlock<Type>) =>
  renderers[type](data);

/** The answer as a page of its own. */
export const answerPage = (answer: AnswerBlock[]) =>
  foreignText({ styles, body: answer.map(render).join('') });

/**
 * Read when `answerPage` is called, by which time the module has loaded, so it may stand below.
 * Space between blocks comes from the top margin of the later one: 8px as a rule, 16px before a
 * heading and 4px after one. The play sign of `.player` is an empty box whose borders, 16px above
 * and below and 26px on the left, form a triangle.
 */
const styles = `
* { margin: 0; padding: 0; box-sizing: border-box; font-family: 'Nunito Sans', sans-serif }
body { padding-bottom: 16px; color: #000; font-size: 14px; line-height: 18px; overflow-wrap: anywhere }
body > * + * { margin-top: 8px }
body > * + :is(h1, h2, h3, h4, h5, h6) { margin-top: 16px }
body > :is(h1, h2, h3, h4, h5, h6) + * { margin-top: 4px }
a { color: #ff7258 }
p, li { color: #000; font-size: 14px; font-weight: 400; line-height: 18px }
h1, h2, h3, h4, h5, h6 { color: #001248; font-size: 16px; line-height: 20px }
.category { color: rgb(26, 118, 190); font-size: 14px; font-weight: 700; line-height: 18px }
ol, ul { padding-left: 20px }
ol { list-style: upper-roman }
ul { list-style: disc outside }
li + li { margin-top: 4px }
blockquote { padding-left: 12px; border-left: 3px solid #ff7258; font-style: italic }
blockquote footer { color: #797e9f; font-size: 12px; font-style: normal }
table { width: 100%; border-collapse: collapse }
td { padding: 6px 8px; border: 1px solid #c8ced5; vertical-align: top; overflow-wrap: break-word }
img { max-width: 100%; height: auto; vertical-align: top }
.stretched { width: 100% }
.withBorder { border: 1px solid #c8ced5 }
.withBackground { padding: 16px; background: #eff2f6 }
pre { padding: 8px 12px; background: #eff2f6; white-space: pre-wrap }
pre code { font-family: monospace }
.player { display: flex; flex-direction: column; align-items: center; justify-content: center; gap: 12px; aspect-ratio: 16 / 9; padding: 16px; border-radius: 8px; background: #001248; color: #fff; text-align: center; text-decoration: none }
.player::before { content: ''; border: solid transparent; border-width: 16px 0 16px 26px; border-left-color: #fff }
`;
