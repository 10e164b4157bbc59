import { LTI_FIELDS } from 'App/Mappers/LearningObject/answer';
import type { LaunchParams } from 'App/Mappers/LearningObject/records';

type Field = [name: string, value: string];

/** The form's fields, without those that have no value or that the platform has left out of its signature. */
export const toLtiLaunchParam = (launch: LaunchParams): Field[] =>
  (['url', 'completion_mode', ...LTI_FIELDS] as const).flatMap((source): Field[] => {
    const name = source === 'mode' ? 'launchMode' : source;
    const value = launch[source];
    const isSkipped = launch.oauth_skipped_params.some((skipped) => skipped === name || skipped === source);
    return value === undefined || isSkipped ? [] : [[name, value]];
  });

const quote = (text: string) => `"${text.replace(/[&<>"']/g, (character) => `&#${character.charCodeAt(0)};`)}"`;

/** A page that posts the signed launch to the tool at once, so that the tool's answer takes its place. */
export const toLaunchPage = (launch: LaunchParams, toolUrl: string): string => {
  const fields = toLtiLaunchParam(launch).map(
    ([name, value]) => `<input type="hidden" name=${quote(name)} value=${quote(value)}>`,
  );
  const submitted = launch.basiclti_submit ? ` name="basiclti_submit" value=${quote(launch.basiclti_submit)}` : '';
  return `<!DOCTYPE html>
<html><head><meta charset="UTF-8"><title>LTI</title></head><body>
<form id="lti-fake-form" name="ltiFakeForm" style="display:none" method="post" enctype="application/x-www-form-urlencoded" action=${quote(toolUrl)}>
${fields.join('\n')}
<input type="submit" id="submitFakeButton" style="display:none"${submitted}>
</form>
<script>
document.addEventListener('DOMContentLoaded', function () { document.getElementById('submitFakeButton').click(); });
</script>
</body></html>`;
};
