/*
 * Sorts the steps of the legendary dungeon into plain monsters, special monsters, bosses and
 * special rooms.
 */
using static KestroGames.Varnquist.DungeonModel.DungeonStep;

namespace KestroGames.Varnquist.DungeonModel;

public static class DungeonStepExtension
{
    public static bool IsPlainMonster(this DungeonStep step) => step is DungeonStep.Monster or MonsterWeak or MonsterStrong;

    public static bool IsSpecialMonster(this DungeonStep step) =>
        step is Special_Lantern_Monster or Special_Balrog or Special_Beta or Special_TV or Special_Pigs or Special_Empire or Special_MariachiBand;

    public static bool IsBoss(this DungeonStep step) => step is MiniBoss or Boss;

    /// <summary>
    /// The range covers numbers between the two ends that may have no name; IsDefined rejects
    /// those, so the order of the enum matters here.
    /// </summary>
    public static bool IsSpecialRoom(this DungeonStep step) => step is >= Special_Life_Fountain and <= Special_MariachiBand && Enum.IsDefined(step);
}
