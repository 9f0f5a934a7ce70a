/*
 * Fills a hero's row with the level as amount, and with the icons of class and country.
 */
namespace KestroGames.Varnquist.View.Components;

public sealed class HeroRankView : APlayerRankView<HeroRank>
{
    [Bound] Image classImage = null!;
    [Bound] Image countryImage = null!;

    protected override void SetData(HeroRank entry)
    {
        SetPlayer(GameModel.Ranking.Hero, entry, entry.GuildName, entry.Level.ToString(CultureInfo.InvariantCulture), entry.Honor);
        Show(classImage, ContentManager.GetContent<PlayerIconSprites>()?.GetClassIconSprite(entry.PlayerClass, large: false));
        Show(countryImage, ContentManager.GetContent<FlagSprites>()?.GetCountrySprite(entry.Country, noFallback: true));
    }

    protected override void SetLoading()
    {
        base.SetLoading();
        // A reused row would otherwise show the former hero's icons beside the loading dots.
        classImage.Enabled = countryImage.Enabled = false;
    }

    /// <summary>
    /// Without a sprite, as for a country that has no flag, the image is hidden instead of drawn
    /// empty.
    /// </summary>
    static void Show(Image image, Sprite? sprite) => (image.Sprite, image.Enabled) = (sprite, sprite != null);
}
