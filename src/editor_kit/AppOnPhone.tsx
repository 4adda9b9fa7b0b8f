import type { ReactNode } from 'react';
import './AppOnPhone.css';

/** Makes the `PageStack` of an app as high as the preview's phone, so that only the app's own pages scroll. */
export const AppOnPhone = ({ children }: { children: ReactNode }) => <div className="app-on-phone">{children}</div>;
