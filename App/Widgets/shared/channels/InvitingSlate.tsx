import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from 'App/Components/Buttons/Button';
import { BlankSlate } from 'App/Components/Feedback/BlankSlate';
import { Spacing } from 'App/Theme/Metrics';

interface InvitingSlateProps {
  svg: 'TakeABreak' | 'DifferentContentFiles';
  title: string;
  subtitle: string;
  button: Pick<ComponentProps<typeof Button.Raised>, 'label' | 'accessibilityLabel' | 'onPress'> | undefined;
}

/** There is nothing yet, and the learner can change that. */
export const InvitingSlate = ({ button, ...slate }: InvitingSlateProps) => (
  <>
    <BlankSlate type="svg" {...slate} />
    {button && (
      <View style={styles.button}>
        <Button.Raised {...button} textStyle="uppercase" />
      </View>
    )}
  </>
);

const styles = StyleSheet.create({ button: { marginTop: Spacing.xs } });
