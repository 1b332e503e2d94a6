/*
 * Collects the pictures that belong to no larger family: status seals, avatars, rating faces,
 * switches, map markers, captioned buttons and decorations. Small builders at the top each fix the
 * size and shape of one kind and take only what varies, such as a colour, a caption or a state.
 * The table at the end calls them, or shared scenes, once for each file. Everything is drawn while
 * the module loads, so the builders and ready strings must stand before the table.
 */
import {shade} from '../../../src/styling/schoolColour';
import {icon} from '../icons';
import {schoolRunFoot} from '../landscape';
import {roundAvatar, squareAvatar} from '../people';
import {paleBackground, seal} from '../scenes';
import {colours, gradient, picture, solo, tileGround, tints, type Picture} from '../shapes';

const {white, primary, dark, grey, green} = colours;

/** Drawn like a button, with its caption. */
const button = (caption: string, width: number) => {
  // The tint is a pair of light and deep, so it can be spread straight into the two colour
  // parameters.
  const {fill, define} = gradient(...tints.sky);
  // The height is fixed and the caption is centred on the width: at 180 it stands at x 90. Text
  // does not shrink or wrap, so a longer caption needs a wider button.
  return picture(
    width,
    44,
    `${define}<rect width="${width}" height="44" rx="10" fill="${fill}"/>` +
      `<text x="${width / 2}" y="28" font-size="16" fill="${white}" text-anchor="middle">${caption}</text>`,
  );
};

/**
 * The x is the centre of the knob. With a radius of 9.5, the 12 for off and 31 for on both leave
 * 2.5 points to the nearer end: 12 - 9.5, and 43 - 40.5.
 */
const toggle = (colour: string, x: number) =>
  picture(
    43,
    24,
    `<rect width="43" height="24" rx="12" fill="${colour}"/><circle cx="${x}" cy="12" r="9.500" fill="${white}"/>`,
  );

/** Faces of the rating: grey until chosen. */
const face = (name: string, isChosen: boolean) =>
  picture(
    56,
    56,
    isChosen
      ? `<circle cx="28" cy="28" r="28" fill="${primary}" fill-opacity=".16"/>${icon(name, 7, 7, 42)}`
      : `<filter id="grey"><feColorMatrix type="saturate" values="0"/></filter><g filter="url(#grey)" opacity=".55">${icon(name, 7, 7, 42)}</g>`,
  );

/** Map marker whose tip marks the place. */
const marker = (colour: string, inner: string) =>
  picture(
    40,
    50,
    `<ellipse cx="20" cy="47" rx="8" ry="2.500" fill="${colours.text}" fill-opacity=".25"/>` +
      `<path d="M20 47C8 33 3 27 3 19a17 17 0 0 1 34 0c0 8-5 14-17 28z" fill="${colour}"/>${inner}`,
  );

/**
 * A ruler of 41 marks, 4.9 apart. The last starts at 40 * 4.9 + 1.5 = 197.5 and ends at 198.5,
 * just inside the picture's width of 200; more marks or a wider step would run out of it.
 */
const ticks = Array.from({length: 41}, (_, i) => {
  // Tens are tested first, because they are multiples of five as well: mark 10 is 12 high, mark 5
  // is 9 and mark 7 is 6.
  const height = i % 10 === 0 ? 12 : i % 5 === 0 ? 9 : 6;
  // Measuring y from 14, the height of the picture, puts all feet on the lower edge, so the marks
  // differ only at the top.
  return `<rect x="${i * 4.9 + 1.5}" y="${14 - height}" width="1" height="${height}" fill="${grey}"/>`;
}).join('');

const award = (from: string, to: string) => {
  const {fill, define} = gradient(from, to);
  // Twelve rays turned by 30 degrees each close the full circle around the centre at 207, 150.
  // Each is 320 long, while the corners are about 256 away, so the outer ends stay out of sight.
  const rays = Array.from(
    {length: 12},
    (_, i) =>
      `<path d="M207 150l-26-320h52z" fill="#fff" fill-opacity=".06" transform="rotate(${i * 30} 207 150)"/>`,
  ).join('');
  // The spread keeps the size and body from picture and adds the flag for full colour, which the
  // gradient over the whole banner needs.
  return {
    ...picture(
      414,
      300,
      `${define}<rect width="414" height="300" fill="${fill}"/>${rays}` +
        icon('sparkles', 40, 40, 36) +
        icon('party-popper', 340, 214, 44) +
        icon('glowing-star', 44, 220, 34) +
        icon('sparkles', 330, 60, 28),
      2,
    ),
    smooth: true,
  };
};

/** Quiet shape for the lower right corner of a card. */
const cornerShape = (colour: string) =>
  picture(
    90,
    70,
    `<clipPath id="card"><rect width="90" height="70"/></clipPath><g clip-path="url(#card)" fill="${colour}">` +
      '<circle cx="82" cy="66" r="56" fill-opacity=".1"/><circle cx="82" cy="66" r="36" fill-opacity=".14"/><circle cx="82" cy="66" r="18" fill-opacity=".2"/></g>',
  );

