/*
 * Tells WitchScreen where to open; ItemToEnchant is read only for the enchantment tab.
 */
namespace KestroGames.Varnquist.View.Screens;

public sealed class WitchScreenProperties : IScreenProperties
{
    public WitchTabs TabToOpen { get; init; } = WitchTabs.Kettle;
    public ItemInfos? ItemToEnchant { get; init; }
}
