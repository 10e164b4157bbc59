import { useEffect, useEffectEvent, useMemo, useState } from 'react';

import * as QuestionsApi from 'App/Api/QuestionsApi';
import { useSnackbarContext } from 'App/Components/Overlays/Snackbar/context';
import { countChannels } from 'App/I18n/counts';
import { t } from 'App/I18n/i18n';
import { Labels } from 'App/I18n/Labels';
import type { ChipData } from 'App/Mappers/Channels/chips';
import type { ScreenNavigation, ScreenProps } from 'App/Navigation/RouteInputs';
import { Screen } from 'App/Navigation/Screens';
import { useLoad } from 'App/Requests/useLoad';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { platformLoad } from 'App/Store/core/platformCall';
import { setQuestionAssignableContent } from 'App/Store/Course/actions';
import { CourseDiscussionSelectors } from 'App/Store/Course/discussionSelectors';
import { useAppDispatch, useAppSelector } from 'App/Store/hooks';

import { ContentSelectorView } from './ContentSelectorView';

/** The first step of asking the experts: whose experts get the question. */
const ChannelSelector = ({ navigation }: { navigation: ScreenNavigation }) => {
  const { showGenericErrorSnackbar } = useSnackbarContext();
  const [channels, setChannels] = useState<ChipData[]>([]);
  const isMandatory = useAppSelector(AppConfigReducerSelectors.isChannelQuestionMandatory);
  const [chosenId, setChosenId] = useState<string>();
  const [fetchChannels, status] = useLoad(platformLoad(QuestionsApi.getChannels));
  const load = () =>
    fetchChannels(
      {},
      {
        onSuccess: setChannels,
        onError: () => {
          showGenericErrorSnackbar();
          navigation.goBack();
        },
      },
    );
  const onOpen = useEffectEvent(load);
  useEffect(() => onOpen(), []);

  return (
    <ContentSelectorView
      items={useMemo(() => channels.map(({ key, value }) => ({ itemId: key, title: value })), [channels])}
      status={status}
      onTryAgain={load}
      allTitle={t('standard.All channels')}
      chosenTitle={t('webapp.Selected channels')}
      countLine={countChannels(channels.length)}
      chosenId={chosenId}
      onChoose={setChosenId}
      actionLabel={t(isMandatory || chosenId ? 'standard.Next' : 'mobile.Skip')}
      canConfirm={!isMandatory || chosenId !== undefined}
      onConfirm={() => navigation.navigate(Screen.ASK_THE_EXPERT, { contentAssigned: chosenId })}
      onBack={() => navigation.goBack()}
    />
  );
};

/** The learning object that a question in a course is about. The choice goes back through the course's slice. */
const CourseContentSelector = ({ navigation, courseId }: { navigation: ScreenNavigation; courseId: string }) => {
  const dispatch = useAppDispatch();
  const objects = useAppSelector((state) => CourseDiscussionSelectors.getAssignableObjects(state, courseId));
  const assigned = useAppSelector((state) => CourseDiscussionSelectors.getAssignedObject(state, courseId));
  const [choice, setChoice] = useState<{ loId: string | undefined }>();
  const items = useMemo(
    () =>
      objects.map(({ loId, name, type }) => ({ itemId: loId, title: name, subTitle: Labels.get('itemTypes', type) })),
    [objects],
  );
  const count = items.length;

  return (
    <ContentSelectorView
      items={items}
      allTitle={t('standard.All Training Materials')}
      chosenTitle={t('standard.Selected Training Materials')}
      countLine={count === 1 ? t('standard.1 training material') : t('standard.{count} training materials', { count })}
      chosenId={(choice ?? assigned)?.loId}
      onChoose={(loId) => setChoice({ loId })}
      actionLabel={t('standard._ASSIGN')}
      canConfirm={choice?.loId !== undefined}
      onConfirm={() => {
        dispatch(setQuestionAssignableContent(courseId, choice?.loId));
        navigation.goBack();
      }}
      onBack={() => navigation.goBack()}
    />
  );
};

export const ContentSelectorScreen = ({
  route: { params },
  navigation,
}: ScreenProps<typeof Screen.COMMENT_CONTENT_SELECTOR>) =>
  params.type === 'COMMENT' ? (
    <CourseContentSelector navigation={navigation} courseId={params.courseId} />
  ) : (
    <ChannelSelector navigation={navigation} />
  );
