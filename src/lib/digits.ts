/** The zeros of the scripts that phones in India and around it write; their other digits follow them. */
const zeros = [...'٠۰०০੦૦୦௦౦೦൦０'].map(zero => zero.charCodeAt(0));

/** "१२३" is 123, whatever script a keyboard writes. */
export const plainDigits = (text: string) =>
  text.replace(/[^\x00-\x7f]/g, character => {
    const digit = zeros
      .map(zero => character.charCodeAt(0) - zero)
      .find(value => value >= 0 && value < 10);
    return digit === undefined ? character : String(digit);
  });

/** Whether a phone's field holds a number at all: offices fill it with "N/A", "-" or zeros, too. */
export const hasNumber = (phone: string | undefined) =>
  /[1-9](\D*\d){3}/.test(plainDigits(phone ?? ''));

/** Also the unseen marks that phones copy with a number of their contacts. */
const betweenDigits = /[\s().\p{Pd}\p{Cf}]/gu;

/** The ten digits of "+91 98765 43210" or "098765-43210"; whatever is no such number stays as it is. */
export const mobileNumber = (text: string) =>
  /^(?:(?:\+|00)?91|0)?(\d{10})$/.exec(plainDigits(text).replace(betweenDigits, ''))?.[1] ?? text;

/** The code in what was pasted, "Your OTP is 4829", else the first `length` letters and digits. */
export const codeIn = (text: string, length: number) => {
  const plain = plainDigits(text);
  const alone = new RegExp(`(?:^|[^a-z\\d])(\\d{${length}})(?![a-z\\d])`, 'i').exec(plain)?.[1];
  return alone ?? plain.replace(/[^a-z\d]/gi, '').slice(0, length);
};
