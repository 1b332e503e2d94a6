import {maskedNumber} from './meetings';

test.each([
  ['9837041200', '98XXXXXX00'],
  [9837041200, '98XXXXXX00'],
  ['12345', '12X45'],
  ['1234', '1234'],
  [undefined, ''],
])('the mobile number %p is shown as %p', (number, shown) => {
  expect(maskedNumber(number)).toBe(shown);
});
