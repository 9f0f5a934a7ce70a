/*
 * Mixes named layers of background sound into one tape. Each call of Add puts one layer on top of
 * what is there, either as filtered noise from Waves, as random events from Scatter, or by a
 * method with a rhythm of its own. The tape must have its full length beforehand, since all of
 * them measure against it. They also share the dice, so the order of the calls can change how
 * later layers come out. Every volume is multiplied by share.
 */
namespace KestroGames.Content;

/// <summary>The layers of a loop. Beds go on throughout; events are scattered over it.</summary>
sealed class Ambience(Tape tape, Dice dice, double share)
{
    double Length => tape.Samples.Length / (double)Synth.Rate;

    public void Add(string layer)
    {
        // An unknown name throws, so a misspelt layer is noticed at once.
        switch (layer)
        {
            case "wind": Waves(220, 640, 0.35, 0.9, 5); break;
            case "surf": Waves(180, 900, 0.7, 1.2, 7); break;
            case "river": Waves(700, 1300, 0.5, 0.5, 1.5); break;
            case "rain": Waves(2600, 3400, 0.9, 0.4, 4); break;
            case "hum": Hum(); break;
            case "fire":
                Waves(120, 260, 0.7, 0.5, 2);
                Scatter(9, 0.5, () => new Tick(900, 3, 0.05));
                break;
            // The dice in such a function are thrown once for each kind that Scatter makes, not
            // for each event, so a loop has at most twelve voices.
            case "crowd": Scatter(3.2, 0.35, () => new Murmur(dice.Between(90, 230), 2 + dice.Below(5), dice.Between(0.9, 1.15))); break;
            case "mugs":
                Scatter(0.5, 0.35, () => new Clang(dice.Between(900, 1700), 0.3, 0.2));
                Scatter(0.4, 0.3, () => new Thud(0.6));
                break;
            case "birds": Birds(); break;
            case "crickets": Crickets(); break;
            case "drips": Scatter(0.8, 0.8, () => new Gulp(1, 0.3, 0, dice.Between(500, 900))); break;
            case "frogs": Scatter(0.9, 0.4, () => new Creak(dice.Between(55, 95), 0.28, dice.Between(300, 520))); break;
            case "anvil": Anvil(); break;
            case "ticks":
                // A tape whose length is a multiple of half a second keeps the pace when it starts
                // again.
                for (double at = 0; at < Length; at += 0.5) tape.Add(new Tick(1300).Play(dice), at, 0.4 * share);
                break;
            case "snoring": Snoring(); break;
            case "bells": Scatter(0.25, 0.4, () => new Clang(dice.Pick(523.0, 659, 784, 1047), 2.2, 0.1)); break;
            case "bubbles": Scatter(3, 0.4, () => new Gulp(1, 0.25, 0, dice.Between(140, 420))); break;
            case "chains": Scatter(0.4, 0.35, () => new Coins(4, 1400, 0.05)); break;
            case "hooves": Scatter(0.5, 0.4, () => new Thud(0.7, 0.7)); break;
            case "heart": Heart(); break;
            case "band": Band(); break;
            default: throw new ArgumentException($"no layer \"{layer}\"");
        }
    }

    /// <summary>Noise whose strength and colour come and go; the waves return to where they began.</summary>
    void Waves(double low, double high, double width, double volume, double period)
    {
        int seed = dice.Below(1 << 20);
        var hiss = new Hiss(dice);
        float below = 0, band = 0, damping = (float)(width * 1.6);
        float tune = 0, loud = 0;
        for (int i = 0; i < tape.Samples.Length; i++)
        {
            // Strength and colour are worked out once in 64 samples, which saves sines and noise.
            // Sample 0 is among them, so tune and loud are set before their first use.
            if ((i & 63) == 0)
            {
                double t = i / (double)Synth.Rate / period;
                // A noise of -1 gives 0, the low pitch at 0.35 of the volume; a noise of 1 gives
                // 1, the high pitch at full volume.
                double swell = 0.5 + 0.5 * Dice.Noise(seed, t);
                tune = (float)(2 * Math.Sin(Math.PI * (low + (high - low) * swell) / Synth.Rate));
                loud = (float)(volume * share * (0.35 + 0.65 * swell));
            }
            // A state variable filter: below keeps the low part, band what lies around the tuned
            // pitch. The order matters, as band has to use the new value of below for the filter
            // to stay stable.
            below += tune * band;
            band += tune * (hiss.Next() - below - damping * band);
            // A narrow band rings louder by one over the damping, so multiplying by it evens out
            // the widths.
            tape.Samples[i] += band * damping * loud;
        }
    }

