namespace KestroGames.Varnquist.View.Components;

/// <summary>All that differs between the themes and is neither picture nor sound.</summary>
public sealed class DotData
{
    public DotInfo Info { get; set; } = new();
    public DotMonsterMapping MonsterMapping { get; set; } = new();
    public DotVoiceMapping VoiceMapping { get; set; } = new();
    public DotAmbientSoundInfo AmbientMapping { get; set; } = new();

    /// <summary>That of the run's theme; blank until a screen has preloaded it.</summary>
    public static DotData Current => ContentManager.GetContent<DotData>(GetIdentifier(GameModelManager.CurrentGameModel.Dungeons.DungeonType)) ?? Blank;

    static DotData Blank { get; } = new();

    public static ContentIdentifier GetIdentifier(IADungeonType dungeonType)
    {
        string name = "dot_data_" + DotTools.GetName(dungeonType);
        return new(typeof(DotData), "dot/" + name, name);
    }
}
