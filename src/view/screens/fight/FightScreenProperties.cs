namespace KestroGames.Varnquist.View.Screens;

public sealed class FightScreenProperties : IScreenProperties
{
    public FightOrigin FightOrigin { get; set; }
    public FightType FightType { get; set; }
    public DungeonType DungeonType { get; set; }

    /// <summary>Watched again; it changes nothing.</summary>
    public bool IsReplay { get; set; }

    /// <summary>Of the dungeon or the tournament.</summary>
    public int Level { get; set; }

    public bool IsShadow { get; set; }
}
