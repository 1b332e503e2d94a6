import type {NewsRecord} from '@/contract/messages';
import {authorBlock, noticePdf} from '@/lib/html/noticePdf';
import {isInPeriod} from '@/lib/period';

import {filterCirculars} from './circulars/circularFilter';
import {newsAuthor, newsDate, newsFiles, newsTime, searchNews} from './news/newsFacts';

const circulars = [
  {id: 1, name: 'SPORTS DAY', createdby: 'Meera Nair', createdon: '05-03-2026 08:30'},
  {id: 2, name: 'Fees', discription_wh: 'Due in March', createdon: '12-03-2025 09:00'},
  {id: 3, name: 'Picnic', discription: '<p>sports shoes</p>', createdon: '03-05-2026 09:00'},
  {id: 4, name: 'Undated', createdon: ''},
  {
    id: 5,
    name: 'Teacher’s\u00a0Day',
    discription_wh: '<p>5<sup>th</sup> to&nbsp;6th, Hall&amp;Field</p>',
  },
];

it.each([
  [{}, [1, 2, 3, 4, 5]],
  [{text: 'sports'}, [1]],
  [{text: 'meera'}, [1]],
  [{text: 'march'}, [2]],
  [{text: "teacher's day"}, [5]],
  [{text: '5th to 6th, hall&f'}, [5]],
  [{text: 'sup'}, []],
  [{month: 'March'}, [1, 2]],
  [{month: 'June'}, []],
])('of the circulars %j leaves %j', (filter, ids) => {
  expect(filterCirculars(circulars, filter).map(({id}) => id)).toEqual(ids);
});

it.each([
  ['2026-03-05', true],
  ['2026-03-09', true],
  ['2026-03-04', false],
  ['2026-03-10', false],
  [undefined, false],
])('%s lies between 5 and 9 March: %s', (date, isInside) => {
  expect(isInPeriod(date, {from: '05-03-2026', to: '09-03-2026'})).toBe(isInside);
});

it('reads what servers leave out of a piece of news', () => {
  const facts = (news: NewsRecord) => [newsDate(news), newsTime(news), newsAuthor(news, 'NA')];
  expect(facts({creationdatetime: '2026-03-05 14:05:00', employeename: 'Meera Nair'})).toEqual([
    '05 Mar, 26',
    '2:05pm',
    'Meera Nair',
  ]);
  expect(facts({employeename: 'null'})).toEqual(['NA', 'NA', 'NA']);
  const filepath = '{"servingUrl":"https://s.example/7","content_type":"image/png"}';
  expect(newsFiles({filename: 'medals.png', filepath})).toEqual([
    {filename: 'medals.png', servingUrl: 'https://s.example/7', content_type: 'image/png'},
  ]);
  expect(newsFiles({filename: 'medals.png', filepath: '{}'})).toEqual([]);
  expect(searchNews([{creationdatetime: '2026-03-05'}, {}], 'mar')).toHaveLength(1);
});

it('escapes everything in a shared page but the text itself', () => {
  const page = noticePdf(
    {title: 'Marks < 33 & help', facts: ['05 Mar, 2026', undefined], body: '<b>Monday</b>'},
    authorBlock('<i>Meera</i>', 'https://s.example/"onerror="x'),
  );
  expect(page).toContain('Marks &lt; 33 &amp; help</h2>');
  expect(page).toContain('><b>Monday</b></main>');
  expect(page).toContain('&lt;i&gt;Meera');
  expect(page).toContain('src="https://s.example/&quot;onerror=&quot;x"');
});
