import { useAppModel } from '../../app_context/useApp';
import { useLook } from '../../toolkit/theme/useLook';

/** For observers: the address of the shop's own logo by day or by night, where it has one. */
export function useShopLogo() {
  const { logo, darkLogo } = useAppModel().design.appSettings.content;
  return (useLook().brightness === 'dark' && darkLogo) || logo;
}
