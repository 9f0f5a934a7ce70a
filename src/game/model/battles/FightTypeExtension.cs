/*
 * Groups fight types by fixed lists, so a new type belongs to no group until it is added. The
 * lists differ on purpose of use: Twister has a dungeon type but is no dungeon fight here, while
 * ClassicDungeon is one and converts to None.
 */
namespace KestroGames.Varnquist.Models;

public static class FightTypeExtension
{
    public static bool IsDungeonFight(this FightType type) =>
        type is FightType.ClassicDungeon or FightType.Tower or FightType.Shadow or FightType.TrainingCampDungeon;

    public static bool IsPetFight(this FightType type) => type is FightType.PetsDungeon or FightType.PetsAttack or FightType.PetsDefend;
    /// <summary>
    /// Defending a fort counts as well, with or without revenge.
    /// </summary>
    public static bool IsFortAttack(this FightType type) => type is FightType.FortAttack or FightType.FortDefend or FightType.FortDefendNoRevenge;

    /// <summary>The dungeon of a fight whose type names it.</summary>
    public static DungeonType ConvertToDungeonType(this FightType type) => type switch
    {
        FightType.Tower => DungeonType.Tower,
        FightType.Twister => DungeonType.Twister,
        FightType.TrainingCampDungeon => DungeonType.TrainingCamp,
        FightType.Sandstorm => DungeonType.Sandstorm,
        FightType.Idol => DungeonType.YTDungeon,
        _ => DungeonType.None,
    };
}
