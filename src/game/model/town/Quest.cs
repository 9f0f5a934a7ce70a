/*
 * Holds one quest offer as values fixed by the constructor; just the reward item can be replaced
 * or removed later, so changing anything else needs a new Quest.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>One of the tavern's quest offers.</summary>
public sealed class Quest(long duration, long enemy, long experience, long gold, long level, long location, Item? reward, QuestType type)
{
    public long Duration { get; } = duration;
    public long Enemy { get; } = enemy;
    public long XP { get; } = experience;
    public long Gold { get; } = gold;
    public long Level { get; } = level;
    public long Location { get; } = location;
    public Item? Reward { get; set; } = reward;
    public QuestType Type { get; } = type;
}
