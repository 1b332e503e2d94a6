import type {HomeworkStudentStatus} from '@/contract/coursework';

const names =
  'Aarav Sharma, Diya Kapoor, Kabir Mehta, Ananya Rao, Vivaan Joshi, Ishita Nair, Arjun Verma, Saanvi Iyer, Reyansh Gupta, Myra Khanna, Advait Kulkarni, Kiara Bose, Dhruv Malhotra, Aadhya Pillai, Neel Chatterjee, Riya Sinha';

/** Sixteen pupils for the sample pages: every other has seen the homework, and some have answered. */
export const samplePupils = names.split(', ').map((studentname, place): HomeworkStudentStatus => {
  const isSeen = place % 2 === 0;
  const isIn = place % 4 === 0;
  return {
    studentname,
    seen_status: isSeen ? 'Seen' : 'Not Seen',
    seendatetime: `26 Apr, 2021 | 10:${String(42 + place).padStart(2, '0')} AM`,
    submit_status: isIn ? 'Submitted' : 'Not Submitted',
    submitdatetime: isIn ? `27 Apr, 2021 | 04:${15 + place} PM` : '',
  };
});
