/*
 * Guards the legal texts against slips in editing: broken strings, lost or misnumbered clauses and
 * missing contact data. The helpers reduce the nested blocks to flat lists of texts, counts or
 * markers, which the tests compare with fixed values. Adding or removing a clause on purpose
 * therefore means updating the expected numbers here.
 */
import { Operator } from '@/localization/operator';
import { LegalDocuments } from './documents';
import type { LegalBlock } from './LegalBlock';

const textsOf = (block: LegalBlock): string[] => {
  if (block.type === 'list') return [block.leadIn, ...block.items];
  const subItems = block.type === 'item' ? (block.subItems ?? []) : [];
  // Markers are left out, as they may be shorter than the minimum length checked below.
  return [block.text, ...subItems.map(({ text }) => text)];
};
const countOf = (blocks: readonly LegalBlock[], ...types: LegalBlock['type'][]) =>
  blocks.filter(({ type }) => types.includes(type)).length;
/**
 * Takes top-level markers only; 'i.' or 'ii.' of sub-items don't appear in the result.
 */
const markersOf = (blocks: readonly LegalBlock[]) =>
  blocks.flatMap((block) => ('marker' in block ? [block.marker] : [])).join(' ');
const {
  personalDataNotice,
  membershipAgreement,
  termsAndPrivacy,
  privacyPolicyPopup,
  membershipAgreementPopup,
} = LegalDocuments;

test.each(Object.entries(LegalDocuments))('%s has no empty or broken text', (_name, blocks) => {
  const texts = blocks.flatMap(textsOf);
  expect(texts.filter((text) => text.replaceAll('**', '').trim().length < 4)).toEqual([]);
  // An even number of pieces means an unpaired mark: 'a **b' gives 2, 'a **b** c' gives 3.
  expect(texts.filter((text) => text.split('**').length % 2 === 0)).toEqual([]);
  // Catches values missing from a template, placeholders left in ordinary quotes, double spaces
  // and trailing white space.
  expect(texts.filter((text) => /undefined|\[object|\$\{| {2}|\s$/.test(text))).toEqual([]);
});

test('the documents keep their order and numbering', () => {
  expect(countOf(personalDataNotice, 'heading')).toBe(7);
  expect(countOf(personalDataNotice, 'boldParagraph')).toBe(5);
  const rights = personalDataNotice.find((block) => block.type === 'list');
  expect(rights?.items.map((item) => item.split(' ')[0]).join(' ')).toBe(
    'a) b) c) ç) d) e) f) g) ğ)',
  );

  const headings = membershipAgreement.flatMap((block) =>
    block.type === 'heading' || block.type === 'subheading' ? [block.text.split(' ')[0]] : [],
  );
  expect(headings.join(' ')).toBe('1. 2. 3. 4. 4.1. 4.2. 5. 6. 7. 8.');
  // The letters restart with each section: sixteen for 4.1, six for 4.2 and two for 8.
  expect(markersOf(membershipAgreement)).toBe(
    'a. b. c. d. e. f. g. h. i. j. k. l. m. n. o. ö. a. b. c. d. e. f. a. b.',
  );

  expect(countOf(termsAndPrivacy, 'heading', 'subheading')).toBe(9);
  expect(countOf(termsAndPrivacy, 'paragraph')).toBe(24);

  // Empty markers leave runs of spaces after joining, which are collapsed first; the space at the
  // end comes from such markers after '16.'.
  expect(markersOf(privacyPolicyPopup).replace(/ +/g, ' ')).toBe(
    '1. 2. 3. 4. 5. 6. 7. 8. 9. 10. 11. 12. 13. 14. a. b. c. d. e. f. g. h. i. 15. 16. ',
  );
  expect(countOf(privacyPolicyPopup, 'entry')).toBe(30);
  // The title, 10 headings, 24 items, 1 block of sub-items and 8 paragraphs make 44.
  expect(countOf(membershipAgreementPopup, 'entry')).toBe(44);
});

test("the operator's contact data stand where members look for them", () => {
  const { postalAddress, registeredEmail, contactEmail, companyName } = Operator;
  const applying = [postalAddress, registeredEmail, contactEmail];
  for (const [blocks, values] of [
    [personalDataNotice, [companyName, ...applying]],
    [privacyPolicyPopup, [Operator.supportPhone.national, ...applying]],
    [membershipAgreementPopup, [companyName, postalAddress, Operator.website]],
    [termsAndPrivacy, [contactEmail]],
  ] as const) {
    const document = blocks.flatMap(textsOf).join('\n');
    // Filtering names the missing values in the failure message, which a plain true or false
    // wouldn't.
    expect(values.filter((value) => !document.includes(value))).toEqual([]);
  }
});
