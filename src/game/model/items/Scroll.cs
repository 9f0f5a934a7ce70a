namespace KestroGames.Varnquist.Models;

/// <summary>One of the witch's enchantment scrolls.</summary>
public sealed class Scroll(long scrollIndex, long picIndex, long cookDate)
{
    public long Index { get; } = scrollIndex;
    public long PicIndex { get; } = picIndex;

    /// <summary>When it was brewed; 0 while it is locked.</summary>
    public long CookDate { get; } = cookDate;

    public ItemType ItemType => (ItemType)(PicIndex / 10);
    public bool Locked => CookDate < 1;
}
