namespace KestroGames.Varnquist.View.Components;

/// <summary>What stands over a letter without a picture of its own.</summary>
public sealed class MailBannerSprites
{
    public Sprite? BannerSprite { get; set; }
}
