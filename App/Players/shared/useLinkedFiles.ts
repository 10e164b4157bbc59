import { useRequest } from 'App/Requests/useRequest';
import { downloadAdditionalFileRequest } from 'App/Store/Course/actions';
import { getFileNameFromUrl } from 'App/Utils/Device/FileHelpers';
import { ShareHelper } from 'App/Utils/Device/SharingHelpers';

/** A `downloadFile` for the web view: fetches a document that a course's page links to, and opens it. */
export const useLinkedFiles = (courseId: string) => {
  const [download] = useRequest(downloadAdditionalFileRequest);
  return (url: string) =>
    download(courseId, url, getFileNameFromUrl(url), { onSuccess: ({ uri }) => void ShareHelper.openFile(uri) });
};
