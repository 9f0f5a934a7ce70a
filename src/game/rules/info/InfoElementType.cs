/*
 * Tells the kinds of help screen element apart by fixed numbers.
 */
namespace KestroGames.Varnquist.Models;

public enum InfoElementType
{
    None = 0,
    Title = 1,
    Text = 2,
    Image = 3,
    TooltipText = 4,
    Complex = 5,
    LinkText = 6,
}
