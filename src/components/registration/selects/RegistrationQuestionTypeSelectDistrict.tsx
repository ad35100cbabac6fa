/*
 * Draws three fields that depend on each other: country, city and district. The cities and
 * districts are local state that starts with the question's own lists and is replaced by a request
 * when a country is chosen, while the districts are narrowed to the city at each render. The
 * choices themselves live in the answers of the state, and a choice higher up sets those below it
 * back through `answerSetter`. During the request a veil lies over all three fields.
 */
import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { api } from '@/api/api';
import { QuillhavenError } from '@/api/errors';
import type { AnswerValue, CityAnswer, DistrictAnswer } from '@/api/records';
import { Colors } from '@/components/user-interface/Colors';
import type { SelectOption } from '@/components/user-interface/selects/SelectOption';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { heldAnswer } from '../questions/RegistrationQuestion';
import type { QuestionProps } from '../questions/RegistrationQuestionState';
import { RegistrationSelectInput } from './RegistrationSelectInput';

/**
 * It has to be a value of its own: undefined would make the `??` below fall back to the city that
 * the server holds, which may lie in another country.
 */
const nothingChosen = -1;

const citiesOf = (cities: CityAnswer[]): SelectOption[] =>
  cities.map(({ city_id, city_text }) => ({ value: city_id, text: city_text }));
/**
 * `conditionalValue` carries the city a district belongs to; the district field filters by it.
 */
const districtsOf = (districts: DistrictAnswer[]): SelectOption[] =>
  districts.map(({ district_id, district_text, city_id }) => ({
    value: district_id,
    text: district_text,
    conditionalValue: city_id,
  }));

/** Where the member lives: each choice narrows the next. */
export function RegistrationQuestionTypeSelectDistrict({
  questionState,
  answerSetter,
}: QuestionProps) {
  const { question, answer, isWaiting } = questionState;
  const [isLoading, setIsLoading] = useState(false);
  // The question's lists are read on the first render only. After that `chooseCountry` alone
  // replaces them.
  const [cities, setCities] = useState(() => citiesOf(question?.answers_city ?? []));
  const [districts, setDistricts] = useState(() => districtsOf(question?.answers_district ?? []));
  // A ref and not a state, because `chooseCountry` reads it after its request: a state would still
  // have the value from the render in which the request began.
  const takesAnswers = useRef(true);
  useEffect(() => {
    takesAnswers.current = !isWaiting;
    // Runs on leaving the page as well, so a late list changes no answers there.
    return () => {
      takesAnswers.current = false;
    };
  }, [isWaiting]);

  const countries = (question?.answers_country ?? []).map(({ country_id, country_text }) => ({
    value: country_id,
    text: country_text,
  }));
  // The order counts: the first sub-question is the city, the second the country.
  const [heldCity, heldCountry] = question?.sub_question ?? [];
  // What was chosen on this page comes first; the held answer steps in only while there is none.
  const country = answer.country_id ?? heldAnswer(heldCountry);
  const city = answer.city_id ?? heldAnswer(heldCity);

  // Loads the lists first and stores the country afterwards, so country, cities and districts
  // change together. Until then the fields keep the former choice under the veil.
  const chooseCountry = async (value: AnswerValue) => {
    setIsLoading(true);
    try {
      const { full_city_list, full_district_list } =
        await api.location.get.CountriesCountryIdDistrictCity(Number(value));
      // The question may have been answered meanwhile with what it showed.
      if (!takesAnswers.current) return;
      setCities(citiesOf(full_city_list ?? []));
      setDistricts(districtsOf(full_district_list ?? []));
      answerSetter('country_id', value);
      // City and district belong to the former country. With both at -1, no district of the old
      // city remains as an answer.
      answerSetter('city_id', nothingChosen);
      answerSetter('district_id', nothingChosen);
    } catch (failure) {
      // After a failure of this kind the former country, lists and choices are all still in place.
      // Other errors are passed on.
      if (!(failure instanceof QuillhavenError)) throw failure;
    } finally {
      // Also runs after the early return above, so the veil goes away even when the lists are
      // dropped.
      setIsLoading(false);
    }
  };
  const fields = [
    {
      name: 'country',
      title: Language('search_variable_name_for_country_id'),
      options: countries,
      chosen: country,
      onChange: ({ value }: SelectOption) => void chooseCountry(value),
    },
    {
      name: 'city',
      title: Language('search_variable_name_for_city_id'),
      options: cities,
      chosen: city,
      onChange: ({ value }: SelectOption) => {
        answerSetter('city_id', value);
        // The old district lies in the former city. If the city changes from 6 to 34, only
        // districts with `conditionalValue` 34 are offered, so the old one must not stay as an
        // answer.
        answerSetter('district_id', nothingChosen);
      },
    },
    {
      name: 'district',
      title: Language('search_variable_name_for_district_id'),
      options: districts.filter(({ conditionalValue }) => conditionalValue === city),
      chosen: answer.district_id,
      onChange: ({ value }: SelectOption) => answerSetter('district_id', value),
    },
  ];

  return (
    <View style={styles.fields}>
      {fields.map(({ name, title, options, chosen, onChange }) => (
        <View key={name} style={styles.field}>
          {/* The field says it itself to those who can't see. */}
          <Text aria-hidden style={styles.title}>
            {title}
          </Text>
          <View>
            <RegistrationSelectInput
              testID={`registration_question_select_${name}`}
              title={title}
              placeholder={Language('ui_please_select')}
              options={options}
              selectedOption={options.find(({ value }) => value === chosen)}
              onChange={onChange}
            />
            {isLoading && (
              <View style={styles.veil}>
                <ActivityIndicator size="small" color={Colors.BrandColor} />
              </View>
            )}
          </View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  fields: { gap: VVStyle.responsiveSize(16) },
  field: { gap: VVStyle.responsiveSize(4) },
  title: { ...textStyles.small, color: Colors.VVText2 },
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255,255,255,0.7)',
  },
});
