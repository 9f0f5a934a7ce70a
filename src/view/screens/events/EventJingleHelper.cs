/*
 * Picks a jingle for the running special event and plays it as a sound effect. The last path is
 * kept in a static field, so callers share one memory of what has already sounded.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The tune with which the tavern greets during a special event.</summary>
public static class EventJingleHelper
{
    const float JingleVolume = 0.2f;

    static string lastJinglePlayed = "";

    public static void PlayJingle(GameModel model)
    {
        if (!SoundPlayer.CanPlaySoundGroup(SoundType.Effect) || model.Tavern.Special == 0) return;
        // The switch binds tighter than the plus, so it yields the ending of the path: Halloween
        // gives jingle_halloween.
        PlayJingle("sounds/jingles/jingle_" + model.Tavern.SpecialEvent switch
        {
            SpecialEvent.AnniversaryLDStart => "birthday",
            SpecialEvent.XmasLDStart or SpecialEvent.XmasLDEnd => "xmas",
            SpecialEvent.EasterLDStart => "easter",
            SpecialEvent.Halloween => "halloween",
            SpecialEvent.Oktoberfest => "oktoberfest",
            _ => "event",
        });
    }

    /// <summary>Each sounds once, until another one has.</summary>
    public static void PlayJingle(string path)
    {
        if (path == lastJinglePlayed) return;
        lastJinglePlayed = path;
        SoundPlayer.LoadAndPlay(path, SoundType.Effect, JingleVolume, restartExisting: true);
    }

    static void Forget() => lastJinglePlayed = "";
}
