#!/usr/bin/env python3
"""sing.py FILE.wav: a sung phrase as example sound, by formant synthesis. Mono, 44100 Hz, 16 bits, about 10 s."""

import array
import math
import random
import sys
import wave

RATE = 44100

# Frequency and bandwidth of the formants in Hz. The third to fifth lie close together, as in a trained voice.
VOWELS = {
    "a": ((700, 80), (1150, 90), (2600, 110), (2950, 120), (3350, 160)),
    "e": ((430, 60), (1900, 100), (2550, 110), (2950, 120), (3400, 160)),
    "i": ((290, 50), (2150, 100), (2700, 110), (3050, 130), (3450, 170)),
    "o": ((440, 60), (820, 80), (2500, 110), (2850, 120), (3250, 160)),
    "u": ((320, 50), (700, 70), (2400, 110), (2800, 120), (3200, 160)),
}

# Further up the vowels hardly differ.
HIGH_FORMANTS = ((4100, 260), (4900, 400), (6200, 600), (7600, 800))

# Vowel, MIDI note, seconds, loudness. A rest has no vowel.
PHRASE = (
    ("o", 50, 0.75, 0.7), ("a", 57, 0.85, 0.9), ("e", 59, 0.4, 0.8), ("i", 57, 0.4, 0.75), ("a", 62, 2.1, 1.0),
    ("", 0, 0.4, 0), ("u", 60, 0.5, 0.7), ("o", 59, 0.5, 0.8), ("a", 57, 0.55, 0.9), ("e", 54, 0.55, 0.8),
    ("i", 55, 0.5, 0.75), ("a", 50, 2.25, 0.95), ("", 0, 0.15, 0))

GLIDE_SECONDS = 0.05
VIBRATO_HZ, VIBRATO_SEMITONES = 5.6, 0.55


class Resonator:
    def __init__(self):
        self.last = self.before = 0.0

    def tune(self, frequency, bandwidth):
        radius = math.exp(-math.pi * bandwidth / RATE)
        self.b = 2 * radius * math.cos(2 * math.pi * frequency / RATE)
        self.c = -radius * radius
        self.a = 1 - self.b - self.c

    def run(self, sample):
        value = self.a * sample + self.b * self.last + self.c * self.before
        self.before, self.last = self.last, value
        return value


def glottal_flow(phase):
    """Air flow within one period: opens slowly, closes fast."""
    if phase < 0.42:
        return 0.5 - 0.5 * math.cos(math.pi * phase / 0.42)
    if phase < 0.6:
        return math.cos(math.pi / 2 * (phase - 0.42) / 0.18)
    return 0.0


def sing():
    noise = random.Random(1)
    resonators = [Resonator() for _ in range(5)]
    upper_resonators = [Resonator() for _ in HIGH_FORMANTS]
    for resonator, formant in zip(upper_resonators, HIGH_FORMANTS):
        resonator.tune(*formant)
    all_resonators = resonators + upper_resonators
    formants = [list(formant) for formant in VOWELS[PHRASE[0][0]]]
    pitch, loudness, phase, flow_before, drift = PHRASE[0][1] - 1.5, 0.0, 0.0, 0.0, 0.0
    block = 32
    glide = 1 - math.exp(-block / RATE / GLIDE_SECONDS)
    samples = []
    for index, (vowel, note, seconds, strength) in enumerate(PHRASE):
        after_rest = index > 0 and not PHRASE[index - 1][0]
        if vowel and after_rest:
            pitch = note - 1.5
        before_rest = index + 1 < len(PHRASE) and not PHRASE[index + 1][0]
        for start in range(0, int(seconds * RATE), block):
            time = start / RATE
            swell = strength
            if vowel:
                pitch += (note - pitch) * glide
                for formant, goal in zip(formants, VOWELS[vowel]):
                    formant[0] += (goal[0] - formant[0]) * glide
                    formant[1] += (goal[1] - formant[1]) * glide
                if before_rest:
                    swell *= 0.75 + 0.35 * math.sin(math.pi * min(1, time / seconds))
                    swell *= min(1, (seconds - time) / 0.25)
            loudness += (swell - loudness) * glide * 0.9
            # Vibrato begins a little after the note.
            depth = VIBRATO_SEMITONES * min(1, max(0, (time - 0.2) / 0.5))
            vibrato = math.sin(2 * math.pi * VIBRATO_HZ * time)
            drift = 0.98 * drift + 0.006 * noise.uniform(-1, 1)
            step = 440 * 2 ** ((pitch + depth * vibrato + drift - 69) / 12) / RATE
            for resonator, (frequency, bandwidth) in zip(resonators, formants):
                resonator.tune(frequency, bandwidth)
            gain = loudness * (1 + 0.08 * depth * vibrato)
            for _ in range(block):
                phase = (phase + step) % 1
                flow = glottal_flow(phase)
                sample = (flow - flow_before + noise.uniform(-0.0012, 0.0012) * (0.3 + flow)) * gain
                flow_before = flow
                for resonator in all_resonators:
                    sample = resonator.run(sample)
                samples.append(sample)
    return samples


def main():
    if len(sys.argv) != 2:
        sys.exit(__doc__)
    samples = sing()
    scale = 0.7 * 32767 / max(map(abs, samples))
    with wave.open(sys.argv[1], "wb") as file:
        file.setnchannels(1)
        file.setsampwidth(2)
        file.setframerate(RATE)
        file.writeframes(array.array("h", (round(scale * sample) for sample in samples)).tobytes())


if __name__ == "__main__":
    main()
