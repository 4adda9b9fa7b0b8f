interface TextEffect {
  label: string;
  /** The duration in milliseconds that suits one letter. Effects without it have a fixed duration. */
  speed?: number;
  /** Whether `speed` is the duration of the whole text, not of one letter. */
  isWhole?: boolean;
}

/** The effects with which a text can appear, by their stored names. */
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
