namespace KestroGames.Varnquist.View.Components;

/// <summary>Bits of text that the screens of the siege have in common.</summary>
public static class WbTexts
{
    /// <summary>What is overdue counts as nothing.</summary>
    public static string Duration(double seconds) => TimeLocaHelper.LocalizeDurationCompact(Math.Max(0, Math.Floor(seconds)));

    /// <summary>So many banners, in brackets; those that are missing are paid in mushrooms.</summary>
    public static (string Text, bool CanPay, bool CostsMushrooms) BannerPrice(long banners)
    {
        bool canPay = ResourcePriceHelper.TryGetCostStringWithFallback(banners, RewardType.WorldBossBanners, RewardType.Mushrooms, out string text, " ");
        return (text, canPay, !ResourcePriceHelper.HasEnoughResources(RewardType.WorldBossBanners, banners));
    }

    /// <summary>Gives a tool tip a ready header, and a text that is put together when it shows.</summary>
    public static void Fill(ToolTip toolTip, string header, Func<string> text)
    {
        toolTip.Type = ToolTipType.Header;
        toolTip.UseTextHeader = true;
        toolTip.GetText = text;
        toolTip.HeaderTextID = header;
    }
}
