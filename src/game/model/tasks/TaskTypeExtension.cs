/*
 * Links classes with the tasks of beating them, in both directions through one table, and builds
 * the text key of a task. ToVictoryTask throws for a class that the table lacks, so a new class
 * needs a row there.
 */
namespace KestroGames.Varnquist.Models;

public static class TaskTypeExtension
{
    /// <summary>
    /// Each task stands here once, so the backward search has one answer. ToOpponentClass casts to
    /// Class? before FirstOrDefault, because the default of a plain Class would be a value and not
    /// null.
    /// </summary>
    static readonly Dictionary<Class, TaskType> victories = new()
    {
        [Class.Warrior] = TaskType.PlayerFightsWinClassWarrior,
        [Class.Mage] = TaskType.PlayerFightsWinClassMage,
        [Class.Scout] = TaskType.PlayerFightsWinClassScout,
        [Class.Assassin] = TaskType.PlayerFightsWinClassAssassine,
        [Class.Warlock] = TaskType.PlayerFightsWinClassBattleMage,
        [Class.Berserker] = TaskType.PlayerFightsWinClassBerserker,
        [Class.DemonHunter] = TaskType.PlayerFightsWinClassDemonHunter,
        [Class.Druid] = TaskType.PlayerFightsWinClassDruid,
        [Class.Bard] = TaskType.PlayerFightsWinClassBard,
        [Class.Necromancer] = TaskType.PlayerFightsWinClassNecromancer,
        [Class.Paladin] = TaskType.PlayerFightsWinClassPaladin,
    };

    /// <summary>The task of beating heroes of that class.</summary>
    public static TaskType ToVictoryTask(this Class opponent) => victories[opponent];

    /// <summary>The class that a task asks to beat; null for any other task.</summary>
    public static Class? ToOpponentClass(this TaskType type) => victories.Where(pair => pair.Value == type).Select(pair => (Class?)pair.Key).FirstOrDefault();

    /// <summary>
    /// The enum's number is part of the key, 12 giving task_12, so renumbering TaskType would lead
    /// to other texts.
    /// </summary>
    public static string ToTaskLocaKeyID(this TaskType type) => FormattableString.Invariant($"task_{(int)type}");
}
