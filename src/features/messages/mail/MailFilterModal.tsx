import {ChoiceFilterSheet, type ChoiceFilterProps} from '@/components/popups/ChoiceFilterSheet';

import type {MailFilter} from './mailFilter';

const choices = [
  {name: 'View All Read Mails', value: 'Read'},
  {name: 'View All Unread Mails', value: 'Un-Read'},
] as const;

/** Filters the inbox by whether a mail was read. */
export const MailFilterModal = (props: Omit<ChoiceFilterProps<MailFilter>, 'choices'>) => (
  <ChoiceFilterSheet {...props} choices={choices} />
);
