import type {StyleProp, ViewStyle} from 'react-native';

import {shownQuestion} from '@/lib/html/questionMarkup';

import {HtmlBody} from './HtmlBody';

type Props = {html: string | undefined; style?: StyleProp<ViewStyle>};

/** The text of a question or of an option. */
export const QuestionHtml = ({html, style}: Props) => (
  <HtmlBody html={shownQuestion(html)} keepsLineBreaks style={style} />
);
