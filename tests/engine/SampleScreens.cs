/*
 * Gives tests small screens whose [Bound] fields wait to be filled and whose private click
 * handlers leave a trace to check, such as a disabled button, an inactive object or a raised
 * counter. RowList goes further and copies its bound row once per sender.
 */
namespace KestroGames.Engine.Tests;

public sealed class BeerDialog : Component
{
    [Bound] internal Button buyButton = null!;
    void OnBuyClicked() => buyButton.Interactable = false;
    void OnCancelClicked() => Object.Active = false;
}

public sealed class InboxDialog : Component
{
    [Bound] internal RowList mails = null!;
    void OnCloseClicked() => Object.Active = false;
}

public sealed class RowList : Component
{
    [Bound] internal MailRow row = null!;

    /// <summary>
    /// ToList makes the copies at once; a lazy sequence would make new rows each time it was read.
    /// </summary>
    public List<MailRow> Show(IEnumerable<string> senders) => senders.Select(sender =>
    {
        var copy = Templates.Instantiate(row, Rect);
        copy.sender.Markup = sender;
        copy.Object.Active = true;
        return copy;
    }).ToList();
}

public sealed class MailRow : Component
{
    [Bound] internal RichText sender = null!, subject = null!;
    /// <summary>
    /// Both handlers raise it, so it tells how many clicks arrived, not which.
    /// </summary>
    public int Calls;
    void OnOpenClicked() => Calls++;
    void OnDeleteClicked() => Calls++;
}

public enum TownSection { None, Tavern, Arena }

public sealed class TownPlace
{
    public TownSection Section;
    public RectTransform Place = null!;
}

public sealed class TownView : Component
{
    [Bound] internal List<TownPlace> places = [];
    [Bound] internal List<BuildingSign>? shops;
    [Bound] internal List<BuildingSign> buildings = null!;
    [Bound] internal Image[] backgroundParts = null!;
}

public sealed class BuildingSign : Component
{
    [Bound] internal Image doorLight = null!;
    public TownSection Section;
    void OnClicked() => doorLight.Object.Active = true;
}
