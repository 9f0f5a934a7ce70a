/*
 * One row of an event ranking, fixed except for its time stamp, which ARanking.Expire sets to 0 to
 * have the row fetched again.
 */
namespace KestroGames.Varnquist.Models;

public class EventRankItem(long rank, string name, int points, long timeStamp) : IRankItem
{
    public long Rank { get; } = rank;
    public virtual string Name { get; } = name;
    public int Points { get; } = points;
    public long TimeStamp { get; set; } = timeStamp;

    public virtual string GetEntryText() => Name;
}
