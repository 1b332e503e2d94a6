import {shade} from './schoolColour';

test.each([
  ['beside its own blue every shade stays', '#00B2F4', ['#0077a8', '#e3f6fe', '#1fc3ff']],
  ['they turn green with a green', '#1E9E5A', ['#15693e', '#e6f4ed', '#3bb172']],
  ['no channel leaves its range', '#FF0000', ['#b00000', '#ffe2e3', '#ff201f']],
])('%s', (_, colour, expected) => {
  expect(['#0077A8', '#E3F6FE', '#1FC3FF'].map(picked => shade(picked, colour))).toEqual(expected);
});
