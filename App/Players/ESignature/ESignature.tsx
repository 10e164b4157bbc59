import { type PropsWithChildren, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { RaisedButton } from 'App/Components/Buttons/Button';
import { BlankSlate } from 'App/Components/Feedback/BlankSlate';
import { usePresence } from 'App/Components/hooks/usePresence';
import { t } from 'App/I18n/i18n';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { useAppSelector } from 'App/Store/hooks';
import { SessionReducerSelectors } from 'App/Store/Session/selectors';

import type { CoursePlayerProps } from '../shared/CoursePlayer';
import { PlayerFrame } from '../shared/PlayerFrame';
import { PlayerNotice } from '../shared/PlayerNotice';
import { useOnOpen } from '../shared/useOnOpen';
import { CodeForm, FormLink } from './CodeForm';
import { type Channel, getChannels, isNotRequired } from './rules';
import { useMailedCode } from './useMailedCode';
import { useSigning } from './useSigning';

type ViewName = Channel | 'recovery' | 'contactAdmin';

const FADE_MS = 300;

const Fade = ({ isShown, children }: PropsWithChildren<{ isShown: boolean }>) => {
  const { progress, present } = usePresence(isShown, FADE_MS, FADE_MS);
  if (!present) return null;
  return (
    <Animated.View
      aria-hidden={!isShown}
      style={[StyleSheet.absoluteFill, { opacity: progress, pointerEvents: isShown ? 'auto' : 'none' }]}
    >
      {children}
    </Animated.View>
  );
};

const Verification = (props: CoursePlayerProps) => {
  const user = useAppSelector(SessionReducerSelectors.getLoggedUser);
  const settings = useAppSelector((state) => AppConfigReducerSelectors.getBootstrap(state)?.settings.eSignature);
  const { authenticatorAppEnabled, emailEnabled } = getChannels(settings, user ?? undefined);
  const [view, setView] = useState<ViewName>(authenticatorAppEnabled ? 'authenticatorapp' : 'email');
  const { isBusy, signWithOtp, signWithKey } = useSigning(props);
  const mail = useMailedCode();

  const open = (next: ViewName) => () => {
    setView(next);
    if (next === 'email') mail.send();
  };
  useOnOpen(open(view));

  return (
    <>
      <Fade isShown={view === 'authenticatorapp'}>
        <CodeForm
          kind="otp"
          title={t('esignature.Verify your Identity via Authenticator App')}
          text={t('mobile.To complete the course, please enter the 6-digit verification code (OTP) shown in the app')}
          isBusy={isBusy}
          onSubmit={signWithOtp('authenticatorapp')}
        >
          <FormLink label={t('mobile.I do not have an OTP')} testID="no_phone" onPress={open('recovery')} />
          {emailEnabled && (
            <FormLink label={t('esignature.Use email')} testID="validate_mail" onPress={open('email')} />
          )}
        </CodeForm>
      </Fade>
      <Fade isShown={view === 'email'}>
        <CodeForm
          kind="otp"
          title={t('esignature.Verify your Identity via Email')}
          text={`${t('mobile.To complete the course, please enter the 6-digit verification code (OTP) that was sent to you at')} ${user?.email ?? ''}`}
          isBusy={isBusy}
          onSubmit={signWithOtp('email')}
        >
          <FormLink label={mail.label} testID="resend_otp" disabled={!mail.canSend} onPress={mail.send} />
          {authenticatorAppEnabled && (
            <FormLink
              label={t('esignature.Use authenticator app')}
              testID="validate_auth_app"
              onPress={open('authenticatorapp')}
            />
          )}
        </CodeForm>
      </Fade>
      <Fade isShown={view === 'recovery'}>
        <CodeForm
          kind="recovery"
          title={t('mobile.Enter your recovery key')}
          text={t(
            'mobile.We asked you to save your emergency recovery key when you enabled the authenticator app, Please enter this key to continue with the course completion',
          )}
          isBusy={isBusy}
          onSubmit={signWithKey}
        >
          <FormLink
            label={t('mobile.I cannot find my recovery key')}
            testID="no recovery"
            onPress={open('contactAdmin')}
          />
          <FormLink label={t('mobile.I found my OTP')} testID="found OTP" onPress={open('authenticatorapp')} />
        </CodeForm>
      </Fade>
      <Fade isShown={view === 'contactAdmin'}>
        <PlayerNotice>
          <BlankSlate
            type="svg"
            svg="Hello"
            title={t('app5813.Contact your Administrator')}
            subtitle={t(
              'mobile.In order to proceed with the course completion, you must enter a valid One Time Password or a valid recovery key, If you are not able to find them, please, contact your administrator',
            )}
          />
          <RaisedButton
            label={t('mobile.back to authentication')}
            textStyle="uppercase"
            onPress={open('authenticatorapp')}
          />
        </PlayerNotice>
      </Fade>
    </>
  );
};

/** The last step of a course that must be signed: the learner proves who they are with a one-time password. */
export const ESignature = (props: CoursePlayerProps) => {
  // Settled once: the learner's own signature changes the status while the new recovery key still shows.
  const [notRequired] = useState(isNotRequired(props.statusCourse, props.item.status));
  return (
    <PlayerFrame {...props}>
      {notRequired ? (
        <PlayerNotice>
          <BlankSlate type="svg" svg="TakeABreak" title={t('course.The Authentication via OTP is not required')} />
        </PlayerNotice>
      ) : (
        <Verification {...props} />
      )}
    </PlayerFrame>
  );
};
