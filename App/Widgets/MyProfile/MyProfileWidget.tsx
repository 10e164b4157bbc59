import { LoadFailure } from 'App/Components/Feedback/LoadState';
import { t } from 'App/I18n/i18n';
import { Screen } from 'App/Navigation/Screens';
import { MODAL_TRANSITION } from 'App/Navigation/ScreenTransitions';
import { ProfileLayout, type ProfileLayoutModel } from 'App/Pages/Layouts/ProfileLayout';
import { AccountSelectors } from 'App/Store/Account/selectors';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { useAppSelector } from 'App/Store/hooks';
import { myProfileActions } from 'App/Store/MyProfileWidget/actions';
import { MyProfileReducerSelectors } from 'App/Store/MyProfileWidget/selectors';
import { SessionReducerSelectors } from 'App/Store/Session/selectors';
import { buildUrlWithProtocol } from 'App/Utils/Urls/UrlHelpers';

import { useWidgetData } from '../shared/useWidgetData';
import type { WidgetProps } from '../shared/Widget.types';
import { WidgetFrame } from '../shared/WidgetFrame';

export const MyProfileWidget = (props: WidgetProps<'myprofile'>) => {
  const { navigation, widgetTitle } = props;
  const { showUserEmail, showUserProfilePicture, showMyProfileLink, additionalFieldsToShow } = props;
  const isPasswordChangeable = useAppSelector(AccountSelectors.isPasswordChangeable);
  const readOnly = useAppSelector(AppConfigReducerSelectors.getAllowOnlyPasswordChangeSetting);
  const {
    data: profile,
    status,
    tryAgain,
  } = useWidgetData(props, {
    actions: myProfileActions,
    select: MyProfileReducerSelectors.getEntry,
    query: {},
    loadsOnce: true,
  });

  // Until the profile is there, the card is as high as it will be.
  const learner = useAppSelector(SessionReducerSelectors.getLoggedUser);
  const additionalInfo = t('profile.Additional Info');
  const viewModel: ProfileLayoutModel = {
    firstname: profile?.firstName ?? learner?.firstname,
    lastname: profile?.lastName ?? learner?.lastname,
    email: showUserEmail ? (profile?.email ?? learner?.email) : undefined,
    avatarURI: showUserProfilePicture
      ? buildUrlWithProtocol(profile?.avatarURI ?? learner?.avatar.remote ?? '')
      : undefined,
    rows: [
      additionalFieldsToShow.length > 0 && {
        id: 'my_profile_additional_info',
        title: additionalInfo,
        onPress: () =>
          navigation.navigate(Screen.MY_PROFILE_DETAILS, {
            title: additionalInfo,
            additionalFields: [...additionalFieldsToShow],
            readOnly,
          }),
      },
      showMyProfileLink && {
        id: 'my_profile_widget_content',
        title: t('menu_course._PROFILE'),
        onPress: () => navigation.navigate(Screen.MY_PROFILE, { transition: MODAL_TRANSITION }),
      },
      isPasswordChangeable && {
        id: 'my_profile_change_password',
        title: t('profile._CHANGEPASSWORD'),
        onPress: () => navigation.navigate(Screen.CHANGE_PASSWORD),
      },
    ],
  };

  return (
    <WidgetFrame title={widgetTitle}>
      <ProfileLayout viewModel={viewModel} testIDPrefix="widget_">
        {status === 'failed' && !profile && <LoadFailure isCompact onTryAgain={tryAgain} />}
      </ProfileLayout>
    </WidgetFrame>
  );
};
