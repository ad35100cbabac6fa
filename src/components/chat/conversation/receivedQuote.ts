import { GetBaseUrl } from '@/api/platformConfig';
import type { ThreadMessage } from '@/api/records';
import { settings } from '@/platform/settings';
import { GetUserId, GetUserProfilePictureFromSession } from '@/store/session';
import { QuoteObject } from '../QuoteObject';

/** The host and port, strictly: an address that programs may read in several ways has none. */
const hostOf = (address: string) =>
  /^https?:\/\/([\w.-]+(?::\d+)?)(?=[/?#]|$)/i.exec(address)?.[1]?.toLowerCase();

/** Whether a picture lies with the service: at its own address or below it, or where the server's photos lie. */
function isOwnPicture(address: string, photos: string[]): boolean {
  const host = hostOf(address);
  if (!host) return false;
  const sites = [GetBaseUrl(), settings.staticImageHost].map((site) =>
    hostOf(site)?.replace(/^(www|api)\./, ''),
  );
  return (
    photos.some((photo) => hostOf(photo) === host) ||
    sites.some((site) => site && (host === site || host.endsWith(`.${site}`)))
  );
}

/**
 * The quote of a message, which the server passes on as the other member's app has written it. A picture from
 * anywhere else would tell its host when the message is read, and from which connection.
 */
export function receivedQuote({ quote: text, sender_info: sender }: ThreadMessage): QuoteObject {
  const quote = new QuoteObject(text);
  const { quotedImageUrl = '' } = quote.rawObject;
  const photos = [sender.profile_picture_url_retina, GetUserProfilePictureFromSession()];
  if (quotedImageUrl && sender.user_id !== GetUserId() && !isOwnPicture(quotedImageUrl, photos))
    quote.rawObject = { ...quote.rawObject, quotedImageUrl: '' };
  return quote;
}
