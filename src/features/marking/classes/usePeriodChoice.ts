import type {Dayjs} from 'dayjs';
import {useState} from 'react';

import {useChoices} from '@/components/forms/useChoices';
import type {Choice} from '@/contract/common';
import type {SchoolSection} from '@/contract/employee';
import type {AttendanceSummaryCard, PeriodAttendanceQuery} from '@/contract/marking';
import {parseDay, serverDay} from '@/lib/dates';
import {sameId} from '@/lib/sameId';
import {sectionName} from '@/lib/sectionName';
import {classSubjects} from '@/services/classSubjects';
import {useEmployee} from '@/Store/people';

import {useChosenDay} from '../useChosenDay';

export type PeriodMode = 's_wise' | 'g_wise';

type Chosen = {
  section?: SchoolSection;
  group?: Choice;
  period?: Choice;
  /** without one, the first that the class has */
  subject?: Partial<Choice>;
};

/** Whose attendance is marked for a period: class, subject or group, period and day. */
export const usePeriodChoice = (isOpen: boolean) => {
  const employee = useEmployee();
  const sections = employee.teacher_section_array ?? [];
  const groups = employee.group_arary ?? [];
  const periods = employee.school_periods ?? [];
  const {day: ownDay, choose: chooseDay} = useChosenDay(isOpen);
  /** of the card that has opened the selection: it counts for that one opening */
  const [cardDay, setCardDay] = useState<Dayjs>();
  if (!isOpen && cardDay) {
    setCardDay(undefined);
  }
  const day = cardDay ?? ownDay;
  const setDay = (next: Dayjs) => {
    setCardDay(undefined);
    chooseDay(next);
  };
  const [chosen, setChosen] = useState<Chosen>({
    section: sections[0],
    group: groups[0],
    period: periods[0],
  });
  const {section, group, period} = chosen;

  const subjects = useChoices(
    () => classSubjects(section?.classid, section?.id),
    [section?.classid, section?.id],
  );
  const taught = subjects.data ?? [];
  const wanted = chosen.subject;
  const subject = wanted
    ? taught.find(({id, name}) => (wanted.id ? sameId(id, wanted.id) : name === wanted.name))
    : taught[0];

  const choose = (change: Chosen) =>
    // The subjects of one class say nothing about another.
    setChosen({...chosen, ...('section' in change && {subject: undefined}), ...change});

  /** Takes over what a card of the summary names; what is not to be found has to be chosen. */
  const chooseAsOn = (card: AttendanceSummaryCard, mode: PeriodMode, date: string) => {
    setCardDay(parseDay(date) ?? undefined);
    choose(
      mode === 'g_wise'
        ? {group: groups.find(({name}) => name === card.groupname)}
        : {
            section: sections.find(each => sectionName(each) === card.classsectionname),
            subject: {name: card.subjectname ?? ''},
          },
    );
  };

  /** What asks for the students; none while something is missing or the subjects are under way. */
  const queryFor = (mode: PeriodMode): PeriodAttendanceQuery | undefined => {
    const hasSubject = subjects.data && (subject || !taught.length);
    if (!section || !period || !hasSubject) {
      return undefined;
    }
    const common = {
      date: serverDay(day),
      periodid: period.id,
      classid: section.classid ?? '',
      academicyearid: employee.currentacademicyearid,
      type: 'insert',
      defaultstatusid: 1,
      subjectid: subject?.id ?? '',
    } as const;
    if (mode === 'g_wise') {
      return group && {...common, groupid: group.id, isGroup: 1};
    }
    return {...common, sectionid: section.id};
  };

  return {
    sections,
    groups,
    periods,
    subjects,
    section,
    group,
    period,
    subject,
    day,
    setDay,
    choose,
    chooseAsOn,
    queryFor,
  };
};

export type PeriodChoice = ReturnType<typeof usePeriodChoice>;
