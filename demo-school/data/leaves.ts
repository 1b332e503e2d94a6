/** Days from today until the first and the last day, its title's place, reason, status, and a file. */
export type SampleLeave = [number, number, number, string, string, string?];

export const leaves: SampleLeave[] = [
  [40, 42, 1, "My sister's wedding in Jaipur. We are back on Sunday evening.", 'New'],
  // The school approves this one in the moment in which somebody wants to delete it.
  [26, 26, 3, 'Check-up at the eye clinic at 9 am.', 'New', 'clinic-appointment.pdf'],
  [20, 21, 4, 'Visit of the grandparents', 'Pending'],
  [
    -12,
    -10,
    0,
    'Fever and a cough. The note of the doctor is attached.',
    'Approved',
    'doctors-note.pdf',
  ],
  [-30, -30, 2, 'We missed the train home and arrive at noon.', 'Approved'],
  [-41, -37, 2, 'A week in the mountains', 'Rejected'],
];
export const approvedMeanwhile = 1;

/** Of classmates of `student`; the school decides on one while its class teacher does. */
export const classmates: [SampleLeave, isDecidedSoon?: boolean][] = [
  [[3, 3, 2, 'Our flat is being painted and I have to help carry the furniture.', 'NEW']],
  [[5, 9, 4, "My grandmother's eightieth birthday in Kochi", 'New'], true],
  [[8, 8, 3, 'Dentist at 11 am', 'Pending']],
  [[-3, -2, 0, 'Stomach ache since last night', 'Approved']],
  [[-9, -9, 2, 'The bus did not come.', 'Rejected']],
  [[-20, -16, 1, 'Wedding of my cousin', 'Approved']],
];
