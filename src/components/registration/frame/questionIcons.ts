/*
 * Maps the field name of a registration question to the icon that stands for it. Questions on the
 * same subject share one icon, some through the constants below and others by naming the same
 * component twice. Because the result is a Map and not a plain object, a field name such as
 * "constructor" finds nothing instead of an inherited member. A name that isn't listed gives
 * undefined, so whoever looks one up has to cope with having no icon.
 */
import type { ComponentType } from 'react';
import { IconInstagram } from '@/components/icons/Icons';
import * as icons from '@/components/icons/RegisterIcons';

/**
 * The size is optional, so an icon has to be able to render without being given one.
 */
type Icon = ComponentType<{ size?: number }>;

/**
 * Five questions about existing children use this one; wantchildren has an icon of its own.
 */
const family: Icon = icons.RegisterIconChildFace;
/**
 * Shared by the description and importance of weight and by the importance of appearance, whereas
 * weight itself shows the scale.
 */
const looks: Icon = icons.RegisterIconLiftWeight;
/**
 * Covers the level, its importance and the minimum requirement; the questions about the school and
 * current studies have other icons.
 */
const education: Icon = icons.RegisterIconGraduationHat;

/** What each question is about, by its field name. */
export const questionIcons = new Map<string, Icon>(
  Object.entries({
    name: icons.RegisterIconAvatar,
    gender: icons.RegisterIconBody,
    email_or_phone_number: icons.RegisterIconPhone,
    password: icons.RegisterIconLock,
    birthday_day: icons.RegisterIconCake,
    district_id: icons.RegisterIconLocationPin,
    proximitychoice: icons.RegisterIconGlobeAndMagnifier,
    income: icons.RegisterIconMoney,
    incomeimportance: icons.RegisterIconMoney,
    maritalstatus: icons.RegisterIconHeartLock,
    occupation_id: icons.RegisterIconBriefCase,
    havechildren: family,
    livewithchildren: family,
    numberofchildren: family,
    accepthavechildren: family,
    acceptlivewithchildren: family,
    wantchildren: icons.RegisterIconBabyCloth,
    profile_privacy: icons.RegisterIconEyeClosed,
    height: icons.RegisterIconRuler,
    heightimportance: icons.RegisterIconRuler,
    weight: icons.RegisterIconScale,
    eyecolor: icons.RegisterIconEyeOpened,
    haircolor: icons.RegisterIconMagicWand,
    weightdescription: looks,
    weightimportance: looks,
    appearanceimportance: looks,
    style: icons.RegisterIconJacket,
    styleimportance: icons.RegisterIconJacket,
    educationlevel: education,
    educationimportance: education,
    minimum_education_requirement: education,
    last_school_name: icons.RegisterIconBuildings,
    current_education_state: icons.RegisterIconBuildings,
    currently_studying: icons.RegisterIconBook,
    smoker: icons.RegisterIconCigarette,
    smokerimportance: icons.RegisterIconCigarette,
    alcohol: icons.RegisterIconWine,
    alcoholimportance: icons.RegisterIconWine,
    liveswith: icons.RegisterIconSofa,
    own_house: icons.RegisterIconHome,
    work_status: icons.RegisterIconWristWatch,
    work_position: icons.RegisterIconIDCard,
    languages: icons.RegisterIconLanguageSign,
    character_general: icons.RegisterIconTaskList,
    life_types: icons.RegisterIconFaceAndSpark,
    hobbies: icons.RegisterIconPopcorn,
    lookingfor: icons.RegisterIconHeartAndPencil,
    aboutyourself: icons.RegisterIconQuote,
    photoupload: icons.RegisterIconCamera,
    instagram: IconInstagram,
  }),
);
