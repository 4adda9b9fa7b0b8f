interface TextEffect {
  label: string;
  /** The milliseconds that suit each letter. Without it the effect has its own time. */
  speed?: number;
  /** The speed is that of the whole text. */
  isWhole?: boolean;
}

/** The ways in which a text can appear, by their stored names. */
export const textEffects: Record<string, TextEffect> = {
  TypewriterAnimatedText: { label: 'Typewriter Animated Text', speed: 100 },
  FadeAnimatedText: { label: 'Fade Animated Text' },
  ScaleAnimatedText: { label: 'Scale Animated Text' },
  ColorizeAnimatedText: { label: 'Colorize Animated Text', speed: 200 },
  TyperAnimatedText: { label: 'Typer Animated Text', speed: 100 },
  FlickerAnimatedText: { label: 'Flicker Animated Text', speed: 1600, isWhole: true },
  WavyAnimatedText: { label: 'Wavy Animated Text', speed: 100 },
  RotateAnimatedText: { label: 'Rotate Animated Text' },
};

export const effectOf = (type: string) => (Object.hasOwn(textEffects, type) ? type : 'FadeAnimatedText');
