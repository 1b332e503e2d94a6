import {requestAddress} from './requestAddress';

const place = 'https://school.example/files';

it.each([
  ['Term 1 [final].pdf', 'Term%201%20%5Bfinal%5D.pdf'],
  ['Term%201.pdf?v=a%2Bb&x=1', 'Term%201.pdf?v=a%2Bb&x=1'],
  ['100% done.pdf', '100%25%20done.pdf'],
  ['100%25.pdf', '100%25.pdf'],
  ['Fee Chart #2.pdf', 'Fee%20Chart%20%232.pdf'],
  ['Chart.pdf#page=2', 'Chart.pdf#page=2'],
])('the file %j is asked for as %j', (file, asked) => {
  expect(requestAddress(`${place}/${file}`)).toBe(`${place}/${asked}`);
});
