import { useState } from 'react';
import { View, useWindowDimensions } from 'react-native';

import { Checkbox } from 'App/Components/Inputs/Checkbox';
import { InputSelect } from 'App/Components/Inputs/InputSelect';
import { RadioButton } from 'App/Components/Inputs/RadioButton';
import { TextInput } from 'App/Components/Inputs/TextInput';
import type { TextInputProps } from 'App/Components/Inputs/TextInput';
import { Toggle } from 'App/Components/Inputs/Toggle';
import { CommentBubble } from 'App/Components/Lists/CommentBubble';

import { doNothing, onPressClick } from '../demo/presses';
import { PLACEHOLDER_PARAGRAPH, toGlyph } from '../demo/texts';
import { CenteredView, StretchedView } from '../demo/views';
import { GalleryStyles } from '../GalleryStyles';
import { useStage } from '../runtime/stage';
import type { StoryGroup } from '../runtime/story';

const InputTextComponent = (field: TextInputProps) => {
  const [text, onChangeText] = useState('');
  return (
    <StretchedView>
      <TextInput {...field} testID="acc-label-01" text={text} onChangeText={onChangeText} iconAction={onPressClick} />
    </StretchedView>
  );
};

export const inputText: StoryGroup = {
  name: 'Input Text',
  stories: [
    {
      name: 'Basic',
      draw: ({ boolean, number, text }) => (
        <InputTextComponent
          disabled={boolean('Disabled', false)}
          mandatory={boolean('Mandatory', false)}
          maxLength={number('Max Length', 20)}
          multiline={boolean('Multiline', false)}
          stopAtMax={boolean('Stop At Max', false)}
          label={text('Label', 'Label')}
          error={text('Error', '')}
          suggestion={text('Suggestion', '')}
          icon={toGlyph(text('Icon Name', 'account'))}
        />
      ),
    },
  ],
};

const RadioGroupComponent = ({ disabled }: { disabled: boolean }) => (
  <View style={GalleryStyles.inputSelectScrollview}>
    <RadioButton.Group value="value-05" onValueChange={doNothing} disabled={disabled}>
      <RadioButton value="value-01" label={PLACEHOLDER_PARAGRAPH} description="Description" />
      <RadioButton value="value-02" label="Label [02]">
        <CommentBubble id="1" mode="text" title="comment">
          this is a comment
        </CommentBubble>
      </RadioButton>
      <RadioButton value="value-03" label="Label [03]" />
      <RadioButton value="value-04" label="Label [04]" />
      <RadioButton value="value-05" disabled label="Label [05]" description="Always disabled" />
    </RadioButton.Group>
  </View>
);

const ToggleComponent = ({ disabled }: { disabled: boolean }) => {
  const [on, setOn] = useState(false);
  return (
    <Toggle
      on={on}
      disabled={disabled}
      testID="toggle_test"
      accessibilityLabel="Reminders"
      onPress={() => setOn(!on)}
    />
  );
};

interface CheckboxStoryProps {
  label: string;
  description: string;
  disabled: boolean;
  required: boolean;
  startsChecked: boolean;
}

const CheckboxComponent = ({ startsChecked, ...checkbox }: CheckboxStoryProps) => {
  const [checked, setChecked] = useState(startsChecked);
  return <Checkbox {...checkbox} checked={checked} onPress={() => setChecked(!checked)} />;
};

export const selectionControls: StoryGroup = {
  name: 'Selection Controls',
  stories: [
    { name: 'Radio group', draw: ({ boolean }) => <RadioGroupComponent disabled={boolean('Disabled', false)} /> },
    {
      name: 'Toggle',
      draw: ({ boolean, revision }) => (
        <CenteredView>
          <ToggleComponent key={revision} disabled={boolean('Disabled', false)} />
        </CenteredView>
      ),
    },
    {
      name: 'Checkbox',
      draw: ({ text, boolean, revision }) => (
        <CenteredView>
          <CheckboxComponent
            key={revision}
            label={text('Title', 'Label')}
            description={text('Descrition', 'Description')}
            disabled={boolean('Disabled', false)}
            required={boolean('Required', false)}
            startsChecked={boolean('Checked', false)}
          />
        </CenteredView>
      ),
    },
  ],
};

const options = [
  { idOption: '0', value: 'None', emptyOption: true },
  { idOption: '1', value: 'First value', emptyOption: false },
  { idOption: '2', value: 'Second value', emptyOption: false },
  {
    idOption: '3',
    value: 'Third Value - Nel mezzo del cammin di nostra vita mi ritrovai per una selva oscura',
    emptyOption: false,
  },
];

interface SelectStoryProps {
  required: boolean;
  errorMessage: string;
  labelText: string;
}

/** Room above and below lets the field be scrolled to any height before its list is opened. */
const InputSelectComponent = (field: SelectStoryProps) => {
  const [currentId, setCurrentId] = useState('0');
  const { height } = useWindowDimensions();
  const { isOnSheet } = useStage();
  return (
    <View style={GalleryStyles.inputSelectScrollview}>
      {!isOnSheet && <View style={{ height: height / 3 }} />}
      <InputSelect
        {...field}
        options={options}
        currentId={currentId}
        onPressChoice={({ idOption }) => setCurrentId(idOption)}
        disabled={false}
        sideSheetMode={false}
      />
      {!isOnSheet && <View style={{ height }} />}
    </View>
  );
};

export const inputSelect: StoryGroup = {
  name: 'Input Select',
  stories: [
    {
      name: 'Selectable',
      draw: ({ boolean, text, revision }) => (
        <InputSelectComponent
          key={revision}
          required={boolean('Required', true)}
          errorMessage={text('errorMessage', '')}
          labelText={text('Label Text', 'Label')}
        />
      ),
    },
  ],
};
