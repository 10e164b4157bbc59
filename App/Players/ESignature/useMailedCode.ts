import { useEffect, useState } from 'react';

import * as LoApi from 'App/Api/LoApi';
import { useTell } from 'App/Components/Overlays/Snackbar/useTell';
import { t } from 'App/I18n/i18n';
import { KeyValueStorage } from 'App/Platform/KeyValueStorage';
import { useRequest } from 'App/Requests/useRequest';
import { platformCall } from 'App/Store/core/platformCall';
import { MOMENT_SENT_OTP } from 'App/Utils/Constants/storageKeys';

import { getResendLabel, getSecondsLeft } from './rules';

/** The time is stored, so that the minute goes on when the learner comes back from the mail app, or to the player. */
const remember = (sentAt: string) => {
  try {
    KeyValueStorage.setItem(MOMENT_SENT_OTP, sentAt);
  } catch {
    // The worst that follows is a second mail.
  }
};

/** Asks for a one-time password by mail, at most once a minute. */
export const useMailedCode = () => {
  const tell = useTell();
  const [askForMail, isAsking] = useRequest(platformCall(LoApi.sendESignatureMail));
  const [sentAt, setSentAt] = useState(() => KeyValueStorage.getItem(MOMENT_SENT_OTP));
  const [now, setNow] = useState(Date.now);
  const secondsLeft = getSecondsLeft(sentAt, now);
  const isWaiting = secondsLeft > 0;
  useEffect(() => {
    if (!isWaiting) return undefined;
    const ticking = setInterval(() => setNow(Date.now()), 1000);
    return () => clearInterval(ticking);
  }, [isWaiting]);

  const onSuccess = () => {
    const moment = new Date();
    remember(moment.toISOString());
    setSentAt(moment.toISOString());
    setNow(moment.getTime());
    tell(t('standard.The email was send successfully'));
  };
  return {
    label: getResendLabel(secondsLeft),
    canSend: !isWaiting && !isAsking,
    send() {
      if (!isWaiting) askForMail({}, { onSuccess });
    },
  };
};
