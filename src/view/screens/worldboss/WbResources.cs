/*
 * UpdateResources writes the amounts when its caller asks, while OnUpdate moves only the banner's
 * countdown, once a second. When a banner is overdue, OnUpdate also polls the server through
 * WbFightRequestService, within a limit that starts anew when the number of banners changes or the
 * component is enabled.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Medals, banners with the time until the next, and catalysts.</summary>
public sealed class WbResources : Component
{
    /// <summary>For a banner that is due and does not come.</summary>
    const int MostPolls = 6;

    [Bound] KestroText medalAmount = null!;
    [Bound] KestroText bannerAmount = null!;
    [Bound] KestroText catalystAmount = null!;
    [Bound] LocaText freeBannerTimerText = null!;
    [Bound] ToolTip bannerTooltip = null!;

    readonly WbFightRequestService requests = new();
    long shownBanners;
    int polls;
    double lastTick;

    static WorldBoss WorldBoss => GameModelManager.CurrentGameModel.WorldBoss;
    /// <summary>
    /// With the banners full, or no next time set, there is neither a countdown nor a poll.
    /// </summary>
    static bool AwaitsBanner => WorldBoss is { Banners: < WorldBoss.MaxBannerAmount, NextBannerTime: > 0 };
    static string UntilNextBanner => WbTexts.Duration(WorldBoss.SecondsLeftFreeBanner);

    public void UpdateResources()
    {
        if (shownBanners != WorldBoss.Banners)
        {
            shownBanners = WorldBoss.Banners;
            // A changed count shows that an answer arrived, so the next banner gets its full six
            // polls.
            polls = 0;
        }
        medalAmount.Text = WorldBoss.Medals.ToNumberString();
        bannerAmount.Text = $"{shownBanners.ToNumberString()}/{WorldBoss.MaxBannerAmount}";
        catalystAmount.Text = WorldBoss.Catalysts.ToNumberString();
        bannerTooltip.GetText = BannerTooltipText;
        ShowTimer();
    }

    protected override void OnEnabled() => polls = 0;

    protected override void OnUpdate()
    {
        if (!AwaitsBanner || Time.Now < lastTick + 1) return;
        lastTick = Time.Now;
        ShowTimer();
        // The cast drops the fraction: at -0.5 seconds nothing is sent, from -1 on it is.
        // ForcePollRequest stands last because it sends, and a poll that is refused while another
        // runs is not counted.
        if ((long)WorldBoss.SecondsLeftFreeBanner < 0 && polls < MostPolls && requests.ForcePollRequest()) polls++;
    }

    void ShowTimer()
    {
        freeBannerTimerText.Object.Active = AwaitsBanner;
        if (AwaitsBanner) freeBannerTimerText.SetValues(WorldBoss.BannerGeneratedAmount.ToNumberString(), UntilNextBanner.MakeYellow());
    }

    static string BannerTooltipText() =>
        LocaProvider.Localize("exp_wb_banner") + (AwaitsBanner ? "\n\n" + LocaProvider.Localize("wb_next_banner_time", UntilNextBanner) : "");
}
