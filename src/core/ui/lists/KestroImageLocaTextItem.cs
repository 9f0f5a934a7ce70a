namespace KestroGames.Core.UI;

/// <summary>A row with a picture and a text.</summary>
public class KestroImageLocaTextItem : KestroListItem
{
    [Bound] public Image Image = null!;
    [Bound] public LocaText LocaText = null!;
}
