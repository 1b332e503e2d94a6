/*
 * Checks that colours follow names and values follow labels when series come in another order or
 * with too few values.
 */
import {coloursOf, groupedBarChartData} from './reportChart';

it('keeps the colour of a name and the values of a day, whatever the order of the reply', () => {
  const colours = {computer: '#000000', mobile: '#68B747'};
  const {detail} = groupedBarChartData(
    'Logins',
    ['01 Jun', '02 Jun'],
    [
      {name: 'Mobile', data: [5, '7']},
      {name: 'COMPUTER', data: [1]},
    ],
    colours,
  );
  expect(detail).toMatchObject({
    color_list: ['#68B747', '#000000'],
    dataset: {Mobile: {'02 Jun': '7'}, COMPUTER: {'01 Jun': 1, '02 Jun': undefined}},
  });
  // Only Mobile has a colour of its own, so the six others must draw six different spare ones.
  const many = coloursOf(['A', 'Mobile', 'B', 'C', 'D', 'E', 'F'], colours);
  expect(new Set(many).size).toBe(7);
});
