import { ScrollView, View } from 'react-native';

import { BlankSlate } from 'App/Components/Feedback/BlankSlate';
import { InputSelect } from 'App/Components/Inputs/InputSelect';
import { TextInput } from 'App/Components/Inputs/TextInput';
import { ListSimpleItem } from 'App/Components/Lists/ListSimpleItem';
import { themedStyles } from 'App/Components/shared/themedStyles';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Spacing } from 'App/Theme/Metrics';

import type { Knob, KnobValues } from './runtime/knobs';

interface KnobProps {
  knob: Knob;
  onChange: (value: KnobValues[string]) => void;
}

const KnobControl = ({ knob, onChange }: KnobProps) => {
  const label = knob.label.trim();
  switch (knob.kind) {
    case 'boolean':
      return <ListSimpleItem type="toggle" title={label} selected={knob.value} onPress={() => onChange(!knob.value)} />;
    case 'select':
      return (
        <View style={getStyles().field}>
          <InputSelect
            labelText={label}
            options={knob.options.map(({ name, value }) => ({
              idOption: value,
              value: name || 'None',
              emptyOption: !name,
            }))}
            currentId={knob.value}
            onPressChoice={({ idOption }) => onChange(idOption)}
          />
        </View>
      );
    case 'number':
      return (
        <View style={getStyles().field}>
          <TextInput
            label={label}
            text={String(knob.value)}
            keyboardType="numeric"
            onChangeText={(text) => onChange(Number(text.replace(',', '.')) || 0)}
          />
        </View>
      );
    default:
      return (
        <View style={getStyles().field}>
          <TextInput label={label} text={knob.value} onChangeText={onChange} />
        </View>
      );
  }
};

interface KnobPanelProps {
  knobs: readonly Knob[];
  onChange: (label: string, value: KnobValues[string]) => void;
}

/** The controls of the story that is shown. */
export const KnobPanel = ({ knobs, onChange }: KnobPanelProps) => {
  const styles = getStyles();
  return (
    <ScrollView style={styles.panel} contentContainerStyle={styles.knobs} keyboardShouldPersistTaps="handled">
      {knobs.length === 0 && (
        <BlankSlate type="svg" svg="NothingHere" title="No knobs" subtitle="This story always looks the same." />
      )}
      {knobs.map((knob) => (
        <KnobControl key={knob.label} knob={knob} onChange={(value) => onChange(knob.label, value)} />
      ))}
    </ScrollView>
  );
};

const getStyles = themedStyles(() => ({
  panel: { flex: 1, backgroundColor: ColorsHelper.get('color_dialog_background_light') },
  knobs: { paddingVertical: Spacing.md, gap: Spacing.xs },
  field: { paddingHorizontal: Spacing.md },
}));
