/*
 * Picks a greeting by the current hour and plays it through VoiceLines. The constructor fills the
 * variant counts for the current language, and counts and spans can still be set before execution.
 * DoExecute settles on a prefix and its count, from which Play draws a numbered line.
 */
namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Greets the player, mostly as the hour suggests.</summary>
public sealed class PlayGreetingVoiceAction : AUIAction
{
    const float TimelyShare = 0.7f;
    const string GenericPrefix = "generic";

    readonly string bundle, id;

    public PlayGreetingVoiceAction(string bundle, string id = "")
    {
        this.bundle = VoiceLines.PathOf(bundle);
        this.id = id;
        // Without counts every variant number stays 0, and Play then ends at generic01. The lookup
        // takes the bare speaker name, not the path kept in the field.
        if (PlayVoiceAction.VoiceCounts?.GetGreetingCount(VoiceLines.CurrentLanguage, bundle) is not { } counts) return;
        GenericVariants = counts.genericVariants;
        MorningVariants = counts.morningVariants;
        DayVariants = counts.dayVariants;
        EveningVariants = counts.eveningVariants;
        NightVariants = counts.nightVariants;
    }

    public int GenericVariants { get; set; }
    public int MorningVariants { get; set; }
    public int DayVariants { get; set; }
    public int EveningVariants { get; set; }
    public int NightVariants { get; set; }

    /// <summary>Hours, both ends included; the night passes midnight.</summary>
    public (int Start, int End) Morning { get; set; } = (6, 10);
    public (int Start, int End) Day { get; set; } = (11, 16);
    public (int Start, int End) Evening { get; set; } = (18, 21);
    public (int Start, int End) Night { get; set; } = (22, 5);

    protected override void DoExecute()
    {
        if (!VoiceLines.MayPlay(id)) return;
        int hour = KestroDateTime.Now.Hour;
        // A span without variants is passed over. By default hour 17 lies in no span, so it gets
        // the generic greeting.
        var (prefix, count) =
            MorningVariants > 0 && Holds(Morning, hour) ? ("morning", MorningVariants)
            : DayVariants > 0 && Holds(Day, hour) ? ("day", DayVariants)
            : EveningVariants > 0 && Holds(Evening, hour) ? ("evening", EveningVariants)
            : NightVariants > 0 && Holds(Night, hour) ? ("night", NightVariants)
            : (GenericPrefix, GenericVariants);
        if (prefix != GenericPrefix && GenericVariants > 0 && Rand.Shared.Range(0f, 1f) >= TimelyShare)
        {
            prefix = GenericPrefix;
            count = GenericVariants;
        }
        Play(prefix, count);
    }

    void Play(string prefix, int count)
    {
        int index = Rand.Shared.Range(0, Math.Max(1, count));
        string path = VoiceLines.NameOf(bundle, prefix, index);
        // A repeat moves on to the next number and wraps round: of 3 variants, index 2 leads to 0.
        // A lone variant gives way to a random generic line if there are any.
        if (VoiceLines.WasLast(bundle, path, isGreeting: true))
            path = count < 2 && GenericVariants > 0
                ? VoiceLines.NameOf(bundle, GenericPrefix, Rand.Shared.Range(0, GenericVariants))
                : VoiceLines.NameOf(bundle, prefix, (index + 1) % Math.Max(1, count));
        VoiceLines.Play(bundle, path, isGreeting: true);
    }

    /// <summary>
    /// A span that ends before it starts passes midnight: (22, 5) holds 23 and 3, but not 12.
    /// </summary>
    static bool Holds((int Start, int End) span, int hour) =>
        span.End < span.Start ? hour >= span.Start || hour <= span.End : hour >= span.Start && hour <= span.End;
}
