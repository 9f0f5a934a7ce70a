/*
 * Moves a scrollbar to its start by setting its value to 0.
 */
namespace KestroGames.Core.UI;

public static class ScrollbarExtensions
{
    public static void ToTop(this Scrollbar scrollbar) => scrollbar.Value = 0;
}
