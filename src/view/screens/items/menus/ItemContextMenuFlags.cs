namespace KestroGames.Varnquist.View.Components;

/// <summary>The kinds of entries that an item's menu may offer.</summary>
[Flags]
public enum ItemContextMenuFlags
{
    None = 0,
    Use = 1,
    Equip = 2,
    Sell = 4,
    Dump = 8,
    Toilet = 16,
    Witch = 32,
    Blacksmith = 64,
    Buy = 128,
    UseAndEquip = Use | Equip,
    SellAndDump = Sell | Dump,
    All = 255,
}
