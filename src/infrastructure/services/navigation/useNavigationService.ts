import { navigationService } from './NavigationService'

const { navigate, goBack, reset, getCurrentRouteName, getAvailableRoutes, routeExists, isNavigationReady } =
  navigationService

const operations = {
  navigate,
  goBack,
  reset,
  getCurrentRouteName,
  getAvailableRoutes,
  routeExists,
  isReady: isNavigationReady,
}

export const useNavigationService = () => operations
