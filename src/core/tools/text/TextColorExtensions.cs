/*
 * Fades a text by reading its colour and assigning it back with the given alpha.
 */
namespace KestroGames.Core.Tools;

public static class TextColorExtensions
{
    public static void SetAlpha(this RichText text, float alpha) => text.Color = text.Color.WithAlpha(alpha);
}
