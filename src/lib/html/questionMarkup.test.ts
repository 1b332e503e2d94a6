import {readHtml} from './HtmlBodyReader';
import {htmlText} from './htmlText';
import {shownQuestion, simplifyQuestionHtml} from './questionMarkup';

const link = (address: string) => `<br><a href="${address}">${address}</a></br>`;

it.each([
  ['<P>What&nbsp;is <b>7</b>&nbsp;?</P>', '<li>What is 7 ?</li>'],
  ['   ', ''],
  [undefined, ''],
  ['<p style="color:red">In style</p>', '<p "color:red">In style</li>'],
  ['one<br>two</br>three', 'one\ntwo\nthree'],
  ['<style>a</style>Which?<style>b</style>', 'Which?'],
  ['<a href="https://x.example/a"><span class="k">here</span></a>', 'here'],
  ['<img src="https://x.example/a.png">', '<img src="https://x.example/a.png">'],
  ['https://x.example/a&nbsp;&nbsp;Why?', `\u00a0\u00a0Why?${link('https://x.example/a')}`],
  ['See https://x.example/a.</li> Why?', `See </li> Why?${link('https://x.example/a.')}`],
  [
    'HTTP://x.example http://y.example HTTP://x.example',
    `${link('HTTP://x.example')}${link('http://y.example')}${link('HTTP://x.example')}`,
  ],
])('simplifies %s', (html, simple) => {
  expect(simplifyQuestionHtml(html).replace(/^ +/, '')).toBe(simple);
});

it.each([
  ['If b<a then a>b. Prove it.', 'If b<a then a>b. Prove it.'],
  ['<p>If b&lt;a then a&gt;b.</p>', 'If b<a then a>b.'],
  ['x<p and p>1: see https://x.example first', 'x<p and p>1: see https://x.example first'],
  [
    '<p><math><mstyle displaystyle="true"><mfrac><mstyle displaystyle="true"><mn>1</mn></mstyle><mn>2</mn></mfrac></mstyle></math> of 10<span style="font-size:9pt;vertical-align:super">8</span></p>',
    '½ of 10⁸',
  ],
])('shows %s with all its letters', (html, text) => {
  expect(htmlText(shownQuestion(html))).toBe(text);
});

/** One line for each paragraph. */
const linesOf = (html: string) =>
  readHtml(shownQuestion(html), true).map(block => {
    const bullet = 'bullet' in block ? (block.bullet ?? '') : '';
    const runs = block.kind === 'text' ? block.runs : [];
    return bullet + runs.map(run => ('text' in run ? run.text : '')).join('');
  });

it.each([
  [
    '<ol><li><p>First</p></li>\n<li><p style="color:red">Second</p><p>goes on</p></li></ol>',
    ['1.First', '2.Second', 'goes on'],
  ],
  [
    '<ol style="list-style-type: lower-alpha"><li><img src="/styles/a.png"></li><li>b</li></ol>',
    ['a.', 'b.b'],
  ],
  [
    '<p>for i in x:<br />\n&nbsp;&nbsp;&nbsp; print(i)</p><p>A&nbsp;gap: <u>&nbsp;&nbsp;&nbsp;</u></p>',
    ['for i in x:\n\u00a0\u00a0\u00a0 print(i)', 'A gap: \u00a0\u00a0\u00a0'],
  ],
  ['<p style="white-space: normal">(a) one<br>(b) two</p>', ['(a) one\n(b) two']],
  ['for i in x:\n    print(i)', ['for i in x:\n\u00a0\u00a0\u00a0 print(i)']],
])('shows the lines of %s', (html, lines) => expect(linesOf(html)).toEqual(lines));
