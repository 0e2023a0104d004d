import { Platform } from 'react-native';

import { API_URL } from '@/core/config';
import { whenStill } from '@/core/dialogPlaces';
import { whenUnlocked } from '@/core/lock/liveLock';
import { getAuthToken, LONG_WORK } from '@/core/server/api';
import { EXTENSION, withExtension } from '@/core/server/files';
import { inOrder } from '@/core/server/inOrder';
import { request } from '@/core/server/request';
import { whileUserStays } from '@/core/session/userChange';
import { translator } from '@/i18n/translator';
import { whenActive } from '@/platform/appState';
import { shareFile } from '@/platform/shareFile';

interface DownloadOptions {
  /** The name to save the file under. */
  name?: string;
  dialogTitle?: string;
}

const DOCUMENT = /\.(xlsx?|docx?|pptx?|pdf|zip|csv)$/i;
/** What a server sends when it has an error, or a sign-in page, to show instead of a document. */
const NO_DOCUMENT = /^((application|text)\/(json|xml)|text\/html|application\/xhtml\+xml)$/;

/** Fetches a file that the server made, by its path or its full address, and hands it to the user. */
export async function downloadAndShare(pathOrUrl: string, options: DownloadOptions = {}): Promise<void> {
  const address = pathOrUrl.startsWith('http') ? pathOrUrl : joined(pathOrUrl);
  const name = localName(address, options.name);
  const token = getAuthToken();
  const headers = token && mayHaveToken(address) ? { Authorization: `Bearer ${token}` } : undefined;

  // Nobody is handed the file that the last user asked for.
  const { response, content } = await whileUserStays(
    request(address, { headers, timeout: LONG_WORK }, (answer) => answer.arrayBuffer()),
  );
  const { status } = response;
  if (status >= 400) throw new Error(translator.t('failures.download', { status }));
  const type = response.headers.get('content-type')?.split(';', 1).join('').trim().toLowerCase();
  if (type && DOCUMENT.test(name) && NO_DOCUMENT.test(type)) {
    throw new Error(translator.t('failures.noDocument', { type }));
  }
  const title = options.dialogTitle || options.name || name;
  const share = async () => {
    // Whether the app is locked is decided when somebody comes back to it.
    await whileUserStays(whenActive().then(whenUnlocked).then(whenStill));
    // Phones tell by the extension what opens a file.
    return shareFile({ name: withExtension(name, type), type, title, content });
  };
  // Android refuses a second share sheet. An iPhone may never tell that one has closed, and all others would wait for it.
  const shared = await (Platform.OS === 'android' ? inOrder('share sheet', share) : share());
  if (!shared) throw new Error(translator.t('failures.noSharing'));
}

function joined(path: string): string {
  return API_URL + (path.startsWith('/') ? '' : '/') + path;
}

/** Records hold addresses of any server: the user's token is for the club's alone, and a signed link needs none. */
function mayHaveToken(address: string): boolean {
  const { origin, host, searchParams } = new URL(address);
  const signed =
    /\.blob\.core\.windows\.net$/i.test(host) || searchParams.has('sig') || searchParams.has('se');
  return origin === new URL(API_URL).origin && !signed;
}

function localName(address: string, wanted = ''): string {
  const path = address.split('?', 1).join('');
  const remote = cleaned(decodeURIComponent(path.slice(path.lastIndexOf('/') + 1)));
  const name = wanted ? cleaned(wanted) : remote;
  return EXTENSION.test(name) ? name : name + (EXTENSION.exec(remote)?.[0] ?? '');
}

/** Only plain characters, and never a name such as ".." that would lead elsewhere. */
function cleaned(name: string): string {
  const plain = name.replace(/[^\w.-]+/g, '_');
  return /^\.*$/.test(plain) ? 'file' : plain;
}
