namespace KestroGames.Varnquist.View.Components;

public sealed class ArenaInfoHelper : AInfoHelper
{
    /// <summary>A lead of more honour than this is worth no more.</summary>
    public const int MostHonour = 955;

    public override InfoType Type => InfoType.Arena;

    public override bool SetText(InfoTextSlot slot) => slot is { Tab: 1, Element: 1 } && Fill(slot, MostHonour.ToString(CultureInfo.InvariantCulture));
}
