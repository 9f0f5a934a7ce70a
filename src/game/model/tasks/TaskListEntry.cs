/*
 * Holds a task as it stood when the entry was made; progress needs a new entry, since IsDone is
 * worked out once, in the constructor, and is true from Amount equal to Required on.
 */
namespace KestroGames.Varnquist.Models;

public sealed class TaskListEntry(TaskType type, long amount, long required, int reward, bool isSpecial)
{
    public TaskType Type { get; } = type;
    public long Amount { get; } = amount;
    public long Required { get; } = required;

    /// <summary>The points that it gives.</summary>
    public int Reward { get; } = reward;

    public bool IsSpecial { get; } = isSpecial;
    public bool IsDone { get; } = amount >= required;
}
