import { BlankSlate } from 'App/Components/Feedback/BlankSlate';
import { t, toCapitals } from 'App/I18n/i18n';
import type { AppVersion } from 'App/Mappers/ConfigurationService/mappers';
import { AppLinks } from 'App/Platform/AppLinks';
import type { DialogButton, ModalDialogFunctions } from 'App/Utils/Overlays/Overlays.types';

/** Some systems deny that they can open the store and open it all the same. */
const openStore = async (link: string): Promise<void> => {
  try {
    await AppLinks.canOpen(link);
    await AppLinks.open(link);
  } catch {
    // The dialog stays, and the store has an icon of its own.
  }
};

/** Offers the newer version, or insists on it. */
export const showUpdateDialog = (
  { shouldUpdate, mandatory = false, storeLink = '' }: AppVersion,
  { showModalDialog, hideModalDialog }: ModalDialogFunctions,
): void => {
  if (!shouldUpdate) return;
  const updateNow: DialogButton = {
    text: toCapitals(t('mobile.Update Now')),
    type: 'raised',
    theme: 'primary',
    action: () => void openStore(storeLink),
  };
  const notNow: DialogButton = {
    text: toCapitals(t('standard.Not now')),
    type: 'outlined',
    theme: 'primary',
    action: () => hideModalDialog(),
  };
  const subtitle = mandatory
    ? t(
        'mobile.Please update the app to the latest version for an improved experience, Your current version is no longer supported',
      )
    : t('mobile.Update the app to the latest version, You can keep using the app while downloading the updates');
  showModalDialog({
    type: 'default',
    title: '',
    dismissable: !mandatory,
    onClose: () => hideModalDialog(),
    content: (
      <BlankSlate
        type="svg"
        svg="Working"
        title={t(mandatory ? 'mobile.Update Required' : 'mobile.Update Available')}
        subtitle={subtitle}
      />
    ),
    buttons: mandatory ? [updateNow] : [updateNow, notNow],
  });
};
