import { useRef, useState } from 'react';

import { DateTimePickerInput } from 'App/Components/Inputs/DateTimePickerInput';
import { getControl } from 'App/Components/Inputs/FormInput/fieldKinds';
import { InputSelect } from 'App/Components/Inputs/InputSelect';
import { TextInput } from 'App/Components/Inputs/TextInput';
import { Dialog } from 'App/Components/Overlays/ModalDialog/Dialog';
import { readPickerDay, toPickerDay } from 'App/I18n/DateHelper';
import { t } from 'App/I18n/i18n';
import { useGuardedWork } from 'App/Navigation/unfinishedWork';
import { SystemAlert } from 'App/Platform/SystemAlert';
import { FREETEXT_TYPE } from 'App/Utils/Constants/fields';

import type { Detail } from './details';

interface DetailInputProps {
  detail: Detail;
  value: string;
  disabled: boolean;
  onChange: (value: string) => void;
}

const DetailInput = ({ detail: { title, type, mandatory, options }, value, disabled, onChange }: DetailInputProps) => {
  const common = { disabled, testID: `personal_details-modal-${title}` };
  switch (getControl(type)) {
    case 'text':
      return (
        <TextInput
          {...common}
          label={title}
          text={value}
          mandatory={mandatory}
          multiline={type === FREETEXT_TYPE}
          useAutoHeight
          onChangeText={onChange}
        />
      );
    case 'select':
      return (
        <InputSelect
          {...common}
          labelText={title}
          options={options}
          currentId={value}
          required={mandatory}
          onPressChoice={({ idOption }) => onChange(idOption)}
        />
      );
    case 'date':
      return (
        <DateTimePickerInput
          {...common}
          mode="date"
          format="L"
          label={title}
          value={readPickerDay(value)}
          required={mandatory}
          onConfirm={(date) => onChange(toPickerDay(date))}
        />
      );
    default:
      return null;
  }
};

interface EditDialogProps {
  detail: Detail;
  isSaving: boolean;
  onSave: (value: string) => void;
  onClose: () => void;
}

export const EditDialog = ({ detail, isSaving, onSave, onClose }: EditDialogProps) => {
  const [value, setValue] = useState(detail.value);
  // No second dialog shows over this one, but an alert does, and even two would.
  const isAsked = useRef(false);
  const askToLeave = (leave: () => void) => {
    if (isAsked.current) return;
    isAsked.current = true;
    const stay = () => {
      isAsked.current = false;
    };
    const go = () => {
      onClose();
      leave();
    };
    SystemAlert.show({
      title: t('standard.Are you sure you want to leave this area?'),
      buttons: [
        { text: t('standard.Cancel'), style: 'cancel', onPress: stay },
        { text: t('mobile.Proceed'), onPress: go },
      ],
    });
  };
  useGuardedWork(value !== detail.value, askToLeave, isSaving);
  return (
    <Dialog
      title={`${t('standard.Edit Field')} ${detail.title}`}
      content={<DetailInput key={detail.id} detail={detail} value={value} disabled={isSaving} onChange={setValue} />}
      onClose={onClose}
      buttons={[
        { text: t('app5813.Cancel'), theme: 'secondary', action: onClose },
        {
          text: t('standard.Save Changes'),
          theme: 'primary',
          disabled: detail.mandatory && !value.trim(),
          loading: isSaving,
          action: () => onSave(value),
        },
      ]}
    />
  );
};
