import { sharedColors } from './sharedColors';

/** Colours that don't depend on the theme. For those that do, use `theme` from `useAppContext`. */
export const appColors = {
  ...sharedColors,

  // White, black and transparent
  black5: '#0000000D',
  Black3: 'rgba(0, 0, 0, 0.3)',
  WHITE5: '#FFFFFF0D',
  WHITE10: '#FFFFFF1A',
  white8: '#FFFFFF14',
  white20: '#FFFFFF33',
  white40: '#FFFFFF66',

  // Primary (the near-black brand colour and its opacity steps)
  ImagePreviewModalRightGradient: '#111113',
  BrandLightest: '#1111130d',
  BlueLightBorder: '#1111131a',
  BlueLight400: '#11111380',
  UtilityBlueLight500: '#111113cc',
  EveningGradientRight: '#111113f2',

  // Greys and text colours
  UtilityGray50: '#F8FAFC',
  LIGHT_GREY: '#F3F3F8',
  SELECTED_BG: '#F3F3F8',
  DESERT_GRAY: '#F8F8F8',
  SlateGray: '#6E7A8A',
  TextPrimary900: '#121926',
  CHARCOAL: '#33313C',
  INACTIVE_TAB: '#6B6B75',
  TERTIARY: '#6B6B75',
  CARD_BORDER: '#9595A2',

  // Backgrounds and borders
  BackgroundV2: '#FAFAFA',
  INFO_BG_COLOR: '#F9F9FC',
  SYS_PAGE_BG: '#FDFDFBA3',
  AnnouncementModalBackground: '#EFEFEF',
  GRAY_BORDER: '#E8E8F0',
  TERTIARY_BORDER: '#E8E8F0',
  BYPASS_BORDER_COLOR: '#E3E8EF',
  borderLightest: '#E3E8EF',

  // Success and green
  LightGreen: '#D1FADF',
  FILL_GREEN: '#6BE9A6',
  GreenLight50: '#F5FBEE',
  GreenLight700: '#3F611A',

  // Warning, yellow and orange
  ORANGE_WARNING: '#FCB222',
  YELLOW_WARNING: '#FDD890',
  WarningLightest: '#FFF7E9',
  WarningYellowLight: '#FEE8BD',
  YellowWarning: '#65470D',
  DarkYellow: '#D7991F',
  Yellow25: '#FEFDF0',
  Yellow50: '#FEFBE8',
  Yellow500: '#EAAA08',
  Yellow800: '#854A0E',
  OrangeBold: '#DF4F16',
  OrangeRed25: '#FFF9F5',
  OrangeDark600: '#E62E05',
  OrangeDark800: '#97180C',
  UtilityOrange50: '#FEF6EE',

  // Error and red
  RedBold: '#D92C20',
  RED_DEFAULT: '#F04437',
  Error900: '#7A2619',
  UtilityError200: '#FECDCA',

  // Other hues
  Teal25: '#F6FEFC',
  Teal50: '#F0FDF9',
  Teal600: '#0E9384',
  Teal700: '#107569',
  Cyan50: '#ECFDFF',
  Cyan600: '#088AB2',
  DarkCyan: '#078AB2',
  Fuchsia50: '#FDF4FF',
  Violet25: '#FBFAFF',
  Violet800: '#6927DA',
  PinkLight: '#FDF2FA',
  PinkDark: '#DC2590',
  LIGHT_BLUE_FILL: '#D1E0FF',
  FILL_BLUE: '#2970FF',
  FILL_BLUE_LIGHT: '#84ADFF',

  // Time-of-day gradients and image preview
  MorningGradientLeft: '#A8EAFF',
  MorningGradientRight: '#E4F9FF',
  AfternoonGradientLeft: '#FFDFA1',
  AfternoonGradientRight: '#FFFAEF',
  EveningGradientLeft: '#190F3E',
  ImagePreviewModalLeftGradient: '#060E2880',
};
