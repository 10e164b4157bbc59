import type { LocaleTable } from '../types';

/** What British English writes differently. */
export const localeTable_en_GB = (): LocaleTable => ({
  app5813: {
    'Ok,Got it': 'Ok, Got it.',
    'Private assets': 'Private assets',
  },
  catalog: {
    Enroll: 'Enrol',
  },
  classroom: {
    'Location photos': 'Location photos',
    'Waiting for evaluation': 'Waiting for evaluation',
  },
  course: {
    Unenrollment: 'Disenrolment',
  },
  dashboard: {
    'Only administrator can enroll users to this course': 'Only administrator can enrol users in this course',
  },
  general: {
    'ILT - Classroom': 'ILT - Classroom',
  },
  login: {
    'Log in': 'Log in',
    _PASSNOMATCH: 'The two passwords provided are not equal or password field is empty',
  },
  mobile: {
    'Are you sure you want to unenroll from the current course?':
      'Are you sure you want to disenrol from the current course?',
    'Are you sure you want to unenroll from the current session?':
      'Are you sure you want to disenrol from the current session?',
    'Do Not Show hidden Items': "Don't Show Hidden Items",
    'Enrollment not available on mobile app': 'Enrolment not available on mobile app',
    'Enrollment upon Admin Approval': 'Enrolment upon Admin Approval',
    'Honorlock, a proctoring system, has been activated by your administrator to validate this test. Honorlock is not available on mobile devices, so you cannot take this test from mobile, but you need to use your desktop platform instead.':
      'Honorlock, a proctoring system, has been activated by your administrator to validate this test. Honorlock is not available on mobile devices, so you cannot take this test on your mobile, but you need to use your desktop platform instead.',
    'In order to view this course training material, you need to enroll into the course':
      'In order to view this course training material, you need to enrol into the course',
    'Maximum Enrollment Quota Reached': 'Maximum Enrolment Quota Reached',
    'Multiple Sessions Enrollment': 'Multiple Sessions Enrolment',
    'No, I do not want to unenroll': 'No, I don’t want to disenrol',
    OPS_ERROR_OCCURED_PLEASE_TRY_AGAIN: 'Ops, an error occurred, please try again.',
    'Please insert these additional fields to complete the enrollment':
      'Please insert these additional fields to complete the enrolment',
    'Please select one, and click Enroll into this session': 'Please select one, and click "Enrol into this session"',
    'Please type your login credentials': 'Please type in your login credentials',
    'Question for an expert': 'Question for an expert',
    'Requires Experts Peer Review': 'Requires Expert’s Peer Review',
    SELF_ENROLLMENT_NOT_AVAILABLE: 'Self Enrolment not available',
    'SOMETHING_WENT_WRONG_PLEASE_TRY_AGAIN_LATER!': 'Something went wrong. Please, try again later!',
    'Session Maximum Enrollment Quota Reached': 'Session Maximum Enrolment Quota Reached',
    'Tell us something about you, and get fresh content every day, dynamically prepared for you':
      'Tell us something about you and get fresh content every day, dynamically prepared for you.',
    'This course has no sessions available at this time, please check back later, As soon as a session is available, you can enroll into the course and select the session':
      'This course has no sessions available at this time, please check back later. As soon as a session is available, you can enrol into the course and select the session.',
    'Yes, unenroll': 'Yes, disenrol',
    'You cannot enroll into a webinar course from your mobile app yet, Please enroll from the desktop version of your platform, Thank you!':
      'You cannot enrol into a webinar course from your mobile app yet. Please enrol from the desktop version of your platform. Thank you!',
    'You have been placed on the course waiting list, In order to attend session events and view training material, your enrollment needs to be approved by the Administrator':
      "You have been placed on the course's waiting list. In order to attend session events and view training material, your enrolment needs to be approved by the Administrator.",
    'You have been placed on the course waiting list, You will be notified of any updates to your enrollment':
      "You have been placed on the course's waiting list. You will be notified of any updates to your enrolment.",
    'You have been placed on the session waiting list, In order to attend session events and view training material, your enrollment needs to be approved by the Administrator':
      "You have been placed on the session's waiting list. In order to attend session events and view training material, your enrolment needs to be approved by the Administrator.",
    'You have been placed on the session waiting list, You will be notified of any updates to your enrollment':
      "You have been placed on the session's waiting list. You will be notified of any updates to your enrolment.",
    'You have been unenrolled from this session': 'You have been disenrolled from this session',
    about: 'about',
    agree: 'agree',
    'back to authentication': 'back to authentication',
    'browse channels': 'Browse Channels',
    'browse sessions': 'browse sessions',
    'choose session': 'Choose Session',
    disagree: 'disagree',
    'download in progress': 'download in progress',
    live: 'live',
    'save for later': 'save for later',
  },
  standard: {
    'Enroll into this session': 'Enrol into this session',
    'Enroll now': 'Enrol now',
    Unenroll: 'Disenrol',
    'Unenroll from this session': 'Disenrol from this session',
  },
  tarnwick: {
    'Please enter your Company Domain to access to your LMS': 'Enter company namespace to access\nTarnwick Learning',
  },
});
