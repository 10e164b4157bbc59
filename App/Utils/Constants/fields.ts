import { t } from 'App/I18n/i18n';

export const TEXTFIELD_TYPE = 'textfield';
export const FREETEXT_TYPE = 'freetext';
export const FISCAL_CODE_TYPE = 'codicefiscale';
export const DROPDOWN_TYPE = 'dropdown';
export const COUNTRY_TYPE = 'country';
export const YESNO_TYPE = 'yesno';
export const DATE_TYPE = 'date';
export const UPLOAD_TYPE = 'upload';
export const IFRAME_TYPE = 'iframe';
export const UNSUPPORTED_FIELD = 'unsupported_field';
export const BASIC_FIELD_FIRSTNAME_ID = 'firstname';
export const BASIC_FIELD_LASTNAME_ID = 'lastname';

export const YESNO_OPTION_DATA = [
  {
    idOption: '1',
    emptyOption: false,
    get value() {
      return t('standard.Yes');
    },
  },
  {
    idOption: '2',
    emptyOption: false,
    get value() {
      return t('standard.No');
    },
  },
];
