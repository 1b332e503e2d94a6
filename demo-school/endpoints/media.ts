/*
 * Serves downloads and photo albums to students and staff, and takes in photos that staff send to
 * chosen pupils. The albums of the year are worked out afresh for each request from a place
 * number, so the same place gives the same albums within a month. Sent albums are the exception:
 * keepAlbum adds them to a list kept per school, and both the student and the staff gallery read
 * it. The two staff galleries share staffAlbums and differ in how they state the path of a photo.
 */
import type {ApiReply} from '../../src/contract/common';
import type {
  DownloadRecord,
  DownloadsReply,
  GalleryAlbumRecord,
  GalleryImageRecord,
  GalleryReply,
  StaffDownloadsReply,
} from '../../src/contract/media';
import {currentYear, daysAgo, now, readDay} from '../core/dates';
import {done, filled, formFiles, onlyFields, required} from '../core/endpoints';
import type {Endpoints, StaffCall, StudentCall} from '../core/endpoints';
import {attachment, fileAt, keepUpload} from '../core/files';
import {kept, type School, type Student} from '../core/schools';
import {idsIn, startingAt} from '../core/text';
import {cameraPictures, events, resources} from '../data/media';

/**
 * A link that is a bare file name, such as notes.pdf, becomes an address on this server; another
 * one just loses two leading slashes. The path names the first file, while image_array has them
 * all.
 */
