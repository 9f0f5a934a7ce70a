namespace KestroGames.Varnquist.View.Components;

/// <summary>One line of the narrator: its text, and its recording.</summary>
public sealed class DotVoiceInfo
{
    public string LocaKey { get; set; } = "";

    /// <summary>The folder below the language's.</summary>
    public string BundleName { get; set; } = "";
    public string VariantName { get; set; } = "";

    /// <summary>Of the recording, from 1. For a trap it is the trap's kind.</summary>
    public int Number { get; set; }

    /// <summary>The same from 0, as the player of voices counts.</summary>
    public int Id => Number - 1;

    /// <summary>Of the recording in the player's language.</summary>
    public string Path => VoiceLines.NameOf(VoiceLines.PathOf(BundleName), VariantName, Id);

    public void Play() => new PlayVoiceAction(BundleName, VariantName, index: Id).Execute();
}
