import { observer } from 'mobx-react-lite';
import { type CSSProperties, useRef, useState } from 'react';
import { usePress, VisuallyHidden } from 'react-aria';
import type { Block } from '../../../model/block';
import { type CarouselSettings, carouselSettings } from '../../../model/carouselSettings';
import { jsonText } from '../../../model/json';
import type { MenuItem } from '../../../model/menuItem';
import { lengthOf } from '../../../toolkit/layouts/sizes';
import { useInView } from '../../../toolkit/layouts/useInView';
import { itemKeys } from '../../../toolkit/lists/itemKeys';
import { isEdited } from '../../../toolkit/navigation/edited';
import { cssColor } from '../../../toolkit/theme/color';
import { useBlockEditor } from '../BlockEditorContext';
import { BlockCard } from '../frame/BlockCard';
import { BlockFrame } from '../frame/BlockFrame';
import { PlainBlock } from '../PlainBlock';
import type { BlockPreviewProps } from '../PreviewFamily';
import { alignmentOf } from './alignmentOf';
import './AnimatedTextBlockView.css';
import { lettersIn } from './lettersIn';
import { styleOfText } from './styleOfText';
import { effectOf, textEffects } from './textEffects';

/** Shows the texts of a block in turn. Each appears with the effect that the owner chose. */
export const AnimatedTextBlockView = observer(function AnimatedTextBlockView({ block }: BlockPreviewProps) {
  const { children, blockPadding, blockSettings } = block;
  if (!children.some(({ description }) => description.trim())) return <PlainBlock block={block} />;
  const edited = children.filter((child) => isEdited(child) && child.description.trim());
  const items = edited.length > 0 ? edited : children;
  return (
    <BlockFrame block={block} headerSides={null} padding={blockPadding}>
      <TextTurns
        // A new key starts the animation again, so that the owner sees a changed setting at once.
        key={[jsonText(carouselSettings.write(blockSettings)), ...itemKeys(items)].join()}
        block={block}
        items={items}
      />
    </BlockFrame>
  );
});

const steps = ['enter', 'stay', 'leave'] as const;
type Step = (typeof steps)[number];

/** Milliseconds that every step takes: browsers don't always tell the end of an animation that takes no time. */
const SHORTEST_STEP = 16;

/** The duration of a step in milliseconds. */
function timeOf(step: Step, { type, speed, autoplayDelay }: CarouselSettings, letterCount: number) {
  const effect = textEffects[effectOf(type)]!;
  if (step === 'stay') return autoplayDelay;
  if (!effect.speed) return step === 'enter' ? 800 : 400;
  if (step === 'leave') return 0;
  return effect.isWhole ? speed : speed * letterCount;
}

const TextTurns = observer(function TextTurns({ block, items }: { block: Block; items: readonly MenuItem[] }) {
  const settings = block.blockSettings;
  const card = useRef<HTMLDivElement>(null);
  const isInView = useInView(card);
  const isLookedAt = useBlockEditor() === undefined;
  const [count, setCount] = useState(0);
  const step = steps[count % steps.length]!;
  const turn = Math.floor(count / steps.length);
  const item = items[turn % items.length]!;
  const letters = lettersIn(item.description);
  const time = Math.max(SHORTEST_STEP, timeOf(step, settings, letters.length));

  const isLast = !settings.repeatForever && turn + 1 >= settings.totalRepeatCount * items.length;
  const goOn = () => {
    if (step !== 'stay' || !isLast) setCount(count + 1);
  };
  const canSkip = { enter: settings.displayFullTextOnTap, stay: settings.stopPauseOnTap, leave: false }[step];
  const { pressProps } = usePress({ isDisabled: !canSkip, onPress: goOn });

  return (
    <BlockCard
      block={block}
      item={item}
      isFramed={false}
      height={block.childHeight}
      style={{ margin: lengthOf(block.crossAxisSpacing) }}
    >
      <div
        // Even a disabled press would swallow a finger's taps right beside it, which open the block's settings.
        {...(isLookedAt && pressProps)}
        ref={card}
        className="animated-text"
        data-effect={effectOf(settings.type)}
        data-step={step}
        data-paused={!isInView || undefined}
        style={
          {
            textAlign: alignmentOf(block),
            '--speed': `${settings.speed}ms`,
            '--time': `${time}ms`,
          } as CSSProperties
        }
      >
        {/* An animation measures the time of each step: unlike a timer, it pauses together with the letters. */}
        <span key={`${turn} ${step}`} className="animated-text-clock" onAnimationEnd={goOn} />
        <AnimatedLetters key={turn} block={block} item={item} letters={letters} />
      </div>
    </BlockCard>
  );
});

/** Emoji keep their own colours when a text is coloured. */
const picture = /\p{Emoji_Presentation}/u;

interface AnimatedLettersProps {
  block: Block;
  item: MenuItem;
  letters: string[];
}

const AnimatedLetters = observer(function AnimatedLetters({ block, item, letters }: AnimatedLettersProps) {
  const { type, colorizeColors } = block.blockSettings;
  const isColorized = type === 'ColorizeAnimatedText';
  const colors = colorizeColors.length > 0 ? colorizeColors : carouselSettings.make().colorizeColors;
  const style = {
    // The colour effect needs large letters. At this size, the block has room for three lines.
    fontSize: isColorized && !item.textStyle ? Math.min(50, block.childHeight / 3.75) : undefined,
    ...styleOfText(item.textStyle),
    '--colors': [...colors, colors[0]!].map(cssColor).join(),
  } as CSSProperties;
  return (
    <p dir="auto" style={style}>
      <VisuallyHidden elementType="span">{item.description}</VisuallyHidden>
      <span aria-hidden="true" className="animated-text-letters">
        {letters.map((letter, place) => (
          <span
            key={place}
            data-picture={picture.test(letter) || undefined}
            style={{ '--place': place } as CSSProperties}
          >
            {letter}
          </span>
        ))}
      </span>
    </p>
  );
});
