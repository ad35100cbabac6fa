/*
 * Checks which given values survive, which give way to defaults, and how `looking_for_gender` is
 * derived.
 */
import {
  GenerateRegisterFacebookServiceParameters,
  GenerateRegisterServiceParameters,
} from './RegisterServiceParametersHelpers';

test('what a caller gives counts only when it says something', () => {
  const sent = GenerateRegisterServiceParameters({
    email: '',
    gender: 0,
    source: '',
    referrer_user_id: 0,
    uses_metric_system: false,
    utm_source: 'spring',
  });
  expect(sent).toMatchObject({
    email: '',
    gender: 0,
    looking_for_gender: 1,
    password: '',
    source: 'unknown',
    referrer_user_id: -1,
    uses_metric_system: true,
    utm_source: 'spring',
    loggedin_before: 'false',
    battery_percentage: '0',
  });
  // `JSON.stringify` drops keys whose value is undefined, which shows that an email left out stays
  // out of the serialized request.
  expect(JSON.parse(JSON.stringify(GenerateRegisterServiceParameters({})))).not.toHaveProperty(
    'email',
  );
});

test('whom a member looks for follows from their own gender', () => {
  const lookingFor = (gender: unknown) =>
    GenerateRegisterFacebookServiceParameters({ gender: gender as number }).looking_for_gender;
  // The comparison is strict: only the number 1 gives 0, while the text '1' counts like a missing
  // gender.
  expect([0, 1, '1', undefined].map(lookingFor)).toEqual([1, 0, 1, 1]);
});
