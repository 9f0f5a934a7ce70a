namespace KestroGames.Varnquist.View.Screens;

public sealed class FightScreenProperties : IScreenProperties
{
    /// <summary>None if the answer lacked it. Any later answer may bring another, which is not what is being watched.</summary>
    public Battle? Battle { get; set; }

    public FightOrigin FightOrigin { get; set; }
    public FightType FightType { get; set; }
    public DungeonType DungeonType { get; set; }

    /// <summary>Watched again; it changes nothing.</summary>
    public bool IsReplay { get; set; }

    /// <summary>Of the dungeon or the tournament.</summary>
    public int Level { get; set; }

    public bool IsShadow { get; set; }
}
