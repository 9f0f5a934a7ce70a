/*
 * Chooses and plays the barkeeper's voice lines. Speak runs once the screen is open and either
 * says a single line or starts TellNews, a routine that plays several one after another by polling
 * the sound player. It relies on voiceLine, the event type and the random IDs that
 * SetBarkeeperInfo has set before, so that what is heard fits what is written.
 */
using static KestroGames.Varnquist.Loca.TavernLocaHelper;

namespace KestroGames.Varnquist.View.Screens;

// Her voice: a greeting, a remark on the beer, or at the first talk during an event all the news.
partial class BarkeeperScreen
{
    const float Check = 0.2f;
    /// <summary>
    /// Ten checks of 0.2 seconds give a voice about two seconds to start.
    /// </summary>
    const int ChecksForStart = 10;

    static BarkeeperVoice lastPlayedSoundVariant;

    /// <summary>She doesn't repeat what she said last.</summary>
    static bool CanPlayVariant(BarkeeperVoice variant)
    {
        if (variant == lastPlayedSoundVariant) return false;
        lastPlayedSoundVariant = variant;
        return true;
    }

    void Speak()
    {
        if (!SoundPlayer.CanPlayVoice(1)) return;
        // The full news comes only at the first talk of a session. The flag is set after this
        // call, in OnAfterOpenedScreen.
        if ((!EventsActive && !canPlayPortalEvent) || OpenBarkeeperCommand.HasBeenExecutedThisSession) SpeakPlainly();
        else Run(TellNews());
    }

    void SpeakPlainly()
    {
        // A line she said last time fails its check and falls through to the greeting.
        if (EventsActive) Greet();
        else if (voiceLine == BarkeeperVoice.Depleted && CanPlayVariant(voiceLine)) Say(BarkeeperBundleDepleted, BarkeeperVariantDepleted);
        else if (voiceLine == BarkeeperVoice.Busy && CanPlayVariant(voiceLine)) SayOnly(BarkeeperVariantBusy);
        else if (voiceLine == BarkeeperVoice.TooHealthy && CanPlayVariant(voiceLine)) SayOnly(BarkeeperVariantTooHealthy);
        else if (Tavern.BeerBought == 0 && CanPlayVariant(voiceLine)) SayOnly(BarkeeperVariantCanBuy);
        else Greet();
    }

    static void Greet() =>
        new PlayGreetingVoiceAction(BarkeeperBundleStandard, "barkeeper") { Day = (11, 17), Evening = (18, 21), Night = (0, 3) }.Execute();

    static void Say(string bundle, string variant, int index = -1) => new PlayVoiceAction(bundle, variant, index: index).Execute();
    static void SayOnly(string variant) => new PlayVoiceAction(BarkeeperBundleStandard, variant, variantCount: 0).Execute();

    IEnumerable<Wait> TellNews()
    {
        int type = (int)specialEventType;
        // The text IDs count from 1 and the voices from 0, so text 2 goes with voice index 1.
        if (type >= FirstGenericEvent) Say(BarkeeperBundleEventGeneric, BarkeeperVariantEventGeneric, randomEventTextID - 1);
        else if (type >= FirstSpecialEvent) Say($"barkeeper/special{GetEventID(type)}", $"barkeeper_text_special{GetEventID(type)}");
        else if (!EventsActive) SpeakPlainly();

        foreach (var wait in UntilStarted()) yield return wait;
        // No voice began in time, so the rest is dropped rather than played without its beginning.
        if (!SoundPlayer.IsVoicePlaying) yield break;
        foreach (var wait in UntilSilent()) yield return wait;

        if (EventsActive)
        {
            // While the character is busy this is her last line; the portal hint is left out, as
            // it is in the written text.
            if (voiceLine == BarkeeperVoice.Busy)
            {
                if (CanPlayVariant(voiceLine)) SayOnly(BarkeeperVariantBusy);
                yield break;
            }
            if (voiceLine == BarkeeperVoice.Depleted) Say(BarkeeperBundleDepleted, BarkeeperVariantDepleted, 0);
            else if (voiceLine == BarkeeperVoice.TooHealthy)
                Say(BarkeeperBundleEventTooHealthy, BarkeeperVariantEventTooHealthy, randomEventTooHealthyID - 1);
            else if (HasBeerLeft) Say(BarkeeperBundleEventCanBuy, BarkeeperVariantEventCanBuy, randomEventCanBuyID - 1);
            // Gives the remark time to begin; otherwise the wait for silence below could end at
            // once and the hint would cut in.
            foreach (var wait in UntilStarted()) yield return wait;
        }
        if (!canPlayPortalEvent || voiceLine == BarkeeperVoice.Busy) yield break;
        foreach (var wait in UntilSilent()) yield return wait;
        Say(BarkeeperBundleDotHint, HasBeerLeft ? BarkeeperDotHint : BarkeeperDotHintDepleted);
    }

    static IEnumerable<Wait> UntilStarted()
    {
        for (int i = 0; i < ChecksForStart && !SoundPlayer.IsVoicePlaying; i++) yield return Wait.Seconds(Check);
    }

    static IEnumerable<Wait> UntilSilent()
    {
        while (SoundPlayer.IsVoicePlaying) yield return Wait.Seconds(Check);
    }

    static void Forget() => lastPlayedSoundVariant = BarkeeperVoice.None;
}
