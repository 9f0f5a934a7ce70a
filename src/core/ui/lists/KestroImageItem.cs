namespace KestroGames.Core.UI;

/// <summary>A row with a picture.</summary>
public class KestroImageItem : KestroListItem
{
    [Bound] public Image Image = null!;
}
