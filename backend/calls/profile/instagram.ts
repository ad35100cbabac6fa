/*
 * Serves the small web page that ends the connecting of an Instagram account. A pointer in the
 * address leads to a member, who gets a new token; the other profile calls take that token as the
 * sign of a connected account. The page then answers in the member's language.
 */
import type { FastifyInstance } from 'fastify';
import type { Backend } from '../../callTable';
import { inLanguage, type Text } from '../../world/language';
import { secretText } from '../../world/world';

const page = (lang: string, title: string, text: string) => `<!doctype html>
<html lang="${lang}">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title}</title>
<style>
  body { display: grid; place-content: center; height: 100vh; margin: 0; padding: 0 32px; box-sizing: border-box; color: #28292f; font: 16px/1.5 Poppins, system-ui, sans-serif; text-align: center }
  h1 { margin: 0 0 8px; font-size: 22px; font-weight: 600 }
  p { margin: 0; color: #777c8c }
</style>
<h1>${title}</h1>
<p>${text}</p>
</html>`;

/**
 * Written as a text in three languages so that the same lookup that picks the words also picks the
 * code for the `lang` attribute.
 */
const language: Text = ['tr', 'en', 'de'];
const connected: Text = [
  'Instagram hesabın bağlandı',
  'Your Instagram account is connected',
  'Ihr Instagram-Konto ist verbunden',
];
const goBack: Text = [
  'Uygulamaya dönebilirsin.',
  'You can go back to the app.',
  'Sie können zur App zurückkehren.',
];

/** The page that the app opens in the browser to connect Instagram; the pointer says for whom. */
export function serveInstagramPage(server: FastifyInstance, backend: Backend) {
  server.get<{ Querystring: Record<string, string> }>(
    '/registration/instagram/',
    ({ query }, reply) => {
      const { pointers, members } = backend.world;
      // Each query value is tried, whatever its name, and the first that reads as a profile
      // pointer counts.
      const ids = Object.values(query).map((value) => pointers.readOwnProfile(value));
      const member = members.get(ids.find((id) => id !== undefined) ?? 0);
      reply.type('text/html; charset=utf-8');
      // With no member there is no language to go by, so this page is in Turkish.
      if (!member)
        return reply
          .code(404)
          .send(page('tr', 'Bağlantı geçersiz', 'Lütfen uygulamadan yeniden dene.'));
      member.instagramToken = `extended-${secretText()}`;
      const [lang = '', title = '', text = ''] = [language, connected, goBack].map((words) =>
        inLanguage(member.language, words),
      );
      return reply.send(page(lang, title, text));
    },
  );
}
