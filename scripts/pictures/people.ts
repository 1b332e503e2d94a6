import {shade} from '../../src/styling/schoolColour';
import {colours, gradient, picture} from './shapes';

/** Head and shoulders for people without a photo; the shoulders run out of the lower edge. */
const bust = (size: number, ground: string, figure: string, hair?: string) => {
  const head = size * 0.19;
  const x = size / 2;
  const y = size * 0.4;
  // The shoulders peak at 0.64 of the size and the head ends at 0.59, which leaves a thin line of
  // ground between them: 4.4 at size 88. They end at 1.02, just past the edge, so no seam shows
  // there.
  return (
    ground +
    `<path d="M${size * 0.12} ${size * 1.02}c0-${size * 0.26} ${size * 0.16}-${size * 0.38} ${size * 0.38}-${size * 0.38}s${size * 0.38} ${size * 0.12} ${size * 0.38} ${size * 0.38}z" fill="${figure}"/>` +
    `<circle cx="${x}" cy="${y}" r="${head}" fill="${figure}"/>` +
    (hair ?? '')
  );
};

/**
 * Made once and shared, so each picture has to carry the definition in its own body.
 */
const pale = gradient(colours.mist, shade('#BFE2F8'));
const figure = shade('#5FA9DA');

export const squareAvatar = (size = 88) =>
  picture(
    size,
    size,
    bust(
      size,
      `${pale.define}<rect width="${size}" height="${size}" fill="${pale.fill}"/>`,
      figure,
    ),
  );

/**
 * The clip cuts ground and shoulders to the circle; the corners stay clear.
 */
export const roundAvatar = (size = 88) =>
  picture(
    size,
    size,
    `<clipPath id="round"><circle cx="${size / 2}" cy="${size / 2}" r="${size / 2}"/></clipPath><g clip-path="url(#round)">` +
      bust(
        size,
        `${pale.define}<rect width="${size}" height="${size}" fill="${pale.fill}"/>`,
        figure,
      ) +
      '</g>',
  );
