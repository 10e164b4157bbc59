import type { MyProfileWidgetSettings } from 'App/Mappers/Pages/widgetSettings';
import type { UserProfile } from 'App/Mappers/UserProfile/mappers';
import { RemoteConfig } from 'App/Platform/RemoteConfig';
import type { FeatureToggleMap } from 'App/Platform/RemoteConfig';
import { buildUrlWithProtocol } from 'App/Utils/Urls/UrlHelpers';

interface ProfileActions {
  showChangePassword: () => void;
  showMyProfile: () => void;
  showOnlyAdditionalInfo: () => void;
}

export interface ProfileLayoutModel extends ProfileActions {
  id: string;
  showUserProfilePicture: boolean;
  showMyProfileLink: boolean;
  showUserEmail: boolean;
  firstname: string;
  lastname: string | undefined;
  email: string | undefined;
  avatarURI: string;
  additionalFieldsToShow: readonly string[];
  isPasswordChangeable: boolean;
}

interface ProfileInput extends ProfileActions {
  id: string;
  /** The widget's settings with the learner's profile and what the platform allows. */
  currentModel: Partial<MyProfileWidgetSettings> & Partial<UserProfile> & { allowPasswordChange?: boolean | undefined };
  featureToggleOption: { toggles: FeatureToggleMap };
}

export const generateProfileLayoutViewModelFromProfileWidgetModel = ({
  id,
  currentModel,
  featureToggleOption,
  ...actions
}: ProfileInput): ProfileLayoutModel => ({
  id,
  showUserProfilePicture: !!currentModel.showUserProfilePicture,
  showMyProfileLink: !!currentModel.showMyProfileLink,
  showUserEmail: !!currentModel.showUserEmail,
  firstname: currentModel.firstName ?? '',
  lastname: currentModel.lastName,
  email: currentModel.email,
  avatarURI: buildUrlWithProtocol(currentModel.avatarURI ?? ''),
  additionalFieldsToShow: currentModel.additionalFieldsToShow ?? [],
  isPasswordChangeable:
    !RemoteConfig.get('OEM_ENABLED') &&
    (!RemoteConfig.get('WCAG_MY_PROFILE', featureToggleOption) || currentModel.allowPasswordChange === true),
  showChangePassword: actions.showChangePassword,
  showMyProfile: actions.showMyProfile,
  showOnlyAdditionalInfo: actions.showOnlyAdditionalInfo,
});
