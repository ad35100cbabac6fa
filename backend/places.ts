import type { CityAnswer, CountryAnswer, DistrictAnswer } from '../src/api/records';

export const turkey = 792;

export const countries: CountryAnswer[] = [
  { country_id: turkey, country_text: 'Türkiye' },
  { country_id: 276, country_text: 'Almanya' },
  { country_id: 826, country_text: 'Birleşik Krallık' },
];

/** Cities by country, with their districts; a district's id is its city's id and two more digits. */
const places: [country: number, city: number, name: string, districts: string[]][] = [
  [turkey, 6, 'Ankara', ['Çankaya', 'Keçiören', 'Yenimahalle', 'Etimesgut']],
  [turkey, 7, 'Antalya', ['Muratpaşa', 'Konyaaltı', 'Alanya']],
  [turkey, 16, 'Bursa', ['Nilüfer', 'Osmangazi', 'Mudanya']],
  [turkey, 26, 'Eskişehir', ['Odunpazarı', 'Tepebaşı']],
  [turkey, 27, 'Gaziantep', ['Şahinbey', 'Şehitkamil']],
  [turkey, 34, 'İstanbul', ['Kadıköy', 'Üsküdar', 'Beşiktaş', 'Bakırköy', 'Ataşehir', 'Maltepe']],
  [turkey, 35, 'İzmir', ['Karşıyaka', 'Bornova', 'Konak', 'Urla']],
  [turkey, 42, 'Konya', ['Selçuklu', 'Meram']],
  [turkey, 61, 'Trabzon', ['Ortahisar', 'Akçaabat']],
  [276, 501, 'Berlin', ['Kreuzberg', 'Neukölln', 'Mitte']],
  [276, 502, 'Köln', ['Ehrenfeld', 'Mülheim']],
  [826, 601, 'London', ['Hackney', 'Islington']],
];

export const citiesOf = (countryId: number): CityAnswer[] =>
  places
    .filter(([country]) => country === countryId)
    .map(([, city_id, city_text]) => ({ city_id, city_text }));

export const districtsOf = (countryId: number): DistrictAnswer[] =>
  places
    .filter(([country]) => country === countryId)
    .flatMap(([, city_id, , districts]) =>
      districts.map((district_text, index) => ({
        district_id: city_id * 100 + index + 1,
        district_text,
        city_id,
      })),
    );

const byDistrict = new Map(
  countries.flatMap(({ country_id }) => {
    const cities = new Map(citiesOf(country_id).map((city) => [city.city_id, city.city_text]));
    return districtsOf(country_id).map((district) => [
      district.district_id,
      { ...district, country_id, city_text: cities.get(district.city_id) ?? '' },
    ]);
  }),
);

export const findDistrict = (districtId: number) => byDistrict.get(districtId);

export function districtNamed(name: string): number {
  for (const [id, district] of byDistrict) if (district.district_text === name) return id;
  throw new Error(`No district is called ${name}`);
}
