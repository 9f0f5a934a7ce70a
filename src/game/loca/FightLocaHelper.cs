/*
 * Maps a fight's type to the text ID of its name in fight lists, reusing dungeon and event titles
 * where the list has no text of its own.
 */
namespace KestroGames.Varnquist.Loca;

/// <summary>
/// Both ranges compare numeric enum values and include their ends, so renumbering FightType changes
/// the keys. Unlisted types give an empty ID.
/// </summary>
public static class FightLocaHelper
{
    /// <summary>What a list of fights calls a fight.</summary>
    public static string GetFightTypeTextID(FightType type) => type switch
    {
        (>= FightType.PVP and <= FightType.DungeonOfTerror) or (>= FightType.Shadow and <= FightType.Underworld) => "lists_fight_type_" + (int)type,
        FightType.TrainingCampDungeon => "lists_fight_type_4",
        FightType.FortDefendNoRevenge => "lists_fight_type_9",
        FightType.GuildTournament => "event_name_gt",
        FightType.Twister => DungeonLocaHelper.BuildTitleLocalizationId(DungeonType.Twister),
        FightType.Sandstorm => DungeonLocaHelper.BuildTitleLocalizationId(DungeonType.Sandstorm),
        FightType.Idol => DungeonLocaHelper.BuildTitleLocalizationId(DungeonType.YTDungeon),
        _ => "",
    };
}
