import { api } from '@/api/api';
import { storedCampaign } from '@/components/entry/waysIn/campaign';
import { failureOf, openRegistration } from '@/components/entry/waysIn/openRegistration';
import { GenerateRegisterServiceParameters } from '@/components/entry/waysIn/RegisterServiceParametersHelpers';
import { genericErrorCaller } from '@/member/genericErrorCaller';
import { beginEntry } from '@/member/laterLogin';
import { SetLastTriedLoginMethod } from '@/member/postLogin';
import { NavigateToLanding } from '@/navigation/NavigationFunctions';

/** What the landing page hands over; `false` stands for what it didn't. */
export type NewMember = { mailOrPhone: string | false; gender: string | false };

const genders: Record<string, number> = { man: 0, woman: 1 };

/** The server's number for a gender. What is no text goes to the server as it is. */
export const genderNumber = (gender: string | false): number | false =>
  gender === false ? gender : (genders[gender] ?? Number.parseInt(gender, 10));

/** Opens a membership by e-mail address or phone number; a refusal leads back to the landing page. */
export async function startRegistration({ mailOrPhone, gender }: NewMember): Promise<void> {
  const isWanted = beginEntry();
  const campaign = await storedCampaign();
  SetLastTriedLoginMethod('MailOrPhone');
  try {
    const answer = await api.signUp.post.Register(
      GenerateRegisterServiceParameters({
        ...campaign,
        email: mailOrPhone as string,
        gender: genderNumber(gender) as number,
      }),
    );
    if (isWanted()) await openRegistration(answer);
  } catch (error) {
    if (!isWanted()) return;
    await genericErrorCaller(failureOf(error).answer);
    if (isWanted()) NavigateToLanding();
  }
}
