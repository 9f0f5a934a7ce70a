namespace KestroGames.Varnquist.View.Components;

/// <summary>The title of a mode: ink on a bedsheet, or light on a marquee.</summary>
public sealed class DotModeBanner : Component
{
    [Bound] Image banner = null!;
    [Bound] Image bannerDecoration = null!;
    [Bound] KestroText title = null!;
    [Bound] KestroText titleUltimate = null!;

    /// <summary>What a screen has to load for it.</summary>
    public static ContentIdentifier Content => ContentIdentifierHelper.GetIdentifier(typeof(DotModeSprites));

    /// <param name="localizedTitle">Without it, the name of the mode.</param>
    public void Show(bool ultimate, string? localizedTitle = null)
    {
        SetTitle(localizedTitle ?? DotLocaHelper.GetModeTitle(ultimate, withBreak: true), ultimate);
        if (ContentManager.GetContent<DotModeSprites>() is { } sprites) SetSprites(sprites, ultimate);
    }

    void SetTitle(string localizedTitle, bool isUltimate)
    {
        title.Text = titleUltimate.Text = localizedTitle;
        title.Object.Active = !isUltimate;
        titleUltimate.Object.Active = isUltimate;
    }

    void SetSprites(DotModeSprites modeSprites, bool ultimate)
    {
        banner.Sprite = modeSprites.GetBanner(ultimate);
        bannerDecoration.Sprite = modeSprites.GetBannerDecoration(ultimate);
        bannerDecoration.Rect.SetSize(DotModeSprites.GetBannerDecorationSize(ultimate));
        bannerDecoration.Rect.AnchoredPosition = DotModeSprites.GetBannerDecorationPosition(ultimate);
    }
}