const downloads = (place = 0): DownloadRecord[] =>
  startingAt(resources, place).map(({name, description, days, link = '', files = []}) => ({
    ...{name, description},
    date: daysAgo(days).format('DD MMM, YYYY'),
    weburl: /^[\w-]+\.\w+$/.test(link) ? fileAt(link) : link.replace(/^\/\//, ''),
    path: files.length ? `/uploads/${files[0]}` : '',
    image_array: files.map(attachment),
  }));

const albumCount = 60;
/**
 * Album and place together pick the size, so neighbouring places see different sizes for the same
 * album. The 0 gives an album without photos.
 */
const sizes = [5, 4, 9, 3, 0];

/** An address for each photo, as a school has it; a few entries lead elsewhere. */
const photo = (album: number, at: number, event: string): GalleryImageRecord => {
  // Photo 3 of album 12 is number 12003. The numbers stay unique because the largest album has
  // 1000 photos, which end at 999.
  const number = album * 1000 + at;
  const name = `photo-${number}-${cameraPictures[number % cameraPictures.length]}.jpg`;
  const common = {image_name: name, image_title: `${event} ${at + 1}`};
  // Concerns the first two entries of albums 7, 19, 31, 43 and 55. The first leads to its photo
  // and the second to a page named after the event: Sports Day gives sports-day.html.
  if (album % 12 === 7 && at < 2) {
    const address = fileAt(at ? `${event.toLowerCase().replaceAll(' ', '-')}.html` : name);
    return {...common, image_type: 'url', image_path_url: address};
  }
  return {...common, image_type: 'image', image_path_url: fileAt(name)};
};

/** The albums of this school year, the oldest first. */
const albums = (place: number): (GalleryAlbumRecord & {month: number})[] =>
  Array.from({length: albumCount}, (_, album) => {
    // Spreads the 60 albums over nine months: album 0 lies 8 months back, album 30 lies 8 - 4 = 4
    // back, and album 59 falls in the present month.
    const month = now()
      .startOf('month')
      .subtract(8 - Math.floor((album * 9) / albumCount), 'month');
    const event = events[(album + place) % events.length]!;
    // The last but one is that of a whole year; the last ones have every size.
    const size = album === albumCount - 2 ? 1000 : sizes[(album + place) % sizes.length]!;
    // The month is raised by one because dayjs counts from 0, while the filter in albumsOf
    // compares with numbers from 1 to 12. Albums 4, 14, 24 and so on are named by the event alone.
    return {
      month: month.month() + 1,
      group_name: album % 10 === 4 ? event : `${month.format('MMMM')}, ${event}`,
      images: Array.from({length: size}, (__, at) => photo(album, at, event)),
    };
  });

/** Photos that the staff sent to some pupils. */
type SentAlbum = {
  academicyearid: string;
  month: number;
  group_name: string;
  profileids: string[];
  images: GalleryImageRecord[];
};

/**
 * Starts empty for a school and is added to in place.
 */
const sentAlbums = kept((_: School): SentAlbum[] => []);

const parts = 'title academicyearid sectionid imageDate studentprofileid createdby'.split(' ');

const keepAlbum = (call: StaffCall) => {
  const {school, fields} = call;
  const photos = formFiles(call, [...parts, 'files']);
  onlyFields(fields, ...parts);
  // These two are just checked to be there; the album does not keep them.
  ['sectionid', 'createdby'].forEach(name => filled(fields, name));
  const day = readDay(filled(fields, 'imageDate'));
  const title = required(fields, 'title');
  // The album is complete before push runs, and the photos are stored as its last part, so a
  // missing field stops the call before an upload is kept. With an empty title the group name is
  // the month alone, and each photo is titled by its file name.
  sentAlbums(school).push({
    academicyearid: filled(fields, 'academicyearid'),
    month: day.month() + 1,
    group_name: [day.format('MMMM'), title].filter(Boolean).join(', '),
    profileids: idsIn(filled(fields, 'studentprofileid')),
    images: photos.map(upload => {
      const {filename, servingUrl} = keepUpload(school, upload);
      return {
        image_name: filename,
        image_title: title || filename,
        image_type: 'image',
        image_path_url: servingUrl,
      };
    }),
  });
};

/**
 * Profile ids 1, 101 and 201 all give 0, so pupils a hundred apart see the same generated albums.
 */
const placeOf = ({studentprofileid}: Student) => (studentprofileid - 1) % 100;

/**
 * Without a month, or with an empty one, the whole list is given. The month is compared as text,
 * so 4 matches April and 04 does not. The last step drops month and profileids, which serve the
 * filters and are not part of the reply.
 */
const albumsOf = ({school, student}: StudentCall, month?: string): GalleryReply => ({
  ...done,
  data: {
    gallary_data: [
      // One child has none.
      ...(placeOf(student) === 2 ? [] : albums(placeOf(student))),
      ...sentAlbums(school).filter(({profileids}) =>
        profileids.includes(String(student.studentprofileid)),
      ),
    ]
      .filter(album => !month || String(album.month) === month)
      .map(({group_name, images}) => ({group_name, images})),
  },
});

/** Teachers get a record for each photo, administrators its path on the school's server. */
const staffAlbums = (
  {school, query}: StaffCall,
  pathOf: (address: string, place: number) => GalleryImageRecord['image_path'],
): GalleryReply => {
  onlyFields(query, 'academicyearid', 'employeeid');
  filled(query, 'employeeid');
  const sent = sentAlbums(school).filter(
    ({academicyearid}) => academicyearid === String(query.academicyearid),
  );
  // The year filters the sent albums alone; the generated ones come with any year. The address of
  // an ordinary photo moves into image_path and leaves image_path_url empty, while url entries
  // keep it in both.
  return {
    ...done,
    data: {
      gallary_data: [...albums(1), ...sent].map(({group_name, images}) => ({
        group_name,
        images: images?.map((image, place) => ({
          ...image,
          image_path: pathOf(image.image_path_url ?? '', place),
          image_path_url: image.image_type === 'url' ? image.image_path_url : '',
        })),
      })),
    },
  };
};

export const media: Endpoints = {
  student: {
    'GET api/mobile/downloads': ({student, query}): DownloadsReply => {
      onlyFields(query);
      return {...done, data: {download_array: downloads(placeOf(student))}};
    },
    'GET api/mobile/imageGallery': call => {
      const {query} = call;
      // The month may be left out, so it joins the expected fields just when the query has it.
      onlyFields(query, 'studentprofileid', ...('monthid' in query ? ['monthid'] : []));
      return albumsOf(call, query.monthid);
    },
  },
  staff: {
    'POST api/employee/downloads': ({fields}): StaffDownloadsReply => {
      onlyFields(fields, 'academicyearid');
      const isCurrent = String(fields.academicyearid) === String(currentYear().id);
      return {...done, data: {downloads: isCurrent ? downloads(1) : []}};
    },
    'GET api/employee/StudentImageGallary': call =>
      staffAlbums(call, address => ({cloud_front_serving_url: address})),
    // Every other path comes without its first slash.
    'GET api/admin/StudentImageGallary': call =>
      staffAlbums(call, (address, place) => {
        // Cuts off what stands before the last /files/ or /uploads/, keeping that slash; an
        // address with neither stays whole. Place 0 then gives /uploads/a.jpg and place 1 gives
        // uploads/a.jpg.
        const path = address.replace(/^.*(?=\/(files|uploads)\/)/, '');
        return place % 2 ? path.slice(1) : path;
      }),
    'POST api/employee/UpdateMultiplePartStudentImageGallary': (call): ApiReply => {
      keepAlbum(call);
      return {message: 'Data Saved'};
    },
  },
};
