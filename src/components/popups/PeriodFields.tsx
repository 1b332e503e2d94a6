import {Fragment, useState} from 'react';
import {Image, Pressable, StyleSheet, Text} from 'react-native';

import calendarIcon from '@/Assets/Images/calendar-theme-icon.png';
import {FieldPair} from '@/components/forms/FieldPair';
import {parseDay, serverDay} from '@/lib/dates';
import type {Period} from '@/lib/period';
import {lineColours} from '@/styling/colours';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {DatePickerModal} from './DatePickerModal';
import type {DayInput} from './MonthCalendar';
import {ShowAlert} from './ShowAlert';

const fields = [
  {
    end: 'from',
    title: 'From Date',
    outOfOrder: 'From Date should be less or equal to TO Date',
  },
  {
    end: 'to',
    title: 'To Date',
    outOfOrder: 'To Date should be greater or equal to From Date',
  },
] as const;

type Props = {
  period: Period;
  setPeriod: (period: Period) => void;
  /** the days that can be chosen at all */
  earliest?: DayInput;
  latest?: DayInput;
  /** Each calendar ends at the other day; without it, an alert refuses a day that does not fit the other. */
  isBounded?: boolean;
  /** The title of each stays above its day. */
  isTitled?: boolean;
  /** As long as there is no last day, its calendar marks the first one. */
  marksFirst?: boolean;
};

/** The first and the last day of a period, side by side. */
export const PeriodFields = ({
  period,
  setPeriod,
  earliest,
  latest,
  isBounded,
  isTitled,
  marksFirst,
}: Props) => {
  const bounds = {
    from: {minDate: earliest, maxDate: (isBounded && period.to) || latest},
    to: {minDate: (isBounded && period.from) || earliest, maxDate: latest},
  };
  const [open, setOpen] = useState<keyof Period>();
  return (
    <FieldPair>
      {fields.map(({end, title, outOfOrder}) => {
        const choose = (day: Date) => {
          const next = {...period, [end]: serverDay(day)};
          const isInOrder =
            !next.from || !next.to || !parseDay(next.from)?.isAfter(parseDay(next.to));
          if (isInOrder) {
            setPeriod(next);
          } else {
            ShowAlert(outOfOrder);
          }
        };
        return (
          <Fragment key={end}>
            {isTitled && (
              <Text aria-hidden style={styles.title}>
                {title}
              </Text>
            )}
            <Pressable
              accessibilityRole="button"
              accessibilityLabel={period[end] ? `${title} ${period[end]}` : title}
              onPress={() => setOpen(end)}
              style={({pressed}) => [
                styles.field,
                !!period[end] && styles.chosen,
                pressed && styles.pressed,
              ]}
            >
              <Text numberOfLines={1} style={[styles.text, !period[end] && styles.empty]}>
                {period[end] || (isTitled ? 'Select a date' : title)}
              </Text>
              <Image source={calendarIcon} style={styles.icon} />
            </Pressable>
            <DatePickerModal
              isModalVisible={open === end}
              toggleModal={() => setOpen(undefined)}
              date={period[end] || (marksFirst ? period.from : undefined)}
              {...bounds[end]}
              setDate={choose}
            />
          </Fragment>
        );
      })}
    </FieldPair>
  );
};

const styles = StyleSheet.create({
  title: {...texts.label, marginBottom: 4},
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    height: 48,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: lineColours.open,
    backgroundColor: Colors.white,
  },
  chosen: {borderColor: Colors.primary, backgroundColor: `${Colors.primary}14`},
  pressed: {opacity: 0.6},
  text: {...texts.fact, flex: 1},
  empty: {opacity: 0.65},
  icon: {width: 18, height: 18},
});
