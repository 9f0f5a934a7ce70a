namespace KestroGames.Core.UI;

/// <summary>A row with a text.</summary>
public class KestroLocaTextItem : KestroListItem
{
    [Bound] public LocaText LocaText = null!;
}
