/*
 * Holds the countries, cities and districts that members can choose, and measures distances
 * between cities. One table feeds everything: citiesOf and districtsOf list it by country, and
 * byDistrict joins both with the country for lookups by id.
 */
import type {
  CityAnswer,
  CountryAnswer,
  DistrictAnswer,
  LanguageName,
} from '../../../src/api/records';
import { inLanguage, type Text } from '../language';

export const turkey = 792;

const countries: [id: number, name: Text][] = [
  [turkey, ['Türkiye', 'Turkey', 'Türkei']],
  [276, ['Almanya', 'Germany', 'Deutschland']],
  [826, ['Birleşik Krallık', 'United Kingdom', 'Vereinigtes Königreich']],
];

export const countriesIn = (language: LanguageName): CountryAnswer[] =>
  countries.map(([country_id, name]) => ({ country_id, country_text: inLanguage(language, name) }));

/**
 * Cities by country, with their latitude and longitude and their districts; a district's id is its city's id
 * and two more digits.
 */
const places: [
  country: number,
  city: number,
  name: string,
  location: [latitude: number, longitude: number],
  districts: string[],
][] = [
  [turkey, 6, 'Ankara', [39.9, 32.9], ['Çankaya', 'Keçiören', 'Yenimahalle', 'Etimesgut']],
  [turkey, 7, 'Antalya', [36.9, 30.7], ['Muratpaşa', 'Konyaaltı', 'Alanya']],
  [turkey, 16, 'Bursa', [40.2, 29.1], ['Nilüfer', 'Osmangazi', 'Mudanya']],
  [turkey, 26, 'Eskişehir', [39.8, 30.5], ['Odunpazarı', 'Tepebaşı']],
  [turkey, 27, 'Gaziantep', [37.1, 37.4], ['Şahinbey', 'Şehitkamil']],
  [
    turkey,
    34,
    'İstanbul',
    [41.0, 29.0],
    ['Kadıköy', 'Üsküdar', 'Beşiktaş', 'Bakırköy', 'Ataşehir', 'Maltepe'],
  ],
  [turkey, 35, 'İzmir', [38.4, 27.1], ['Karşıyaka', 'Bornova', 'Konak', 'Urla']],
  [turkey, 42, 'Konya', [37.9, 32.5], ['Selçuklu', 'Meram']],
  [turkey, 61, 'Trabzon', [41.0, 39.7], ['Ortahisar', 'Akçaabat']],
  [276, 501, 'Berlin', [52.5, 13.4], ['Kreuzberg', 'Neukölln', 'Mitte']],
  [276, 502, 'Köln', [50.9, 7.0], ['Ehrenfeld', 'Mülheim']],
  [826, 601, 'London', [51.5, -0.1], ['Hackney', 'Islington']],
];

/**
 * A country without cities in the table gives an empty list.
 */
export const citiesOf = (countryId: number): CityAnswer[] =>
  places
    .filter(([country]) => country === countryId)
    .map(([, city_id, city_text]) => ({ city_id, city_text }));

/**
 * Ids are computed from the position: Kadıköy is first in city 34, so 34 * 100 + 0 + 1 = 3401.
 * Inserting a district before others shifts their ids and thereby the meaning of stored answers,
 * so new ones belong at the end. Two digits leave room for 99 in a city.
 */
export const districtsOf = (countryId: number): DistrictAnswer[] =>
  places
    .filter(([country]) => country === countryId)
    .flatMap(([, city_id, , , districts]) =>
      districts.map((district_text, index) => ({
        district_id: city_id * 100 + index + 1,
        district_text,
        city_id,
      })),
    );

/**
 * Built once on loading, which is why it must stand below both tables. It goes by the list of
 * countries, so a city whose country isn't listed there can't be found by district.
 */
const byDistrict = new Map(
  countries.flatMap(([country_id]) => {
    const cities = new Map(citiesOf(country_id).map((city) => [city.city_id, city.city_text]));
    return districtsOf(country_id).map((district) => [
      district.district_id,
      { ...district, country_id, city_text: cities.get(district.city_id) ?? '' },
    ]);
  }),
);

export const findDistrict = (districtId: number) => byDistrict.get(districtId);

/**
 * Wants the exact spelling and takes the first match; an unknown name throws, so a typing mistake
 * shows at once.
 */
export function districtNamed(name: string): number {
  for (const [id, district] of byDistrict) if (district.district_text === name) return id;
  throw new Error(`No district is called ${name}`);
}

/** As the crow flies, near enough for people who look for somebody close by. */
export function kilometresBetween(oneCity: number, otherCity: number): number {
  const [one, other] = [oneCity, otherCity].map(
    (id) => places.find(([, city]) => city === id)?.[3],
  );
  // An unknown city is infinitely far away, so any limit in kilometres leaves it out.
  if (!one || !other) return Number.POSITIVE_INFINITY;
  // A degree of latitude is about 111 km, and one of longitude about 85 km near 40° north. Ankara
  // to İstanbul: 1.1 * 111 = 122 and 3.9 * 85 = 332, together about 353 km.
  return Math.hypot(111 * (one[0] - other[0]), 85 * (one[1] - other[1]));
}
