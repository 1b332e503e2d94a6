/** The school's own colour, in six digits. `Colors`, the screens' shades and the drawn pictures follow it. */
export const schoolColour = '#00B2F4';

/** The blue beside which all shades were picked. It stays when the school's colour changes. */
const pickedBeside = [0, 178, 244];

const channelsOf = (colour: string) =>
  [1, 3, 5].map(place => parseInt(colour.slice(place, place + 2), 16));

/** A shade as it looks beside that blue, with the school's colour in place of what it holds of the blue. */
export const shade = (picked: string, colour = schoolColour) => {
  const channels = channelsOf(picked);
  const strength = (Math.max(...channels) - Math.min(...channels)) / Math.max(...pickedBeside);
  const moved = channelsOf(colour).map((value, i) => {
    const sum = Math.round(channels[i]! + strength * (value - pickedBeside[i]!));
    return Math.min(255, Math.max(0, sum)).toString(16).padStart(2, '0');
  });
  return `#${moved.join('')}`;
};
