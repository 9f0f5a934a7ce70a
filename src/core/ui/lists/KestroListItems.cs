/*
 * Row types that add bound pictures and texts for the list's owner to fill; selection and clicks
 * are handled in KestroListItem.
 */
namespace KestroGames.Core.UI;

public class KestroImageItem : KestroListItem
{
    [Bound] public Image Image = null!;
}

public class KestroLocaTextItem : KestroListItem
{
    [Bound] public LocaText LocaText = null!;
}

public class KestroImageLocaTextItem : KestroListItem
{
    [Bound] public Image Image = null!;
    [Bound] public LocaText LocaText = null!;
}

public class KestroMultiTextItem : KestroListItem
{
    [Bound] public List<KestroText> Texts = [];
}
