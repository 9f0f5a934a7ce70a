namespace KestroGames.Varnquist.View.Screens;

public sealed class PvPPrefightScreenProperties : IScreenProperties
{
    public required Player Enemy { get; init; }

    /// <summary>A duel, or luring a hero into the underworld.</summary>
    public FightType FightType { get; init; }

    public FightOrigin FightOrigin { get; init; }
}
