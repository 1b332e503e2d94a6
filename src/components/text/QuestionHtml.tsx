import type {StyleProp, ViewStyle} from 'react-native';

import {HtmlBody} from './HtmlBody';
import {drawnQuestion} from './questionMarkup';

type Props = {html: string | undefined; style?: StyleProp<ViewStyle>};

/** The text of a question or of an option. */
export const QuestionHtml = ({html, style}: Props) => (
  <HtmlBody html={drawnQuestion(html)} keepsLineBreaks style={style} />
);
