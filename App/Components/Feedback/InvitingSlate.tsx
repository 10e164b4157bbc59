import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { Spacing } from 'App/Theme/Metrics';

import { Button } from '../Buttons/Button';
import { BlankSlate } from './BlankSlate';

interface InvitingSlateProps {
  svg: 'TakeABreak' | 'DifferentContentFiles' | 'OnTheWay';
  title: string;
  subtitle: string;
  button: Pick<ComponentProps<typeof Button.Raised>, 'label' | 'testID' | 'onPress'> | undefined;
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
