import { addMessage, beginTalk, findTalk } from '../conversations';
import { othersFor } from '../deck';
import { inLanguage } from '../language';
import { serviceAccountId } from '../members';
import { type Member, now, type World } from '../world';

/** The letter that every member has from the service. Those who got it long ago have read it. */
export function writeWelcome(world: World, member: Member, longAgo?: number) {
  const account = world.members.get(serviceAccountId);
  if (!account || findTalk(world, account, member)) return;
  const text = inLanguage(member.language, [
    `Merhaba ${member.name}, Velvano’ya hoş geldin! Biriyle tanışmak için içten bir merhaba çoğu zaman yeter: ilk adımı atmaktan çekinme. Bir sorunun olursa bize buradan yazabilirsin.`,
    `Hello ${member.name}, welcome to Velvano! A warm hello is often all it takes to meet somebody, so don’t be shy about the first step. If you have a question, just write to us here.`,
    `Hallo ${member.name}, willkommen bei Velvano! Ein herzliches Hallo genügt oft, um jemanden kennenzulernen: Trauen Sie sich zum ersten Schritt. Wenn Sie eine Frage haben, schreiben Sie uns einfach hier.`,
  ]);
  const letter = { at: longAgo ?? now(), text, isRead: longAgo !== undefined };
  addMessage(world, beginTalk(world, account, member), account, member, letter);
}

/** Whom the service would introduce to a member: the closest in age first. */
export function peersOf(world: World, member: Member): Member[] {
  const apart = ({ answers }: Member) =>
    Math.abs(Number(answers.birthday_year) - Number(member.answers.birthday_year));
  return othersFor(world, member).sort((one, other) => apart(one) - apart(other));
}
