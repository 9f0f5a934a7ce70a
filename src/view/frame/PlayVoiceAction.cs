namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Lets somebody say one of his numbered lines, or the one line of that name.</summary>
public sealed class PlayVoiceAction : AUIAction
{
    const int CountThem = -1;

    readonly string bundle, variant, id;
    readonly int variantCount;
    int index;

    /// <param name="bundle">The speaker and his mood, such as "barkeeper/depleted".</param>
    /// <param name="id">Lines with the same ID are heard once in five minutes; empty is always heard.</param>
    /// <param name="variantCount">0: the line has no number.</param>
    /// <param name="index">The line, from 0; -1 takes any, but not the same twice.</param>
    public PlayVoiceAction(string bundle, string variant, string id = "", int variantCount = CountThem, int index = -1)
    {
        this.bundle = VoiceLines.PathOf(bundle);
        this.variant = variant;
        this.id = id;
        this.variantCount = variantCount == CountThem ? VoiceCounts?.GetVoiceCount(VoiceLines.CurrentLanguage, bundle) ?? 1 : variantCount;
        this.index = index;
    }

    public static VoiceCounts? VoiceCounts { get; set; }

    protected override void DoExecute()
    {
        if (!VoiceLines.MayPlay(id)) return;
        if (variantCount == 0)
        {
            SoundPlayer.LoadAndPlayVoice($"{bundle}/{variant}", 1);
            return;
        }
        if (index < 0)
        {
            index = Rand.Shared.Range(0, variantCount);
            if (VoiceLines.WasLast(bundle, VoiceLines.NameOf(bundle, variant, index), isGreeting: false)) index = (index + 1) % variantCount;
        }
        VoiceLines.Play(bundle, VoiceLines.NameOf(bundle, variant, index), isGreeting: false);
    }

    static void Forget() => VoiceCounts = null;
}
