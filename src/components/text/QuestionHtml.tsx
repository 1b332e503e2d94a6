import type {StyleProp, ViewStyle} from 'react-native';

import {drawnQuestion} from '@/lib/html/questionMarkup';

import {HtmlBody} from './HtmlBody';

type Props = {html: string | undefined; style?: StyleProp<ViewStyle>};

/** The text of a question or of an option. */
export const QuestionHtml = ({html, style}: Props) => (
  <HtmlBody html={drawnQuestion(html)} keepsLineBreaks style={style} />
);
