/*
 * Looks up a snack's picture by its type and puts it on an image.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The snacks, in the order of their types.</summary>
public sealed class GTSnackSprites
{
    public List<Sprite> Snacks { get; set; } = [];

    public static GTSnackSprites Loaded => ContentManager.GetContent<GTSnackSprites>(ContentIdentifierHelper.GetGTSnackSprites())!;

    /// <summary>
    /// Type 1 is Snacks[0]; type 0, or one past the end, finds null and gets the close icon.
    /// </summary>
    public Sprite GetSprite(GuildTournamentSnackType type) => Snacks.ElementAtOrDefault((int)type - 1) ?? IconProvider.CloseIcon;

    /// <summary>An epic one glints.</summary>
    public void Show(GuildTournamentSnack snack, Image image)
    {
        image.Sprite = GetSprite(snack.Type);
        // Null clears the glint when the image is reused for an ordinary snack.
        image.Material = snack.IsEpic ? MaterialProvider.Glint : null;
    }
}
