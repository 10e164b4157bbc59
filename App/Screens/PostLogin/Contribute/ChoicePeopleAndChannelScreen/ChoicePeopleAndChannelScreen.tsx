import { View } from 'react-native';

import { ToolbarActionType } from 'App/Components/Bars/Toolbar/ToolbarActionType';
import { ChipList } from 'App/Components/Buttons/Chip/ChipList';
import { LoadFailure } from 'App/Components/Feedback/LoadState';
import { FormScroll } from 'App/Components/Frames/FormScroll';
import { useAnnouncement } from 'App/Components/hooks/useAnnouncement';
import { SearchInput } from 'App/Components/Inputs/SearchInput';
import { ListAvatarItem, minHeightListAvatarItem } from 'App/Components/Lists/ListAvatarItem';
import { ListLoader } from 'App/Components/Lists/ListLoader';
import { themedStyles } from 'App/Components/shared/themedStyles';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { countResults } from 'App/I18n/counts';
import { t } from 'App/I18n/i18n';
import type { ScreenProps } from 'App/Navigation/RouteInputs';
import type { Screen } from 'App/Navigation/Screens';
import { Skeleton } from 'App/Skeleton/Skeleton';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Spacing } from 'App/Theme/Metrics';

import { contributeStyles } from '../shared/ContributeLayout';
import { ContributeSpinner } from '../shared/ContributeSpinner';
import { isAmong, type Recipient, toRecipientKey, toRecipientName } from './recipients';
import { type ChoiceModel, useChoiceModel } from './useChoiceModel';

const Heading = ({ text, id }: { text: string; id?: string }) => (
  <View testID={id} style={getStyles().heading}>
    <TypographyText typography="title_04" role="heading">
      {text}
    </TypographyText>
  </View>
);

const describe = (recipient: Recipient) =>
  recipient.type === 'CHANNEL'
    ? { avatarFirstname: recipient.name, description: t('standard.{n} users', { n: recipient.usersCount }) }
    : {
        avatarFirstname: recipient.firstName,
        avatarLastname: recipient.lastName,
        avatarSource: recipient.avatar ? { uri: recipient.avatar } : undefined,
      };

const Rows = ({ list, recipients, model }: { list: string; recipients: readonly Recipient[]; model: ChoiceModel }) =>
  recipients.map((recipient) => (
    <View key={toRecipientKey(recipient)} style={getStyles().row}>
      <ListAvatarItem
        {...describe(recipient)}
        type="select"
        title={toRecipientName(recipient)}
        selected={isAmong(model.selected, recipient)}
        onPressMain={() => model.onSelect(recipient)}
        testID={`checkbox-${list}-${toRecipientName(recipient)}`}
      />
    </View>
  ));

const Results = ({ text, model }: { text: string; model: ChoiceModel }) => {
  const found = [...model.search.channels, ...model.search.people];
  const heading = countResults(found.length, text);
  useAnnouncement(heading);
  return (
    <>
      <Heading text={heading} />
      <Rows list="search" recipients={found} model={model} />
    </>
  );
};

const Suggestions = ({ model }: { model: ChoiceModel }) => {
  const { people, channels } = model.search;
  return (
    <>
      {people.length > 0 && <Heading id="suggested_people" text={t('mobile.Suggested People')} />}
      <Rows list="suggested_people" recipients={people} model={model} />
      {channels.length > 0 && <Heading id="suggested_channels" text={t('standard.All channels')} />}
      <Rows list="all_channels" recipients={channels} model={model} />
    </>
  );
};

const Choice = ({ model }: { model: ChoiceModel }) => {
  const { search, selected } = model;
  const styles = getStyles();
  return (
    <>
      <View style={styles.search}>
        <SearchInput
          text={search.searchText}
          placeholder={t('app5813.Search for Channels and/or People')}
          loading={search.isSearching}
          onChangeText={search.onChangeText}
        />
      </View>
      {selected.length > 0 && (
        <>
          <Heading id="selected_user_channel" text={t('webapp.Selected')} />
          <View style={styles.chips}>
            <ChipList
              enableAutoScrollToEnd
              chips={selected.map((recipient) => ({
                key: toRecipientKey(recipient),
                value: toRecipientName(recipient),
              }))}
              onRemoveItem={model.onRemove}
              testID="contribute-scroll-chips"
            />
          </View>
        </>
      )}
      {search.hasFailed && <LoadFailure isCompact onTryAgain={search.onTryAgain} />}
      {search.text ? <Results text={search.text} model={model} /> : <Suggestions model={model} />}
    </>
  );
};

/** The last step of a contribution: the channels that the new asset goes into, and the people who are invited to it. */
export const ChoicePeopleAndChannelScreen = ({ route }: ScreenProps<typeof Screen.CHOICE_PEOPLE_AND_CHANNEL>) => {
  const model = useChoiceModel(route.params.asset);
  return (
    <ContributeSpinner isVisible={model.isBusy}>
      <Skeleton
        type="Navigation"
        title={t('mobile.People and Channels')}
        homeIcon="arrow-left"
        onHomePress={model.onClose}
        backgroundColor={ColorsHelper.get('color_layout_surface')}
        actions={[
          {
            type: ToolbarActionType.SIMPLE_ACTION,
            label: t('standard.Share'),
            disabled: model.selected.length === 0,
            onPress: model.onPressShare,
          },
        ]}
      >
        <FormScroll contentStyle={contributeStyles.column} testID="people_channels-scrollview">
          {model.search.isLoading ? <ListLoader rowHeight={minHeightListAvatarItem()} /> : <Choice model={model} />}
        </FormScroll>
      </Skeleton>
    </ContributeSpinner>
  );
};

const getStyles = themedStyles(() => ({
  search: { paddingHorizontal: Spacing.md, paddingTop: Spacing.md },
  heading: { paddingHorizontal: Spacing.md, paddingTop: Spacing.lg, paddingBottom: Spacing.xs },
  chips: { paddingHorizontal: Spacing.md },
  row: { borderBottomWidth: 1, borderBottomColor: ColorsHelper.get('color_border_neutral') },
}));
