import { useAppModel } from '../../app_context/useApp';
import { useLook } from '../../toolkit/theme/useLook';

/** For observers: the address of the shop's logo that suits the light or dark theme around it. */
export function useShopLogo() {
  const { logo, darkLogo } = useAppModel().design.appSettings.content;
  return (useLook().brightness === 'dark' && darkLogo) || logo;
}
