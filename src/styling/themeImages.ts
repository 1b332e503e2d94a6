import type {ImageSourcePropType} from 'react-native';

/** Backgrounds and decorations of the theme. */
export const Images = {
  logo: require('@/Assets/Images/logo.png'),
  splashlogo: require('@/Assets/Images/splashlogo.png'),
  splashBg: require('@/Assets/Images/splash-bg.png'),
  authHeaderBg: require('@/Assets/Images/header-bg.png'),
  dbHeaderBg: require('@/Assets/Images/DashboardIcon/header.png'),
  dbHeaderBg1: require('@/Assets/Images/DashboardIcon/Header1.png'),
  dbGradientBg: require('@/Assets/Images/db-gradient-bg.png'),
  dbServicesBg: require('@/Assets/Images/discover-services-bg.png'),
  sidebarBg: require('@/Assets/Images/sidebar-bg.png'),
  dbShadow: require('@/Assets/Images/dashboard-screen-shadow.png'),
  modalBg: require('@/Assets/Images/modal-bg.png'),
  profileHeaderBg: require('@/Assets/Images/profile-header-bg.png'),
  commonShadeBg: require('@/Assets/Images/bg-effect.png'),
  quizTimerBanner: require('@/Assets/Images/quiz-timer-banner.png'),
  blueGradientBg: require('@/Assets/Images/blue-gradient-bg.png'),
  trophyWithBg: require('@/Assets/Images/trophy-with-bg.png'),
  cancel: require('@/Assets/Images/CommonIcon/close.png'),
} satisfies Record<string, ImageSourcePropType>;
