import {Pressable, StyleSheet, Text, View} from 'react-native';

import {ChoiceMark} from '@/components/popups/ChoiceMark';
import type {Id} from '@/contract/common';
import type {QuizOption} from '@/contract/quiz';
import {htmlText} from '@/lib/html/htmlText';
import {sameId} from '@/lib/sameId';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {PaperHtml} from './PaperHtml';

type Props = {
  options: readonly QuizOption[] | undefined;
  chosen: Id;
  /** without it the options are only read, and have numbers */
  onChoose?: (option: Id) => void;
  /** the last choice is on its way */
  isResting?: boolean;
};

/** The options of a question, of which one is the answer. */
export const ChoiceAnswer = ({options, chosen, onChoose, isResting}: Props) => (
  <View
    role={onChoose ? 'radiogroup' : 'list'}
    style={[styles.options, isResting && styles.resting]}
  >
    {options?.map(({id, option_value}, at) => {
      const isChosen = sameId(id, chosen);
      return (
        <Pressable
          key={id}
          role={onChoose ? 'radio' : 'listitem'}
          aria-checked={onChoose && isChosen}
          aria-label={htmlText(option_value) || undefined}
          disabled={!onChoose || isResting}
          onPress={() => onChoose?.(id)}
          style={({pressed}) => [styles.option, (isChosen || pressed) && styles.chosen]}
        >
          {!onChoose && <Text style={texts.name}>{at + 1}</Text>}
          <PaperHtml
            html={option_value}
            isOnlyRead={!onChoose}
            style={[styles.text, onChoose && styles.untouched]}
          />
          {onChoose && <ChoiceMark chosen={isChosen} />}
        </Pressable>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  options: {gap: 10},
  resting: {opacity: 0.5},
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 48,
    gap: 12,
    paddingVertical: 10,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.line,
    backgroundColor: Colors.white,
  },
  chosen: {borderColor: Colors.themeSuccess, backgroundColor: '#3ABC000F'},
  text: {flex: 1},
  // A picture takes no touch: the whole row is the option.
  untouched: {pointerEvents: 'none'},
});
