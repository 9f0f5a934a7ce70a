namespace KestroGames.Content;

/// <summary>Makes one kind of sound from its parameters. A new sound is one line on a shelf.</summary>
public abstract record Synth
{
    public const int Rate = 44100;

    public virtual Loudness Loudness { get; init; } = Loudness.Plain;

    /// <summary>The volume at which the game always plays it. Samples go beyond 1 by as much.</summary>
    public virtual double PlayedAt { get; init; } = 1;

    /// <summary>Mono samples from -1 to 1, to be mixed with others. The seed comes from the sound's name, so the same name always sounds the same.</summary>
    public abstract float[] Play(Dice dice);

    /// <summary>The same as the game plays it: as loud as its kind is to be.</summary>
    public virtual float[] Perform(Dice dice) => Mastering.Level(Play(dice), Loudness, PlayedAt);
}
