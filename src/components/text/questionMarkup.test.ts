import {htmlText} from './htmlText';
import {drawnQuestion, simplifyQuestionHtml} from './questionMarkup';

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
])('draws %s with all its letters', (html, text) => {
  expect(htmlText(drawnQuestion(html))).toBe(text);
});
