/*
 * Renders 5,000 made-up students through ListBody, to show how the list copes with many rows. The
 * rows and the chip colours are built once when the module loads, so rendering only picks between
 * ready values.
 */
import emptyPicture from '@/Assets/Images/CommonIcon/no_syllabus_found.png';
import {BlueHeader} from '@/components/headers/BlueHeader';
import {PersonRow} from '@/components/lists/PersonRow';
import {StatusChip} from '@/components/lists/StatusChip';
import {ListBody} from '@/components/states/ListBody';
import {StatusPalette} from '@/styling/statusColours';

const first = ['Aarav', 'Diya', 'Kabir', 'Meera', 'Rohan', 'Ananya', 'Vivaan', 'Ishita'];
const last = ['Sharma', 'Patel', 'Singh', 'Nair', 'Gupta', 'Das', 'Reddy'];

/**
 * Remainders keep the data the same on every start. Index 13 takes the sixth first name and the
 * seventh last name, and gives GV-1013, 'Class 2 - B', present. Every ninth student from index 0
 * is absent.
 */
const students = Array.from({length: 5000}, (_, index) => ({
  name: `${first[index % first.length]} ${last[index % last.length]}`,
  lines: [`Adm. No: GV-${1000 + index}`, `Class ${(index % 12) + 1} - ${'ABC'[index % 3]}`],
  isPresent: index % 9 !== 0,
}));

const {approved_outline_color, approved_box_color, reject_outline_color, reject_box_color} =
  StatusPalette;
/**
 * Shared objects, so the chips of all rows get the same two references.
 */
const present = {color: approved_outline_color, backgroundColor: approved_box_color};
const absent = {color: reject_outline_color, backgroundColor: reject_box_color};

export default function RowsPage() {
  return (
    <>
      <BlueHeader heading="5,000 students" />
      <ListBody
        rows={students}
        empty={{imgSource: emptyPicture, heading: 'No students'}}
        renderRow={({name, lines, isPresent}) => (
          <PersonRow
            name={name}
            lines={lines}
            status={
              <StatusChip
                text={isPresent ? 'Present' : 'Absent'}
                colours={isPresent ? present : absent}
              />
            }
          />
        )}
      />
    </>
  );
}
