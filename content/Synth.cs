namespace KestroGames.Content;

/// <summary>Makes one kind of sound from its parameters. A new sound is one line on a shelf.</summary>
public abstract record Synth
{
    public const int Rate = 44100;

    /// <summary>Mono samples from -1 to 1. The seed comes from the sound's name, so the same name always sounds the same.</summary>
    public abstract float[] Play(Dice dice);
}
