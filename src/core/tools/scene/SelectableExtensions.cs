/*
 * True only while Input.Selected is the selectable's own object.
 */
namespace KestroGames.Core.Tools;

public static class SelectableExtensions
{
    public static bool HasFocus(this Selectable selectable) => Input.Selected == selectable.Object;
}
