namespace KestroGames.Core.UI;

/// <summary>A row with several texts.</summary>
public class KestroMultiTextItem : KestroListItem
{
    [Bound] public List<KestroText> Texts = [];
}
