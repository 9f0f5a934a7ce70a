namespace KestroGames.Varnquist.View.Components;

/// <summary>Backgrounds for the medal holders of the guild tournament.</summary>
public sealed class PortraitBgSprites
{
    public Sprite? GtGold { get; set; }
    public Sprite? GtSilver { get; set; }
    public Sprite? GtBronze { get; set; }

    /// <summary>Worth asking for the pictures; other flags of that height still have none.</summary>
    public static bool HasSpecial(PlayerSpecialFlags flags) => flags >= PlayerSpecialFlags.GuildTournamentGold;

    public Sprite? GetFromFlags(PlayerSpecialFlags flags) =>
        flags.HasFlag(PlayerSpecialFlags.GuildTournamentGold) ? GtGold
        : flags.HasFlag(PlayerSpecialFlags.GuildTournamentSilver) ? GtSilver
        : flags.HasFlag(PlayerSpecialFlags.GuildTournamentBronze) ? GtBronze
        : null;
}
