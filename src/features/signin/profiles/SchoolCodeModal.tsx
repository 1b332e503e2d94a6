import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {PrimaryButton} from '@/components/forms/PrimaryButton';
import {TextField} from '@/components/forms/TextField';
import {ModalFrame} from '@/components/popups/ModalFrame';
import {useFirstField} from '@/components/popups/useFirstField';

import {TitleBlock} from '../lookup/TitleBlock';

type FormProps = {
  /** the code of a lookup that has failed, to be corrected */
  typed: string;
  onProceed: (code: string) => void;
};

const CodeForm = ({typed, onProceed}: FormProps) => {
  const [code, setCode] = useState(typed);
  return (
    <View style={styles.form}>
      <TitleBlock
        title="Enter School Code"
        subTitle="Enter a valid school code to access your school's mobile app."
      />
      <TextField
        value={code}
        onChangeText={setCode}
        placeholder="Enter School Code"
        {...useFirstField()}
        autoCapitalize="none"
        autoCorrect={false}
        returnKeyType="send"
        onSubmitEditing={() => onProceed(code)}
      />
      <PrimaryButton
        buttonTitle="Proceed"
        onPress={() => onProceed(code)}
        buttonStyle={styles.button}
      />
    </View>
  );
};

type Props = FormProps & {isModalVisible: boolean; toggleModal: () => void};

/** Asks which school the further profile belongs to. */
export const SchoolCodeModal = ({typed, onProceed, ...frame}: Props) => (
  <ModalFrame label="Enter School Code" {...frame}>
    <CodeForm typed={typed} onProceed={onProceed} />
  </ModalFrame>
);

const styles = StyleSheet.create({
  form: {padding: 20, gap: 22},
  button: {height: 48},
});
