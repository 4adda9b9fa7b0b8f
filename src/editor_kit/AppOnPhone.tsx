import type { ReactNode } from 'react';
import './AppOnPhone.css';

/** Around the `PageStack` of an app in a preview: as high as the phone, whose own scrolling it doesn't need. */
export const AppOnPhone = ({ children }: { children: ReactNode }) => <div className="app-on-phone">{children}</div>;
