import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { FabItem, withOverlay } from 'App/Components/Buttons/Fab';
import { InvitingSlate } from 'App/Components/Feedback/InvitingSlate';
import { LoadState } from 'App/Components/Feedback/LoadState';
import { ListLoader } from 'App/Components/Lists/ListLoader';
import { ListSimpleItem } from 'App/Components/Lists/ListSimpleItem';
import { useTell } from 'App/Components/Overlays/Snackbar/useTell';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { countSkills } from 'App/I18n/counts';
import { t } from 'App/I18n/i18n';
import type { Role, Skill } from 'App/Mappers/Skills/mappers';
import type { ScreenProps } from 'App/Navigation/RouteInputs';
import { Screen } from 'App/Navigation/Screens';
import { useLoad } from 'App/Requests/useLoad';
import { Skeleton } from 'App/Skeleton/Skeleton';
import { useAppSelector } from 'App/Store/hooks';
import { getUser } from 'App/Store/Session/actions';
import { SessionReducerSelectors as Selectors } from 'App/Store/Session/selectors';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { ScreenMetrics, Spacing } from 'App/Theme/Metrics';
import { SKILLS_LIMIT } from 'App/Utils/Constants/sizes';

import { getLevelLabel } from '../shared/LevelChoice';
import { getLimitNotice } from '../shared/limitNotice';
import { Separator } from '../shared/Separator';
import { useSkillChange } from './useSkillChange';

interface SkillListProps {
  role: Role | undefined;
  skills: readonly Skill[];
  /** Without these the profile is only looked at. */
  onPressRole: (() => void) | undefined;
  onPressSkill: ((skill: Skill) => void) | undefined;
}

const SkillList = ({ role, skills, onPressRole, onPressSkill }: SkillListProps) => (
  <FlatList
    data={skills}
    keyExtractor={({ code }) => code}
    renderItem={({ item }) => (
      <ListSimpleItem
        type={onPressSkill ? 'custom' : 'text'}
        rightIcon="more-vert"
        title={item.name}
        description={getLevelLabel(item.expertise)}
        onPress={onPressSkill && (() => onPressSkill(item))}
      />
    )}
    ListHeaderComponent={
      <>
        {role && (
          <ListSimpleItem
            type={onPressRole ? 'custom' : 'text'}
            rightIcon="edit"
            textInverted
            title={role.name}
            description={t('standard.Your Job')}
            onPress={onPressRole}
          />
        )}
        <Separator />
        {skills.length > 0 && (
          <TypographyText typography="subtitle" color="secondary" numberOfLines={1} role="heading" style={styles.count}>
            {countSkills(skills.length)}
          </TypographyText>
        )}
      </>
    }
    showsVerticalScrollIndicator={false}
    style={styles.column}
    contentContainerStyle={styles.list}
  />
);

const Invitation = ({ onStart }: { onStart: () => void }) => (
  <InvitingSlate
    svg="OnTheWay"
    title={t('skills.Discover how to improve your Skills!')}
    subtitle={t(
      'mobile.From now on, you will be able to upskill and be engaged everyday with new content based on your skills',
    )}
    button={{ label: t('standard.Get Started'), testID: 'button_start_configuring', onPress: onStart }}
  />
);

/** The learner's job and rated skills, read anew whenever the screen comes into view. */
export const SkillsOverviewScreen = ({ navigation }: ScreenProps<typeof Screen.SKILLS_OVERVIEW>) => {
  const tell = useTell();
  const userId = useAppSelector(Selectors.getLoggedUserId);
  const role = useAppSelector(Selectors.getLoggedUserRole);
  const skills = useAppSelector(Selectors.getAllSkills);
  const isEnabled = useAppSelector(Selectors.isSkillsEnabledFromKestruneSettings);
  const isProfiled = useAppSelector(Selectors.isUserProfiledWithSkills);
  const isReadOnly = useAppSelector(Selectors.isSkillsIntegrationMode);
  const [load, status] = useLoad(getUser);
  const [isFirstRead, setIsFirstRead] = useState(true);
  if (isFirstRead && status !== 'loading') setIsFirstRead(false);
  const change = useSkillChange({ role, skills, isReading: status === 'loading' });

  const read = () => load(userId);
  const openRoles = () => navigation.navigate(Screen.ROLE_SELECTION);
  const isShown = isEnabled && !isFirstRead;
  return (
    <>
      <Skeleton
        type="Navigation"
        title={t('standard.My Skills')}
        homeIcon="arrow-left"
        onHomePress={navigation.goBack}
        onWillFocus={() => read()}
        backgroundColor={ColorsHelper.get('color_layout_surface')}
      >
        <LoadState
          status={status}
          isEmpty={!isShown || !isProfiled}
          onTryAgain={read}
          outline={
            <View style={styles.column}>
              <ListLoader rows={1} rowHeight={56} />
              <Separator />
              <ListLoader />
            </View>
          }
          empty={isEnabled ? <Invitation onStart={openRoles} /> : undefined}
        >
          <SkillList
            role={role}
            skills={skills}
            onPressRole={isReadOnly ? undefined : openRoles}
            onPressSkill={isReadOnly ? undefined : change.start}
          />
        </LoadState>
        {change.dialog}
      </Skeleton>
      {role &&
        isShown &&
        !isReadOnly &&
        withOverlay({
          active: false,
          fabGroupPosition: { bottom: Spacing.md, end: Spacing.md },
          fabGroup: (
            <FabItem
              icon="plus"
              onPress={() =>
                skills.length < SKILLS_LIMIT
                  ? navigation.navigate(Screen.SKILL_SELECTION, { type: 'DEFAULT', selectedRole: role })
                  : tell(getLimitNotice(), { isError: true })
              }
            />
          ),
        })}
    </>
  );
};

const styles = StyleSheet.create({
  column: { flex: 1, width: '100%', maxWidth: ScreenMetrics.TABLET_LAYOUT_WIDTH, alignSelf: 'center' },
  count: { paddingHorizontal: Spacing.md, paddingTop: Spacing.md, paddingBottom: Spacing.xs },
  // The add button covers no row.
  list: { paddingBottom: 64 + Spacing.md },
});
