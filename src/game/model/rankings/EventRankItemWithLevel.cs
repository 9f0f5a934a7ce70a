/*
 * An event ranking row that also shows the character's level, so that level 12 appears as the name
 * followed by (12).
 */
namespace KestroGames.Varnquist.Models;

public sealed class EventRankItemWithLevel(long rank, string name, int points, long timeStamp, int characterLevel)
    : EventRankItem(rank, name, points, timeStamp)
{
    public int CharacterLevel { get; } = characterLevel;

    public override string GetEntryText() => $"{Name} ({CharacterLevel})";
}
