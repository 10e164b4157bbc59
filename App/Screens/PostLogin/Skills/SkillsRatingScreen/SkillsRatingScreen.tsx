import { CommonActions } from '@react-navigation/native';
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { ToolbarActionType } from 'App/Components/Bars/Toolbar/ToolbarActionType';
import { Spinner } from 'App/Components/Feedback/Spinner';
import { useTell } from 'App/Components/Overlays/Snackbar/useTell';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';
import type { ScreenProps } from 'App/Navigation/RouteInputs';
import { Screen } from 'App/Navigation/Screens';
import { useRequest } from 'App/Requests/useRequest';
import { Skeleton } from 'App/Skeleton/Skeleton';
import { useAppSelector } from 'App/Store/hooks';
import { SessionReducerSelectors } from 'App/Store/Session/selectors';
import { setRoleSkills } from 'App/Store/Skills/actions';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { ScreenMetrics, Spacing } from 'App/Theme/Metrics';
import { trackUserActivity } from 'App/Utils/Usage/UsageTracker';

import { LevelChoice } from '../shared/LevelChoice';
import { Separator } from '../shared/Separator';

/** The way to new skills, which is over once they are saved. */
const wayHere = new Set<string>([Screen.ROLE_SELECTION, Screen.SKILL_SELECTION, Screen.SKILLS_RATING]);

/** Asks how well the learner knows the skills she has just chosen, and saves them with her job. */
export const SkillsRatingScreen = ({ navigation, route }: ScreenProps<typeof Screen.SKILLS_RATING>) => {
  const { role, skills } = route.params;
  const tell = useTell();
  const owned = useAppSelector(SessionReducerSelectors.getAllSkills);
  const [rated, setRated] = useState(() =>
    skills.map(({ id, code, name }) => ({ id, code, name, expertise: 'BEGINNER' })),
  );
  const [save, isSaving] = useRequest(setRoleSkills);

  const rate = (ratedCode: string, expertise: string) =>
    setRated((last) => last.map((skill) => (skill.code === ratedCode ? { ...skill, expertise } : skill)));
  const leave = () => {
    const state = navigation.getState();
    const routes = state.routes.filter(({ name }) => !wayHere.has(name));
    navigation.dispatch(CommonActions.reset({ ...state, routes, index: routes.length - 1 }));
  };
  const onDone = () => {
    trackUserActivity(owned.length > 0 ? 'SKILLS_PROFILE_NEW_SKILL' : 'SKILLS_MODAL_COMPLETED');
    const others = owned.filter(({ code }) => !rated.some((skill) => skill.code === code));
    save(role, [...others, ...rated], {
      onSuccess: () => {
        tell(t('mobile.Your skills have been saved successfully'));
        leave();
      },
    });
  };

  return (
    <Skeleton
      type="Navigation"
      title={t('skills.Rate your skills')}
      homeIcon="arrow-left"
      onHomePress={navigation.goBack}
      backgroundColor={ColorsHelper.get('color_layout_surface')}
      actions={[
        { type: ToolbarActionType.SIMPLE_ACTION, label: t('standard.Done'), disabled: isSaving, onPress: onDone },
      ]}
    >
      {isSaving ? (
        <Spinner />
      ) : (
        <FlatList
          data={rated}
          keyExtractor={({ code }) => code}
          renderItem={({ item: { code, name, expertise } }) => (
            <View style={styles.skill}>
              <TypographyText typography="title_04" role="heading" numberOfLines={1} testID={`title_skill_${name}`}>
                {name}
              </TypographyText>
              <LevelChoice name={name} expertise={expertise} onChange={(level) => rate(code, level)} />
            </View>
          )}
          ItemSeparatorComponent={Separator}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.list}
        />
      )}
    </Skeleton>
  );
};

const styles = StyleSheet.create({
  list: { width: '100%', maxWidth: ScreenMetrics.TABLET_LAYOUT_WIDTH, alignSelf: 'center' },
  skill: { gap: Spacing.xs, padding: Spacing.md },
});
