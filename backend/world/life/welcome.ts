import { addMessage, beginTalk, findTalk } from '../conversations';
import { othersFor } from '../deck';
import { inLanguage } from '../language';
import { serviceAccountId } from '../members';
import { type Member, now, type World } from '../world';

/** The letter that every member has from the service. */
export function writeWelcome(world: World, member: Member, at = now()) {
  const account = world.members.get(serviceAccountId);
  if (!account || findTalk(world, account, member)) return;
  const text = inLanguage(member.language, [
    `Merhaba ${member.name}, Velvano’ya hoş geldin! Profiline kendini anlatan birkaç cümle eklersen doğru kişiler seni daha kolay bulur. Bir sorunun olursa bize buradan yazabilirsin.`,
    `Hello ${member.name}, welcome to Velvano! A few honest sentences in your profile help the right people find you. If you have a question, just write to us here.`,
    `Hallo ${member.name}, willkommen bei Velvano! Mit ein paar ehrlichen Sätzen in Ihrem Profil werden Sie leichter von den richtigen Menschen gefunden. Wenn Sie eine Frage haben, schreiben Sie uns einfach hier.`,
  ]);
  // The old ones have read theirs.
  const isRead = at < now();
  addMessage(world, beginTalk(world, account, member), account, member, { at, text, isRead });
}

/** Whom the service would introduce to a member: the closest in age first. */
export function peersOf(world: World, member: Member): Member[] {
  const apart = ({ answers }: Member) =>
    Math.abs(Number(answers.birthday_year) - Number(member.answers.birthday_year));
  return othersFor(world, member).sort((one, other) => apart(one) - apart(other));
}
