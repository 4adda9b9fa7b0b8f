import { useRef, useState } from 'react';
import { editorIcon } from '../../../catalogues/icons/editorIcons';
import { Button } from '../../../toolkit/controls/Button';
import { TextField } from '../../../toolkit/controls/TextField';
import { Page } from '../../../toolkit/navigation/Page';
import { textStyle } from '../../../toolkit/theme/textStyle';
import { RecoloredSvgImage } from '../illustrations/RecoloredSvgImage';
import './LoginDemoPage.css';
import { StarBurst } from './StarBurst';

/** A login form that sends nothing. It is built so that browsers don't offer to save the password. */
export function LoginDemoPage() {
  const [email, setEmail] = useState('');
  const [password, setPassword] = useState('');
  const [signInBurst, setSignInBurst] = useState(0);
  const signIn = useRef<HTMLSpanElement>(null);
  return (
    <Page appBar={null} label="Sign In">
      <div className="login-demo">
        <div className="login-form">
          <h1 style={{ ...textStyle('headlineMedium'), fontWeight: 700 }}>Sign In</h1>
          <div className="login-account">
            <span style={textStyle('bodyMedium')}>No account?</span>
            <Button kind="text">Make account</Button>
          </div>
          <TextField
            label="Email"
            hint="Enter your email address"
            icon={editorIcon('mail')}
            inputMode="email"
            autoComplete="off"
            value={email}
            onChange={setEmail}
          />
          <TextField
            label="Password"
            hint="Minimum 8 chars"
            icon={editorIcon('key')}
            isSecret
            value={password}
            onChange={setPassword}
          />
          <Button kind="text">Forgot Password?</Button>
          <Button onPress={() => setSignInBurst(signInBurst + 1)}>
            <span ref={signIn}>Sign In</span>
          </Button>
        </div>
        <div className="login-illustration">
          <RecoloredSvgImage asset="assets/images/verified.svg" color="var(--primary)" />
        </div>
      </div>
      <StarBurst count={signInBurst} from={signIn} />
    </Page>
  );
}