    /// <param name="rate">Events a second.</param>
    void Scatter(double rate, double volume, Func<Synth> make)
    {
        // A dozen different ones are enough, and quick to make.
        float[][] kinds = Enumerable.Range(0, Math.Min(12, Math.Max(1, (int)(rate * Length)))).Select(_ => make().Play(dice)).ToArray();
        // At 0.25 events a second, a tape of 20 seconds gets five. The last 0.4 seconds are left
        // free of new ones.
        for (int left = (int)(rate * Length); left > 0; left--)
            tape.Add(dice.Pick<float[]>(kinds), dice.Next() * (Length - 0.4), volume * share * dice.Between(0.25, 1));
    }

    /// <summary>A low chord with overtones that beat slowly against each other, and a draught. Small speakers play only these.</summary>
    void Hum()
    {
        // 330 against 330.5 beats once in two seconds, 440 against 440.25 once in four.
        ReadOnlySpan<(double Hertz, double Volume)> chord =
        [
            (55, 0.05), (110.5, 0.04), (330, 0.05), (330.5, 0.03), (440, 0.04), (440.25, 0.03), (523.25, 0.025), (660, 0.015)
        ];
        foreach (var (hertz, volume) in chord) tape.Tone(0, Length, hertz, hertz, volume * share, 0, 0.5);
        Waves(380, 560, 0.12, 1.2, 4);
    }

    void Birds()
    {
        // Six notes take 0.52 seconds, so a song fits into the second kept free at the end, and is
        // over before the next begins.
        for (double at = dice.Next(); at < Length - 1; at += dice.Between(0.7, 2.6))
        {
            double hertz = dice.Between(2200, 4200);
            double volume = share * dice.Between(0.05, 0.22);
            int notes = 2 + dice.Below(5);
            for (int i = 0; i < notes; i++) tape.Tone(at + i * 0.09, 0.07, hertz * dice.Between(0.9, 1.1), hertz * dice.Between(0.8, 1.3), volume, 0, 0.015);
        }
    }

    void Crickets()
    {
        // Two crickets with starts and pauses of their own, so they drift against each other. A
        // chirp is four pulses within about a tenth of a second.
        foreach (double hertz in (ReadOnlySpan<double>)[3900, 4350])
            for (double at = dice.Next() * 0.3; at < Length - 0.2; at += dice.Between(0.32, 0.5))
                for (int i = 0; i < 4; i++) tape.Tone(at + i * 0.028, 0.02, hertz, hertz, 0.05 * share, 0, 0.005);
    }

    void Anvil()
    {
        // Two lighter strokes and a full one. The last falls 0.9 seconds after the first, which
        // leaves it over two seconds to ring out.
        for (double at = 0.4; at < Length - 3; at += dice.Between(3, 5.5))
            for (int i = 0; i < 3; i++) tape.Add(new Clang(760, 0.8, 0.7).Play(dice), at + i * 0.45, 0.4 * share * (i == 2 ? 1 : 0.6));
    }

    void Heart()
    {
        // Both thuds are made once and used again, so all beats are alike: one a second, with the
        // second thud 0.26 behind.
        float[] first = new Thud(1.8, 0.05).Play(dice);
        float[] second = new Thud(1.3, 0.05).Play(dice);
        for (double at = 0; at < Length; at++) tape.Add(first, at, share).Add(second, at + 0.26, 0.7 * share);
    }

    /// <summary>Guitars that know one tune, of four seconds.</summary>
    void Band()
    {
        // Sixteen steps of 0.25 seconds make the four that the loop below advances by; change one
        // and the other must follow.
        float[] tune = new Jingle("1 35 35 1 35 8 7 6 2 57 57 5 4 3 2 135", 0.25, 294, Bell: false).Play(dice);
        for (double at = 0; at < Length; at += 4) tape.Add(tune, at, share);
    }

    void Snoring()
    {
        // In for 1.5 seconds, a pause of 0.4, then out for 1.3 at a quarter of the strength, which
        // leaves 0.8 of silence before the next breath.
        for (double at = 0; at < Length - 3; at += 4)
            tape.Noise(dice, at, 1.5, 190, 300, 0.3, 1.4 * share, 0, 0.7).Noise(dice, at + 1.9, 1.3, 700, 420, 0.4, 0.35 * share, 0, 0.5);
    }
}
