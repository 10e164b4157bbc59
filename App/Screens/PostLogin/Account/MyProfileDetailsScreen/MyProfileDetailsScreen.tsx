import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { LoadState } from 'App/Components/Feedback/LoadState';
import { useSteady } from 'App/Components/hooks/useSteady';
import { ListLoader } from 'App/Components/Lists/ListLoader';
import { ListSimpleItem } from 'App/Components/Lists/ListSimpleItem';
import { useTell } from 'App/Components/Overlays/Snackbar/useTell';
import { t } from 'App/I18n/i18n';
import type { AdditionalField } from 'App/Mappers/Registration/records';
import type { ScreenProps } from 'App/Navigation/RouteInputs';
import type { Screen } from 'App/Navigation/Screens';
import { useLoad } from 'App/Requests/useLoad';
import { useRequest } from 'App/Requests/useRequest';
import { Skeleton } from 'App/Skeleton/Skeleton';
import { getUserProfileFields, updateUserProfileFields } from 'App/Store/Account/actions';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { useAppSelector } from 'App/Store/hooks';
import { SessionReducerSelectors } from 'App/Store/Session/selectors';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { ScreenMetrics, Spacing } from 'App/Theme/Metrics';

import { type Detail, getDetails, getShownValue, needsDesktop } from './details';
import { EditDialog } from './EditDialog';

/** The learner's names, address and additional fields, changed one at a time. */
export const MyProfileDetailsScreen = ({ navigation, route }: ScreenProps<typeof Screen.MY_PROFILE_DETAILS>) => {
  const { title, additionalFields: only = [], readOnly } = route.params;
  const tell = useTell();
  const user = useAppSelector(SessionReducerSelectors.getLoggedUser);
  const settings = useAppSelector(AppConfigReducerSelectors.getRegistrationSettings);
  const [load, status] = useLoad(getUserProfileFields);
  const [save, isSaving] = useRequest(updateUserProfileFields);
  const [fields, setFields] = useState<readonly AdditionalField[]>();
  const [editedId, setEditedId] = useState<string>();

  // A save sends the whole profile, which may have changed since the sign-in.
  const loadFields = useSteady(() =>
    load({
      onSuccess: (loaded) => {
        setFields(loaded);
        if (!needsDesktop(loaded)) return;
        const notice = t(
          'mobile.Editing some of these fields is not supported by the mobile app, Please go to the desktop version of your platform, Thank you!',
        );
        tell(notice, { isError: true });
      },
    }),
  );
  useEffect(loadFields, [loadFields]);

  const names = { firstName: user?.firstname ?? '', lastName: user?.lastname ?? '', email: user?.email ?? '' };
  const areNamesMandatory = settings?.options.fistnameLastnameMandatory ?? false;
  const details = fields ? getDetails({ ...names, additionalFields: fields }, { only, areNamesMandatory }) : [];
  const isEditable = !readOnly && !needsDesktop(fields ?? []);
  const edited = details.find(({ id }) => id === editedId);

  const close = () => setEditedId(undefined);
  const saveDetail = (detail: Detail, value: string) =>
    save(detail.toProfile(value), {
      onSuccess: (saved) => {
        setFields(saved);
        close();
        tell(t('standard.Field successfully updated'));
      },
    });

  return (
    <Skeleton
      type="Navigation"
      title={title}
      homeIcon="arrow-left"
      onHomePress={navigation.goBack}
      onLoading={status === 'loading' || isSaving}
      backgroundColor={ColorsHelper.get('color_layout_surface')}
      offlineBannerType="Interactable"
    >
      <LoadState
        status={status}
        isEmpty={!details.length}
        outline={<ListLoader rowHeight={56} />}
        onTryAgain={loadFields}
      >
        <ScrollView tabIndex={0} showsVerticalScrollIndicator={false} contentContainerStyle={styles.list}>
          {details.map((detail) => (
            <ListSimpleItem
              key={detail.id}
              type={isEditable ? 'custom' : 'text'}
              rightIcon="edit"
              textInverted
              title={getShownValue(detail)}
              description={detail.title}
              testID={`personal_details-${detail.title}`}
              // A save outlasts its dialog, and the next one has to build on it.
              onPress={isEditable ? () => !isSaving && setEditedId(detail.id) : undefined}
            />
          ))}
        </ScrollView>
      </LoadState>
      {edited && (
        <EditDialog detail={edited} isSaving={isSaving} onSave={(value) => saveDetail(edited, value)} onClose={close} />
      )}
    </Skeleton>
  );
};

const styles = StyleSheet.create({
  list: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: ScreenMetrics.TABLET_LAYOUT_WIDTH,
    paddingVertical: Spacing.xs,
  },
});
