import { expect, jest } from '@jest/globals';
import { ImageManipulator } from 'expo-image-manipulator';

import { Screen } from 'App/Navigation/Screens';
import { Camera } from 'App/Platform/Camera';
import { Files } from 'App/Platform/Files';
import { Permissions } from 'App/Platform/Permissions';
import { Pictures } from 'App/Platform/Pictures';
import { RemoteConfig } from 'App/Platform/RemoteConfig';

import { visit } from '../../visits/visit';
import { sandbox, see, seeNo } from '../client';

const profile = { name: Screen.MY_PROFILE } as const;

const photo = { uri: `${Files.cacheFolder}/photo.heic`, name: 'photo.heic', mimeType: 'image/heic' };
const edited = { uri: `${Files.cacheFolder}/edited.jpg` };
const editor = { crop: jest.fn(), resize: jest.fn(), saveAsync: jest.fn(async (_options: object) => edited) };

const prepareCamera = async () => {
  await Files.writeText(edited.uri, 'picture');
  jest.spyOn(Permissions, 'check').mockResolvedValue('granted');
  jest.spyOn(Camera, 'take').mockResolvedValue(photo);
  jest.spyOn(Pictures, 'getSize').mockResolvedValue({ width: 300, height: 401 });
  jest.spyOn(Camera, 'saveToGallery').mockResolvedValue();
  Object.assign(ImageManipulator, { manipulate: () => ({ ...editor, renderAsync: async () => editor }) });
  // The stand-in for uploads sends nothing, and the sandbox would miss the picture.
  sandbox.disturb('PUT /manage/v1/user/:id', { status: 200, body: { data: { success: true } }, times: 1 });
};

const expectSquareJpeg = async () => {
  await see(/image has been changed/);
  expect(editor.crop).toHaveBeenCalledWith({ originX: 0, originY: 50, width: 300, height: 300 });
  expect(editor.resize).toHaveBeenCalledWith({ width: 640, height: 640 });
  expect(editor.saveAsync).toHaveBeenCalledWith(expect.objectContaining({ format: 'jpeg' }));
  expect(Camera.saveToGallery).toHaveBeenCalledWith(photo.uri);
};

/** Lasts to the end of the file. */
const beInChina = () => {
  const { get } = RemoteConfig;
  const getRegional = (...inputs: Parameters<typeof get>) =>
    String(inputs[0]) === 'APP_IN_CHINA_ENABLED' || get(...inputs);
  jest.spyOn(RemoteConfig, 'get').mockImplementation(getRegional as typeof get);
};

visit([
  {
    route: profile,
    steps: [prepareCamera, 'Take a photo', () => see('Gallery'), 'Take a photo', expectSquareJpeg],
    see: 'Mara Lindqvist',
  },
  { route: profile, steps: ['Biometric Login'], see: 'Enable Biometric Login' },
  {
    steps: [
      beInChina,
      'Menu',
      'Mara Lindqvist',
      'My profile',
      () => see('App User Agreements'),
      () => seeNo(/^(Privacy Policy|Delete Account|My Skills)$/),
      '删除账号',
    ],
    see: /请邮件联系/,
  },
]);
