/*
 * Chooses voice lines for the wheel: a greeting, or the limit line once the turns are used up, and
 * a reaction to the given mood.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>What the keeper of the wheel says.</summary>
public static class WheelAudioHelper
{
    public static void PlayGreetingAudio(bool reachedMaxTurns)
    {
        if (reachedMaxTurns) new PlayVoiceAction("wheel/limit", "limit", "wheelLimit").Execute();
        else new PlayGreetingVoiceAction("wheel/greeting", "wheelguy").Execute();
    }

    public static void PlayReactionAudio(FortuneGuyMood mood)
    {
        // Moods other than Happy and SuperAngry share the angry line.
        string line = mood switch { FortuneGuyMood.Happy => "mood_happy", FortuneGuyMood.SuperAngry => "mood_superangry", _ => "mood_angry" };
        new PlayVoiceAction($"wheel/{line}", line).Execute();
    }
}
