import type { Dayjs } from 'dayjs';

import { useNotice } from 'App/Components/Overlays/ModalDialog/useNotice';
import { t } from 'App/I18n/i18n';
import type { ScreenProps } from 'App/Navigation/RouteInputs';
import { Screen } from 'App/Navigation/Screens';
import type { ProfileLayoutModel } from 'App/Pages/Layouts/ProfileLayout';
import { BuildSettings } from 'App/Platform/BuildSettings';
import { RemoteConfig } from 'App/Platform/RemoteConfig';
import { useRegionalDocuments } from 'App/Screens/PreLogin/shared/useRegionalDocuments';
import { AccountSelectors } from 'App/Store/Account/selectors';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { useAppSelector } from 'App/Store/hooks';
import { SessionReducerSelectors } from 'App/Store/Session/selectors';
import { REGISTRATION_CODE_ADMIN } from 'App/Utils/Constants/accounts';
import { trackUserActivity } from 'App/Utils/Usage/UsageTracker';

import { getContents } from './licencesPage';
import { useBiometricSwitch } from './useBiometricSwitch';

// In mainland China an account is deleted by e-mail, and these two read the same in every language.
const REGIONAL_DELETION = '删除账号';
const getRegionalDeletionNotice = () =>
  `如果您需要注销您的账号或者删除您的数据，请邮件联系 ${BuildSettings.ACCOUNT_DELETION_EMAIL}，我们将在7个工作日之内处理。`;

interface Inputs {
  navigation: ScreenProps<typeof Screen.MY_PROFILE>['navigation'];
  deletionSentOn: Dayjs | undefined;
  onAskDeletion: () => void;
}

/** The ways to the learner's account that the platform, the edition and the device allow. */
export const useProfileRows = ({
  navigation: { navigate },
  deletionSentOn,
  onAskDeletion,
}: Inputs): Pick<ProfileLayoutModel, 'rows' | 'areRowsLoading'> => {
  const registration = useAppSelector(AppConfigReducerSelectors.getRegistrationSettings);
  const allowsOnlyPassword = useAppSelector(AppConfigReducerSelectors.getAllowOnlyPasswordChangeSetting);
  const isPasswordChangeable = useAppSelector(AccountSelectors.isPasswordChangeable);
  const hasLicences = useAppSelector(AppConfigReducerSelectors.isOpenSourceLicensesEnabled);
  const hasSkills = useAppSelector(SessionReducerSelectors.shouldShowSkills);
  const isRegional = RemoteConfig.get('APP_IN_CHINA_ENABLED');
  const biometrics = useBiometricSwitch();
  const documents = useRegionalDocuments();
  const showNotice = useNotice();

  const details = t('mobile.Personal Details');
  const licences = t('mobile.Open Source Licenses');
  return {
    areRowsLoading: biometrics.isLoading,
    rows: [
      !allowsOnlyPassword && {
        id: 'my_profile_personal_details',
        title: details,
        onPress: () => navigate(Screen.MY_PROFILE_DETAILS, { title: details }),
      },
      isPasswordChangeable && {
        id: 'my_profile_change_password',
        title: t('profile._CHANGEPASSWORD'),
        onPress: () => navigate(Screen.CHANGE_PASSWORD),
      },
      !!registration?.options.privacyPolicy &&
        !isRegional && {
          id: 'my_profile_policy',
          title: t('standard.Privacy Policy'),
          onPress: () => navigate(Screen.POLICY_AND_TERMS_PROFILE, { content: 'policy' }),
        },
      !!registration?.options.termsAndConditions && {
        id: 'my_profile_terms_and_conditions',
        title: t('standard.Terms & Conditions'),
        onPress: () => navigate(Screen.POLICY_AND_TERMS_PROFILE, { content: 'terms' }),
      },
      hasLicences && {
        id: 'my_profile_open_source',
        title: licences,
        onPress: () => navigate(Screen.WEB_VIEW, { title: licences, html: getContents(), showFooter: false }),
      },
      biometrics.isOffered && {
        id: 'biometric_login',
        type: 'toggle',
        title: t('mobile.Biometric Login'),
        selected: biometrics.isOn,
        onPress: biometrics.onPress,
      },
      isRegional && {
        id: 'my_profile_chinese_policy',
        title: t('mobile.App Privacy Policy'),
        onPress: documents.onPressPolicy,
      },
      isRegional && {
        id: 'my_profile_chinese_terms',
        title: t('mobile.App User Agreements'),
        onPress: documents.onPressTerms,
      },
      hasSkills &&
        !isRegional && {
          id: 'my_profile_skills',
          title: t('standard.My Skills'),
          onPress: () => {
            trackUserActivity('SKILLS_PROFILE_MY_SKILLS');
            navigate(Screen.SKILLS_OVERVIEW);
          },
        },
      registration?.type !== REGISTRATION_CODE_ADMIN &&
        !isRegional && {
          id: 'my_profile_delete',
          title: t('standard.Delete Account'),
          ...(deletionSentOn
            ? {
                description: `${t('mobile.Request sent on')} ${deletionSentOn.format('L')}`,
                onPress: () => navigate(Screen.DELETE_ACCOUNT),
              }
            : { type: 'text', onPress: onAskDeletion }),
        },
      isRegional && {
        id: 'my_profile_delete_china',
        type: 'text',
        title: REGIONAL_DELETION,
        onPress: () => showNotice({ title: REGIONAL_DELETION, content: getRegionalDeletionNotice() }),
      },
    ],
  };
};
