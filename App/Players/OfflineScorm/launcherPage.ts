import { DeviceInfo } from 'App/Platform/DeviceInfo';

import { launcherScript } from './launcherScript';

const LAUNCHER_PATH = 'vcd/scormapi_v60/launcher.html';

// Pages made for desktops are wider than a phone: the learner may zoom.
export const launcherPages = {
  [LAUNCHER_PATH]: `<!doctype html>
<html><head><meta charset="utf-8"><meta name="viewport" content="width=device-width, initial-scale=1">
<style>html { overscroll-behavior: none } #sco { position: fixed; inset: 0; width: 100%; height: 100%; border: 0 }</style>
</head><body><script>${launcherScript}</script></body></html>`,
};

interface LaunchNames {
  userId: string;
  courseId: string;
  resourceId: string;
  scoId: string;
  version: string | undefined;
}

/** Path and query are those of the platform's own launcher: content may look into the address around it. */
export const getLauncherUrl = (pagesUrl: string, { userId, courseId, resourceId, scoId, version }: LaunchNames) => {
  const query = Object.entries({
    host: new URL(pagesUrl).host,
    id_user: userId,
    scorm_version: version ?? '',
    id_resource: resourceId,
    id_item: scoId,
    idscorm_organization: '13',
    id_package: '13',
    id_course: courseId,
    autoplay_enabled: 'true',
    name: 'scorm-structure',
    launch_type: 'webapp',
    launch_type_mobile: DeviceInfo.system === 'ios' ? 'mobile_ios' : 'mobile_android',
    player: 'mobile',
  }).map(([name, value]) => `${name}=${encodeURIComponent(value)}`);
  return `${pagesUrl}${LAUNCHER_PATH}?${query.join('&')}`;
};
