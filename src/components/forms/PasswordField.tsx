import {useState} from 'react';
import {Platform, StyleSheet, type TextInputProps} from 'react-native';

import eyeOffIcon from '@/Assets/Images/eye-off.png';
import eyeIcon from '@/Assets/Images/eye.png';

import {box} from './FieldFrame';
import {PictureButton} from './PictureButton';
import {TextInputFrame, type InputProps} from './TextInputFrame';

type Props = Omit<InputProps, 'secureTextEntry' | 'onBlur'> & {
  handleBlur?: TextInputProps['onBlur'];
};

/** A labelled password with an eye that shows and hides it. */
export const PasswordField = ({handleBlur, ...input}: Props) => {
  const [isHidden, setIsHidden] = useState(true);
  return (
    <TextInputFrame
      autoCapitalize="none"
      autoCorrect={false}
      onBlur={handleBlur}
      {...input}
      secureTextEntry={isHidden}
      labelSpacing={-0.42}
      ownStyle={[box.line, styles.input]}
    >
      <PictureButton
        name={isHidden ? 'Show password' : 'Hide password'}
        source={isHidden ? eyeOffIcon : eyeIcon}
        size={20}
        onPress={() => setIsHidden(!isHidden)}
        style={styles.eye}
      />
    </TextInputFrame>
  );
};

const styles = StyleSheet.create({
  input: {paddingRight: 55, fontWeight: Platform.OS === 'ios' ? '500' : '600'},
  eye: {position: 'absolute', top: 15, right: 20},
});
