// iOS asks for the camera, the photos and Face ID in the phone's language. English comes from app.config.ts, every other
// language from the client's own words for what the learner was about to do.
const { readdirSync } = require('node:fs');
const { join, parse } = require('node:path');

const { IOSConfig, withXcodeProject } = require('expo/config-plugins');

const tables = join(__dirname, '..', 'App', 'Locales', 'tables');

const toQuestions = ({ mobile }) => ({
  NSCameraUsageDescription: mobile['Share a photo/video'],
  NSMicrophoneUsageDescription: mobile['Share a photo/video'],
  NSPhotoLibraryUsageDescription: mobile['Share a photo/video'],
  NSPhotoLibraryAddUsageDescription: mobile['Take a photo'],
  NSFaceIDUsageDescription: mobile['Use Face ID to authenticate on the app'],
});

const readQuestions = () => {
  // The tables are TypeScript.
  const { require: load } = require('tsx/cjs/api');
  const languages = readdirSync(tables).map((file) => parse(file).name);
  return Object.fromEntries(
    languages
      .filter((language) => !language.startsWith('en'))
      .map((language) => {
        const [getTable] = Object.values(load(join(tables, language), __filename));
        return [language, toQuestions(getTable())];
      }),
  );
};

module.exports = (config) =>
  withXcodeProject(config, async (build) => {
    build.modResults = await IOSConfig.Locales.setLocalesAsync(
      { locales: readQuestions() },
      { projectRoot: build.modRequest.projectRoot, project: build.modResults },
    );
    return build;
  });
