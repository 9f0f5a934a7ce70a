namespace KestroGames.Core.Models;

/// <summary>An entry of a ranking.</summary>
public interface IRankItem : IListItem
{
    string Name { get; }
    long Rank { get; }
    long TimeStamp { get; set; }
}
