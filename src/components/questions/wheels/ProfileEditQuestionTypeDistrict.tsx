/*
 * Lets a member choose a country, a city and a district in three fields that depend on each other.
 * The first lists come with the question; another country loads new ones from the server, while
 * another city only filters the districts already here. All three choices live in one state, which
 * the frame's button hands back. While a country loads, the frame is told to wait and gives no
 * answer.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { api } from '@/api/api';
import { QuillhavenError } from '@/api/errors';
import type { CityAnswer, DistrictAnswer } from '@/api/records';
import { heldAnswer } from '@/components/registration/questions/RegistrationQuestion';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import type { QuestionEditorProps } from '../frame/QuestionEditorProps';
import { QuestionFrame } from '../frame/QuestionFrame';
import { VVWheelPicker } from './VVWheelPicker';
import type { WheelPickerOption } from './WheelSheet';
import { nothingChosen } from './wheelRow';

/**
 * Brings both lists into the form of the wheel; a list that is null or missing becomes empty. Each
 * district carries its city in extra, for the filter below.
 */
const placesOf = (
  cities: CityAnswer[] | null | undefined,
  districts: DistrictAnswer[] | null | undefined,
) => ({
  cities: (cities ?? []).map(
    ({ city_id, city_text }): WheelPickerOption => ({ value: city_id, text: city_text }),
  ),
  districts: (districts ?? []).map(
    ({ district_id, district_text, city_id }): WheelPickerOption => ({
      value: district_id,
      text: district_text,
      extra: city_id,
    }),
  ),
});

/** Where the member lives: the country brings the cities, the city its districts. */
export function ProfileEditQuestionTypeDistrict(editor: QuestionEditorProps) {
  const { answers_country, answers_city, answers_district, sub_question } = editor.question;
  // The order counts: the city is the first sub-question, the country the second.
  const [city, country] = sub_question ?? [];
  const [places, setPlaces] = useState(() => placesOf(answers_city, answers_district));
  const [chosen, setChosen] = useState({
    country_id: heldAnswer(country),
    city_id: heldAnswer(city),
    district_id: heldAnswer(editor.question),
  });
  const [isLoading, setIsLoading] = useState(false);
  // The number of the latest request. Choose one country (1) and then another (2): the reply to 1
  // finds 2 here and is dropped, whichever arrives first.
  const lastRequest = useRef(0);
  // This has to stay below the hooks, which React needs in the same order at each render.
  if (!city || !country) return null;

  async function changeCountry({ value }: WheelPickerOption) {
    lastRequest.current += 1;
    const request = lastRequest.current;
    setIsLoading(true);
    try {
      const { full_city_list, full_district_list } =
        await api.location.get.CountriesCountryIdDistrictCity(Number(value));
      // Another country was chosen meanwhile.
      if (request !== lastRequest.current) return;
      setPlaces(placesOf(full_city_list, full_district_list));
      // Set only once the new lists are here, so a failed request leaves the former choice
      // standing. City and district go back to nothing because they belonged to the former lists.
      setChosen({ country_id: value, city_id: nothingChosen, district_id: nothingChosen });
    } catch (failure) {
      // A QuillhavenError ends here and the old places stay; anything else is thrown on.
      if (!(failure instanceof QuillhavenError)) throw failure;
    } finally {
      // An outdated request must not end the waiting for the newer one.
      if (request === lastRequest.current) setIsLoading(false);
    }
  }

  // The field's text is looked up in known, which may be wider than the options on the wheel. The
  // district uses this: its text is found among all loaded districts, also if the filter leaves it
  // out.
  const picker = (
    name: keyof typeof chosen,
    options: WheelPickerOption[],
    newSelection: (option: WheelPickerOption) => void,
    known = options,
  ) => (
    <VVWheelPicker
      testID={`profile_edit_place_${name}`}
      title={Language(`search_variable_name_for_${name}`)}
      options={options}
      defaultOption={
        known.find(({ value }) => value === chosen[name]) ?? {
          text: Language('ui_select'),
          value: nothingChosen,
        }
      }
      newSelection={newSelection}
    />
  );
  const countries = (answers_country ?? []).map(({ country_id, country_text }) => ({
    value: country_id,
    text: country_text,
  }));
  // Compared strictly, so a city 7 doesn't find districts that carry "7".
  const districts = places.districts.filter(({ extra }) => extra === chosen.city_id);
  return (
    <QuestionFrame
      {...editor}
      isWaiting={isLoading}
      answer={() => Object.entries(chosen).map(([key, value]) => ({ key, value }))}
    >
      <View style={styles.row}>
        <View style={styles.country}>
          {picker('country_id', countries, (option) => void changeCountry(option))}
        </View>
        <View style={styles.city}>
          {picker('city_id', places.cities, ({ value }) =>
            setChosen({
              ...chosen,
              city_id: value,
              district_id: value === chosen.city_id ? chosen.district_id : nothingChosen,
            }),
          )}
        </View>
      </View>
      {picker(
        'district_id',
        districts,
        ({ value }) => setChosen({ ...chosen, district_id: value }),
        places.districts,
      )}
    </QuestionFrame>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: VVStyle.responsiveSize(12) },
  country: { flex: 3 },
  city: { flex: 4 },
});
