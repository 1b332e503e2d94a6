import type {ComponentProps} from 'react';

import {HtmlBody} from '@/components/text/HtmlBody';
import {QuestionHtml} from '@/components/text/QuestionHtml';
import {hasMarkup} from '@/lib/html/HtmlBodyReader';

type Props = ComponentProps<typeof QuestionHtml> & {isOnlyRead: boolean};

/** The text of a question or an option. Where nobody answers it, it keeps the school's bold words and colours. */
export const PaperHtml = ({isOnlyRead, ...text}: Props) =>
  isOnlyRead && hasMarkup(String(text.html)) ? <HtmlBody {...text} /> : <QuestionHtml {...text} />;
