import { StyleSheet } from 'react-native';

import { RippleTouchable } from 'App/Components/Buttons/RippleTouchable';
import { Checkbox } from 'App/Components/Inputs/Checkbox';
import { TypographyText } from 'App/Components/Text/TypographyText';
import type { PolicyField } from 'App/Mappers/Policy/records';

export interface PrivacyLink {
  label: string;
  testID: string;
  onPress: () => void;
}

interface PrivacyProps {
  field: PolicyField;
  onCheckPress: (fieldId: string) => void;
  /** To the whole text. */
  link?: PrivacyLink | undefined;
}

/** One consent to tick. */
export const Privacy = ({
  field: { id, message, mandatory, isSubPolicy, answer },
  onCheckPress,
  link,
}: PrivacyProps) => (
  <Checkbox
    label={message}
    required={mandatory}
    isChild={isSubPolicy}
    checked={answer}
    testID={`checkbox-noGroup-${message}-${mandatory ? 'required' : 'notRequired'}-${answer ? 'selected' : 'unselected'}`}
    onPress={() => onCheckPress(id)}
  >
    {link && (
      <RippleTouchable role="link" testID={link.testID} hitSlop={10} onPress={link.onPress} style={styles.link}>
        <TypographyText typography="link_01" color="accent">
          {link.label}
        </TypographyText>
      </RippleTouchable>
    )}
  </Checkbox>
);

const styles = StyleSheet.create({ link: { alignSelf: 'flex-start', justifyContent: 'center', minHeight: 24 } });
