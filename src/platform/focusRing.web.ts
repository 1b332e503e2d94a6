import {shade} from '@/styling/schoolColour';

/** Who moves by keyboard sees where; it stands out on white pages and on dark headers. */
const sheet = document.createElement('style');
sheet.textContent = `
:where(:focus-visible){outline:2px solid ${shade('#0A96DB')};outline-offset:1px}
:where(input,textarea):where(:focus-visible){outline-width:1px;outline-offset:-1px}`;
document.head.append(sheet);