/**
 * Recolours the icon by replacing two colour codes in its markup. Where a code does not occur,
 * replaceAll changes nothing and reports nothing, so after a change to the icon the codes must be
 * checked. The place is already fixed for a tile of 64: 11 + 42 leaves 11 on the far side.
 */
const pinkBook = icon('closed-book', 11, 11, 42)
  .replaceAll('#ca0b4a', '#F06BDD')
  .replaceAll('#990838', '#B52FA3');

/**
 * Several files repeat the same drawing, because screens refer to them by different paths; a new
 * look belongs in the builder, not in one entry. Icons inside a marker must be centred on 20, 19,
 * the middle of its round head: the house has 9 + 22 / 2 and 8 + 22 / 2, the bus 8 + 24 / 2 and 7
 * + 24 / 2. Rating faces come in pairs, and both files of a pair must name the same icon, or the
 * face would change when chosen.
 */
export const otherPictures: Record<string, Picture> = {
  'Images/success-icon.png': seal('check-bold', ...tints.green),
  'Images/alert-icon.png': seal('warning-bold', '#FF9AA3', tints.red[1]),

  // people without a photo
  'Images/profile_avtar.png': squareAvatar(),
  'Images/profile_image_new.png': squareAvatar(),
  'Images/circular_profile.png': roundAvatar(),
  'Images/avatar-with-bg.png': roundAvatar(),
  'Images/AttendanceImages/defaultProfile.png': squareAvatar(),
  'Images/AttendanceImages/rounded_avtar.png': roundAvatar(),
  'Images/BirthdayImages/rounded_avtar.png': roundAvatar(),
  'Images/StudentLocationImages/rounded_avtar.png': roundAvatar(),
  'Images/DashboardIcon/SidebarIcon/Profile.png': roundAvatar(),
  'Images/StudentDetail/placeholderIcon.png': squareAvatar(),
  'Images/Remarks/user.png': squareAvatar(),
  'Images/Transport/male_icon.png': solo('man-office-worker', 56),
  'Images/Transport/female_icon.png': solo('woman-office-worker', 56),
  'Images/StudentAttendance/BabyProfileUser.png': solo('student', 72),

  // large icons of headers and cards
  'Images/CommonIcon/mark_entry_header_logo.png': solo('memo', 80),
  'Images/CommonIcon/ptm_header_icon.png': solo('handshake', 80),
  'Images/CommonIcon/team_leave_header_icon.png': solo('luggage', 80),
  'Images/CommonIcon/user_info_header_icon.png': solo('identification-card', 80),
  'Images/Acheivement/Troph_Icon.png': solo('trophy', 64),
  'Images/Acheivement/banner_blue.png': award(shade('#2A8FE0'), dark),

  'Images/poor.png': face('disappointed-face', false),
  'Images/okay.png': face('neutral-face', false),
  'Images/good.png': face('slightly-smiling-face', false),
  'Images/excellent.png': face('star-struck', false),
  'Images/poor-selected.png': face('disappointed-face', true),
  'Images/okay-selected.png': face('neutral-face', true),
  'Images/good-selected.png': face('slightly-smiling-face', true),
  'Images/excellent-selected.png': face('star-struck', true),

  'Images/togglebuttonoff.png': toggle(colours.off, 12),
  'Images/togglebuttonon.png': toggle(green, 31),
  'Images/StudentLocationImages/studentLocation.png': marker(
    tints.red[1],
    icon('house-with-garden', 9, 8, 22),
  ),
  'Images/StudentLocationImages/currentLocation.png': marker(
    tints.sky[1],
    `<circle cx="20" cy="19" r="9" fill="${white}"/><circle cx="20" cy="19" r="5" fill="${primary}"/>`,
  ),

  'Images/Transport/bus-location-icon.png': marker(colours.orange, icon('bus', 8, 7, 24)),

  'Images/VehicleTrackingImages/buttonfindlocation.png': button('Find Location', 180),
  'Images/VehicleTrackingImages/getdata.png': button('Get Data', 140),
  'Images/VehicleTrackingImages/savebutton.png': button('Save', 140),
  'Images/VehicleTrackingImages/submitbutton.png': button('Submit', 180),

  'Images/Library/bookPink.png': picture(64, 64, tileGround('pink', 64).ground + pinkBook),

  // decorations
  'Images/VehicleTrackingImages/VechicleFooter.png': schoolRunFoot('bus'),
  'Images/StudentAttendance/StudentAttendanceBottomImageBG.png': schoolRunFoot('school'),
  'Images/bottomImageBox.png': schoolRunFoot('books'),
  'Images/feedback-illustration-transparent.png': schoolRunFoot('star'),
  'Images/Homework/HomeworkBg.png': paleBackground(414, 874),
  'Images/filterBackgroundShadow.png': paleBackground(414, 300),
  'Images/Lines.png': picture(200, 14, ticks),
  'Images/dividerImage.png': picture(
    382,
    1,
    `<rect width="382" height="1" fill="${colours.text}" fill-opacity=".15"/>`,
  ),
  'Images/Result/result1.png': cornerShape(primary),
  'Images/Result/result2.png': cornerShape(colours.violet),
  'Images/Result/result4.png': cornerShape(colours.orange),
};
