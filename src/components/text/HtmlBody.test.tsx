import {render, screen, userEvent} from '@testing-library/react-native';
import {Linking} from 'react-native';

import {escapeHtml} from '@/lib/escapeHtml';
import {readHtml} from '@/lib/html/HtmlBodyReader';

import {HtmlBody} from './HtmlBody';

/** One line for each paragraph, cells between bars. */
const textOf = (html: string, keepsLineBreaks?: boolean) => {
  const write = (blocks: ReturnType<typeof readHtml>): string[] =>
    blocks.map(block => {
      switch (block.kind) {
        case 'text':
          return `${block.bullet ? `${block.bullet} ` : ''}${block.runs
            .map(run => ('text' in run ? run.text : `[${run.picture.uri}]`))
            .join('')}`;
        case 'picture':
          return `${block.bullet ? `${block.bullet} ` : ''}[${block.picture.uri}]`;
        case 'line':
          return '---';
        case 'table':
          return block.rows
            .map(row => row.map(cell => write(cell.blocks).join(' / ')).join(' | '))
            .join('\n');
      }
    });
  return write(readHtml(html, keepsLineBreaks)).join('\n');
};

it.each([
  [
    'paragraphs',
    '<p>One\n  two</p>\n<p>&nbsp;</p><div>three<br>four</div>',
    'One two\nthree\nfour',
  ],
  [
    'plain text',
    'Dear Parents,\r\n\r\n\r\nfees < 500 & due\nThanks',
    'Dear Parents,\n\nfees < 500 & due\nThanks',
  ],
  [
    'a text with "<" for a letter',
    'if a<b then c<d\nif a<p and p>0 &amp; x',
    'if a<b then c<d\nif a<p and p>0 & x',
  ],
  ['blanks around tags', 'Dear <b> Parents </b> of <i>III</i>-A', 'Dear Parents of III-A'],
  ['lists', '<ol start=3 type=A><li>x<ul><li>y</li></ul></li><li>z</li></ol>', 'C. x\n• y\nD. z'],
  ['an entry without a list', '<li>2<sup>3</sup> + H<sub>2</sub> = ?</li>', '2³ + H₂ = ?'],
  [
    'a table',
    '<table><tr><th>Day<th>Test<tr><td>Mon<td><p>Art</p><p>Music</p></table>',
    'Day | Test\nMon | Art / Music',
  ],
  [
    'a layout table',
    '<table><tr><td><table><tr><td>Hello</td></tr></table></td></tr></table>',
    'Hello',
  ],
  ['unclosed and unknown tags', '<o:p><p>Hi <b>there<p>Bye</o:p></span>', 'Hi there\nBye'],
  [
    'a text cut off in a tag',
    '</p>Dear</br>all,<p><b>come</b></p><p><span sty',
    'Dear\nall,\ncome',
  ],
  ['one cut off behind a "<"', '<p>Dear all</p><', 'Dear all'],
  ['one cut off in its first tag', 'Dear all <span style="font-si', 'Dear all'],
  [
    'a quote that nobody closed',
    '<div><p>Dear all,</p><p>see <a href="https://x.example>this</a></div>',
    'Dear all,\nsee',
  ],
  [
    'one empty line behind many blanks',
    `Hi<br>${'&nbsp;'.repeat(60)}<br><br>all`,
    `Hi\n${'\u00a0'.repeat(60)}\nall`,
  ],
  ['nothing', ' <p> </p><br> ', ''],
  [
    'a datesheet with merged cells',
    `<table><tr><td rowspan=2>Mon<td>III<td>Art<tr><td> <td><tr><td rowspan=2>Tue<td rowspan=2>IV<td>English<tr>
      <tr><td>Wed<td>V<td>Hindi<tr><td> </table>`,
    'Mon | III | Art\n | \nTue | IV | English\n\nWed | V | Hindi',
  ],
  [
    'lists numbered by their style',
    '<ol style="list-style: lower-roman inside"><li>x</li></ol><ol><li style="list-style-type:upper-alpha">y</li></ol><ul style="list-style-type:decimal"><li>z</li></ul>',
    'i. x\nA. y\n1. z',
  ],
  ['an entry with a picture only', '<ol><li><img src="/a.png"><li>b</ol>', '1. [/a.png]\n2. b'],
  [
    'lines of pre-wrap',
    '<div style="white-space: pre-wrap">Dear all,\n  come</div><div style="white-space:pre-line">one\n  two</div>',
    'Dear all,\n  come\none\ntwo',
  ],
  [
    'gaps to fill',
    '<p>I am <u>&nbsp;&nbsp;</u></p><p><u>&nbsp; </u></p>',
    'I am \u00a0\u00a0\n\u00a0',
  ],
  [
    'films and sounds',
    '<p>See</p><iframe src="//www.youtube.com/embed/abcdefghijk?rel=0"></iframe><video><source src="/a.mp4">old</video><audio src="javascript:x"></audio><iframe src="https://forms.example/x" width=600></iframe>',
    'See\nOpen video\nOpen video\nOpen page',
  ],
  [
    'pictures that nobody can load',
    '<p>If <img src="cid:1" alt="x = 2"> then</p>',
    'If x = 2 then',
  ],
])('reads %s', (_, html, text) => expect(textOf(html)).toBe(text));

const math = (formula: string) =>
  `<math xmlns="http://www.w3.org/1998/Math/MathML">${formula}</math>`;

