/*
 * Lays out the buttons and the input fields in their different states: with an icon, disabled, in
 * error, loading, empty or with text that is too long for its place. Nearly all of it is fixed
 * props, and presses end in a shared handler that does nothing. The first dropdown is the
 * exception: it writes its choice to the state of the page and reads it back from there.
 */
import {useState, type ReactNode} from 'react';
import {View} from 'react-native';

import flagIcon from '@/Assets/Images/arrow-down-dark-icon.png';
import filterIcon from '@/Assets/Images/CommonIcon/filter.png';
import searchIcon from '@/Assets/Images/SearchHeader.png';
import {ActionButton} from '@/components/forms/ActionButton';
import {DropdownSelect} from '@/components/forms/DropdownSelect';
import {FilterButtonView} from '@/components/forms/FilterButtonView';
import {IconButton} from '@/components/forms/IconButton';
import {PasswordField} from '@/components/forms/PasswordField';
import {PrimaryButton} from '@/components/forms/PrimaryButton';
import {ShadowCard} from '@/components/forms/ShadowCard';
import {TextAreaField} from '@/components/forms/TextAreaField';
import {TextField} from '@/components/forms/TextField';
import {
  ApprovalButtonView,
  BorderButton,
  ButtonView,
  ButtonViewWithoutMargin,
} from '@/components/forms/TitleButtons';
import {StatusPalette} from '@/styling/statusColours';
import {Colors, FontFamily} from '@/styling/variables';

import {Sample, SamplePage, Words} from './Sample';

/**
 * Fills the handlers that the samples have to pass, so that a press has no effect on the page. The
 * disabled PrimaryButton and the disabled IconButton are given no handler at all.
 */
const nothing = () => undefined;
/**
 * The ids are the positions, from 0 for 'Class Teacher' to 4 for 'Library'. The first id is
 * therefore falsy, which makes it a useful case: a test such as id ? … : … would treat that
 * recipient as not chosen, while a comparison with undefined would not.
 */
const recipients = [
  'Class Teacher',
  'Principal',
  'Accounts Office',
  'Transport Desk',
  'Library',
].map((name, id) => ({id, name}));

/**
 * Sets buttons side by side and lets them wrap. Without flexWrap the button of 260 would have to
 * share one line with the others on a narrow screen, instead of moving to the next.
 */
const Row = ({children}: {children: ReactNode}) => (
  <View style={{flexDirection: 'row', flexWrap: 'wrap', gap: 10}}>{children}</View>
);

/**
 * The fields are given a fixed value or none, and no change handler, so what is typed into them
 * reaches no state of this page. To show a further state of a component, add another element with
 * other props to its sample; nothing else has to follow.
 */
export default function FormsPage() {
  // Undefined until something is picked, so the first dropdown also shows how it looks without a
  // choice. The type is taken from the list itself and follows when the entries gain a field.
  const [recipient, setRecipient] = useState<(typeof recipients)[number]>();
  // The common look of the title buttons. It is spread first and the later props win: Reset turns
  // white with a blue title because its bgColor and titleColor stand after the spread. With the
  // spread last, these would be overwritten and Reset would look like Apply.
  const look = {
    bgColor: StatusPalette.blue,
    titleColor: Colors.white,
    fontFamily: FontFamily.pfBold,
  };
  // The last three dropdowns cover the cases without a list to choose from: an empty data array
  // with an error, a load that is still busy, and a load that ended with a failure. The last two
  // pass load in place of data. The long reason repeats 15 characters 40 times, so the text area
  // has to cope with 600.
  return (
    <SamplePage>
      <Sample name="PrimaryButton">
        <Row>
          <PrimaryButton buttonTitle="Submit" onPress={nothing} />
          <PrimaryButton buttonTitle="Search" source={searchIcon} onPress={nothing} />
          <PrimaryButton buttonTitle="Send" disabled />
          <PrimaryButton
            buttonTitle="Pay the fees of both children for the second term"
            buttonStyle={{width: 260}}
            onPress={nothing}
          />
        </Row>
      </Sample>
      <Sample name="IconButton">
        <Row>
          <IconButton buttonTitle="reply" source={filterIcon} onPress={nothing} />
          <IconButton buttonTitle="forward" source={filterIcon} disabled />
        </Row>
      </Sample>
      <Sample name="FilterButtonView · ActionButton">
        <Row>
          <FilterButtonView onPress={nothing} />
          <FilterButtonView viewHeight={36} filterText="Sort by" onPress={nothing} />
        </Row>
        <ActionButton title="APPLY" bgColor={Colors.primary} textStyle={{color: Colors.white}} />
      </Sample>
      <Sample name="BorderButton · ButtonView · ApprovalButtonView">
        <View style={{flexDirection: 'row', height: 44, gap: 10}}>
          <BorderButton
            {...look}
            bgColor={Colors.white}
            titleColor={StatusPalette.blue}
            borderColor={StatusPalette.blue}
            title="Reset"
            btnReset={nothing}
          />
          <BorderButton
            {...look}
            borderColor={StatusPalette.blue}
            title="Apply"
            btnApply={nothing}
          />
        </View>
        <View style={{flexDirection: 'row', marginTop: 10}}>
          <ButtonView {...look} title="Apply" btnApply={nothing} />
          <ApprovalButtonView {...look} title="ACCEPT" btnApproved={nothing} />
          <ButtonViewWithoutMargin {...look} title="Approve" btnApprove={nothing} />
        </View>
      </Sample>
      <Sample name="TextField">
        <View style={{gap: 24}}>
          <TextField label="User ID" placeholder="Enter your user id" />
          <TextField label="User ID" value="GV-1001" rightIcon isRightIconActive />
          <TextField
            label="Mobile Number"
            leftIcon={flagIcon}
            leftIconText="+91"
            keyboardType="number-pad"
            maxLength={10}
          />
          <TextField
            label="School Code"
            value="xyz"
            isError
            errorText="Please enter a valid school code"
          />
        </View>
      </Sample>
      <Sample name="PasswordField">
        <View style={{gap: 24}}>
          <PasswordField label="Password" placeholder="Enter your password" />
          <PasswordField label="Password" isError errorText="Invalid Credentials" />
        </View>
      </Sample>
      <Sample name="DropdownSelect">
        <View style={{gap: 24}}>
          <DropdownSelect
            label="Send To"
            data={recipients}
            selectedValue={recipient}
            setSelectedValue={setRecipient}
          />
          <DropdownSelect
            label="Leave Type"
            data={[]}
            setSelectedValue={nothing}
            isError
            errorText="Required"
          />
          <DropdownSelect
            label="On the way"
            load={{busy: true, reload: nothing}}
            setSelectedValue={nothing}
          />
          <DropdownSelect
            label="Not loaded"
            load={{busy: false, failure: new Error('no reply'), reload: nothing}}
            setSelectedValue={nothing}
          />
        </View>
      </Sample>
      <Sample name="TextAreaField">
        <View style={{gap: 24}}>
          <TextAreaField label="Message" placeholder="Write your message" />
          <TextAreaField
            label="Reason"
            isError
            errorText="Required"
            value={'A long reason. '.repeat(40)}
          />
        </View>
      </Sample>
      <Sample name="ShadowCard">
        <ShadowCard cardWithShadowBoxStyle={{padding: 20, marginBottom: 20}}>
          <Words>Green Valley Public School</Words>
        </ShadowCard>
      </Sample>
    </SamplePage>
  );
}
