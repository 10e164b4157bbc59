import { ScrollView, StyleSheet, View } from 'react-native';

import { BottomAction } from 'App/Components/Buttons/BottomAction';
import { Button } from 'App/Components/Buttons/Button';
import { BlankSlate } from 'App/Components/Feedback/BlankSlate';
import { InlineNotification } from 'App/Components/Feedback/InlineNotification';
import { LoadState } from 'App/Components/Feedback/LoadState';
import { ListSimpleItem } from 'App/Components/Lists/ListSimpleItem';
import { t } from 'App/I18n/i18n';
import { ColorsHelper } from 'App/Theme/ColorsHelper';

import { CountLine } from '../shared/contents';
import { Column } from '../shared/FormFrame';
import type { TabProps } from './draft';

const PrivateSlate = ({ mayAssign }: { mayAssign: boolean }) => (
  <BlankSlate
    type="svg"
    svg="TakeABreak"
    title={t('mobile.This playlist is private')}
    subtitle={t(
      mayAssign
        ? 'mobile.This playlist is visible to you only, Assign it to channels so that other users will be able to see your content'
        : 'mobile.This playlist is visible to you only and you cannot publish it in channels due to your platform visibility settings',
    )}
  />
);

export const ChannelsTab = ({
  draft: { channels, status },
  onChange,
  onPressAssign,
}: TabProps & { onPressAssign: (() => void) | undefined }) => (
  <>
    <LoadState
      status="ready"
      isEmpty={channels.length === 0}
      empty={<PrivateSlate mayAssign={onPressAssign !== undefined} />}
      onTryAgain={undefined}
    >
      <ScrollView bounces={false}>
        {status === 'maintenance' && (
          <InlineNotification
            type="alert"
            title={t('standard.Status is set to Under Mantainance')}
            subtitle={t(
              'mobile.Other users will not be able to view this playlist if you do not change the playlist status to Published in the Details tab',
            )}
          />
        )}
        <Column>
          <CountLine
            count={channels.length}
            unit={t(channels.length === 1 ? 'standard.Channel' : 'standard.Channels')}
          />
          {channels.map((channel) => (
            <View key={channel.key} style={[styles.row, { borderColor: ColorsHelper.get('color_border_neutral') }]}>
              <ListSimpleItem
                type="custom"
                title={channel.value}
                rightIcon="cancel"
                rightIconLabel={t('skill.Remove')}
                onPress={() => onChange({ channels: channels.filter((other) => other !== channel) })}
                testID={`playlist_edit_channel_${channel.value}`}
              />
            </View>
          ))}
        </Column>
      </ScrollView>
    </LoadState>
    {onPressAssign && (
      <BottomAction.Bar isColumn>
        <Button.Text
          label={t('standard.Assign to Channels')}
          textStyle="uppercase"
          fullWidth
          onPress={onPressAssign}
          testID="Assign-Channel-Bottom"
        />
      </BottomAction.Bar>
    )}
  </>
);

const styles = StyleSheet.create({ row: { borderBottomWidth: 1 } });