it.each([
  ['16<sup>1/2</sup> = 4, 9<sup>0.5</sup> = 3', '16¹⁄² = 4, 9⁰·⁵ = 3'],
  [
    '10<sup>–34</sup>, a<sub>n–1</sub>, e<sup>–λt</sup>, 1<sup>ST</sup>',
    '10⁻³⁴, aₙ₋₁, e^(–λt), 1ˢᵗ',
  ],
  ['e<sup>2π</sup>, e<sup>sin x</sup> Tavlora<sup>®</sup>', 'e^(2π), eˢⁱⁿˣ Tavlora®'],
  ['Fee <sup>new students – once a year</sup>', 'Fee new students – once a year'],
  [`5 ${math('<mi>m</mi><mo>/</mo><mi>s</mi>')}`, '5 m/s'],
  [
    'a<sup>m&times;n</sup>, 10<span style="font-size:0.6em;vertical-align:super;">8</span>',
    'a^(m×n), 10⁸',
  ],
  [
    `Solve ${math('<mfrac><mn>1</mn><mn>2</mn></mfrac><mo>+</mo><msup><mi>x</mi><mn>2</mn></msup><mo>=</mo><msqrt><mn>16</mn></msqrt>')}.`,
    'Solve ½ + x² = √16.',
  ],
  [
    math(
      '<mi>x</mi><mo>=</mo><mfrac><mrow><mo>-</mo><mi>b</mi><mo>±</mo><msqrt><msup><mi>b</mi><mn>2</mn></msup><mo>-</mo><mn>4</mn><mi>a</mi><mi>c</mi></msqrt></mrow><mrow><mn>2</mn><mi>a</mi></mrow></mfrac>',
    ),
    'x = (−b ± √(b² − 4ac))/(2a)',
  ],
  [
    math('<mn>2</mn><mfrac><mn>3</mn><mn>7</mn></mfrac><mi>x</mi><mo>–</mo><mi>y</mi>'),
    '2 3/7 x − y',
  ],
  [
    math(
      '<semantics><mrow><mi>sin</mi><mi>x</mi><mo>&#x2062;</mo><msub><mi>a</mi><mn>1</mn></msub></mrow><annotation encoding="x">\\sin x</annotation></semantics>',
    ),
    'sin xa₁',
  ],
  [
    math('<mroot><mi>x</mi><mn>3</mn></mroot><mo>≤</mo><msup><mn>2</mn><mn>0.5</mn></msup>'),
    '∛x ≤ 2⁰·⁵',
  ],
  [
    math(
      '<mi>x</mi><mo>=</mo><mn>2</mn><mspace width="1em"/><mi>y</mi><mo>=</mo><mn>3</mn><mo>&#xA0;</mo><mi>z</mi><mtext>&nbsp;is odd</mtext>',
    ),
    'x = 2\u2003y = 3\u00a0z\u00a0is odd',
  ],
  [
    math(
      '<msub><mrow><mi>S</mi><mi>O</mi></mrow><mn>4</mn></msub><mo>+</mo><mmultiscripts><mi>U</mi><mprescripts/><mn>92</mn><mn>235</mn></mmultiscripts><mo>+</mo><msup><msqrt><mi>x</mi></msqrt><mn>2</mn></msup>',
    ),
    'SO₄ + ²³⁵₉₂U + (√x)²',
  ],
  [
    math(
      '<mfenced open="|" close="|"><mrow><mover><mi>x</mi><mo>¯</mo></mover><mo>-</mo><mn>3</mn></mrow></mfenced><mo>&lt;</mo><mfenced><mi>a</mi><mi>b</mi></mfenced>',
    ),
    '|x\u0304 − 3| < (a, b)',
  ],
])('writes %s', (html, text) => expect(textOf(html)).toBe(text));

it('keeps the line breaks of mails without doubling those of their tags', () => {
  expect(textOf('<p>Hello,<br>\nhow are\nyou?</p>\n<p>Bye</p>', true)).toBe(
    'Hello,\nhow are\nyou?\nBye',
  );
});

it('shows of a hostile page nothing but its text', async () => {
  const opened = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  const hostile = `<script>steal()</script><style>*{color:red}</style><title>t</title>
    <iframe src="https://evil.example" srcdoc="<p>frame</p>">in</iframe><object data="x">o</object>
    <svg onload="steal()"><text>s</text></svg><textarea></p></textarea><noscript><p>n</p></noscript>
    <img src="file:///data/secret.png" alt="f"><img src="javascript:steal()" onerror="steal()">
    <img src="https://spy.example/1.gif" width="1" height="1">
    <a href=" JavaScript:steal()" onclick="steal()">script</a>
    <a href="file:///data">file</a> <a href="intent://x">app</a> <a href="https://school.example">school</a>
    <p style="display:none">hidden</p><p style="color:#fffffe">pale</p><!--[if mso]>c<![endif]-->`;
  expect(textOf(hostile)).toBe('Open page\nf script file app school\npale');
  render(<HtmlBody html={hostile} />);
  for (const text of ['script ', 'file', 'app', 'school']) {
    await userEvent.press(screen.getByText(text.trim(), {exact: false}));
  }
  expect(opened.mock.calls).toEqual([['https://school.example']]);
  expect(screen.getByText('pale')).not.toHaveStyle({color: '#fffffe'});
});

it('reads a page that is built to exhaust it', () => {
  const deep = '<div><table><tr><td><ul><li>'.repeat(2000);
  expect(textOf(`${deep}end`)).toContain('end');
});

it('escapes what enters a page', () => {
  expect(escapeHtml(`<a title="x" id='y'>&`)).toBe(
    '&lt;a title=&quot;x&quot; id=&#39;y&#39;&gt;&amp;',
  );
  expect(escapeHtml(null)).toBe('');
});
