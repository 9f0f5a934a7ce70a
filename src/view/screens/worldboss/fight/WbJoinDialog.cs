/*
 * Lets the player choose a number of hours and sends either a join or an extend request. The
 * slider, the clock and the model all feed into Hours, from which the texts, the price and the
 * request are derived. OnUpdate calls FollowClock to keep limit and dates current, while ShowPrice
 * runs when the slider, boss or resources change. OnSubmit reads the model again to choose the
 * request.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>Asks for how many hours the player goes onto the tower, or stays there longer.</summary>
public sealed class WbJoinDialog : AVQScreen<NullScreenProperties>
{
    [Bound] Image image = null!;
    [Bound] KestroSlider slider = null!;
    [Bound] LocaText description = null!;
    [Bound] LocaText currentDuration = null!;
    [Bound] LocaText desiredDuration = null!;
    [Bound] KestroButton submitButton = null!;
    [Bound] LocaText submitText = null!;
    [Bound] LocaText submitHintText = null!;

    /// <summary>
    /// Which of the two views is shown. OnUpdate compares it with the model to notice that the stay
    /// has ended.
    /// </summary>
    bool isExtending;

    public override ScreenType Type => ScreenType.WorldBossJoinDialog;
    public override ContentIdentifier[] PreloadList => [ContentIdentifierHelper.GetWorldBossJoinImageIdentifier()];

    WorldBoss WorldBoss => GameModel.WorldBoss;
    /// <summary>
    /// A negative answer counts as 0, which blocks the submit button.
    /// </summary>
    int HoursLimit => Math.Max(0, WorldBoss.GetCurrentMaxJoinHours());
    /// <summary>
    /// Cuts off fractions and caps at the present limit: a slider at 5 with a limit of 3 gives 3,
    /// even before the slider's range has followed.
    /// </summary>
    int Hours => Math.Min((int)slider.Value, HoursLimit);

    /// <summary>
    /// The fight screen may be the current screen or a sub screen of it; null when it is neither.
    /// </summary>
    static WbFightScreen? FightScreen =>
        screenManager.CurrentScreen as WbFightScreen ?? screenManager.CurrentScreen?.GetSubScreen<WbFightScreen>(ScreenType.WorldBossFight);

    public override void RegisterEvents()
    {
        Follow(WorldBoss, ShowPrice);
        Follow(GameModel.Ressources, ShowPrice);
    }

    public override void OnOpenScreen()
    {
        image.Sprite = ContentManager.GetContent<Sprite>(ContentIdentifierHelper.GetWorldBossJoinImageIdentifier());
        ShowView(extending: WorldBoss.IsJoinedToBattle);
        // The range must be set before the value, so that the slider can take the highest choice,
        // with which the dialog opens.
        FollowClock();
        slider.Value = HoursLimit;
        OnSliderValueChanged();
    }

    public void OnSliderValueChanged()
    {
        FollowClock();
        ShowPrice();
    }

    public void OnSubmit()
    {
        int hours = Hours;
        // With less than an hour nothing is sent and the dialog stays open.
        if (hours < 1) return;
        if (WorldBoss.IsJoinedToBattle) new WorldBossExtendRequest(hours).Execute();
        else
        {
            FightScreen?.SetSwitchLevelStatus(WbTowerLevel.None);
            new WorldBossJoinRequest(hours).Execute();
        }
        OnCloseClicked();
    }

    protected override void OnUpdate()
    {
        // If the stay ends while the dialog is open, it turns from extending to joining.
        if (isExtending && !WorldBoss.IsJoinedToBattle) ShowView(extending: false);
        if (WorldBoss.IsActive) FollowClock();
        else CloseDialog();
    }

    void ShowView(bool extending)
    {
        currentDuration.Object.Active = isExtending = extending;
        desiredDuration.TextID = extending ? "wb_additional_join_for" : "wb_joining_duration";
        ShowPrice();
    }

    void FollowClock()
    {
        // The limit can change while the dialog is open; range and ticks are rebuilt just when it
        // does.
        if ((int)slider.Max != HoursLimit)
        {
            slider.Max = HoursLimit;
            slider.UpdateTicks();
        }
        // Extra hours count from the end of the present stay, a new stay from the server's present
        // time. With 3 hours chosen, the date shown is 3 hours after that point.
        long from = WorldBoss.IsJoinedToBattle ? WorldBoss.JoinedEnd : (long)GameModel.Server.EstimatedServerTime;
        if (isExtending) currentDuration.SetValues(Stress(WbTexts.Duration(WorldBoss.JoinedSecondsLeft)), Date(from));
        desiredDuration.SetValues(Stress(TimeLocaHelper.LocalizeCompactHours(Hours)),
            Date(from + Hours * TimeLocaHelper.SecondsPerHour));

        string Date(long serverTime) => TimeLocaHelper.LocalizeDateAndTimeNoYear(GameModel.Server.ToLocalDateTime(serverTime));
    }

    void ShowPrice()
    {
        // Hours times the price of one hour: 4 hours at 10 make 40.
        var price = WbTexts.BannerPrice(Hours * WorldBoss.JoinPerHourPrice.Amount);
        string caption = LocaProvider.Localize(isExtending ? "stable_prolong_mount" : "gt_guild_fight_sign_up");
        description.SetValues(Stress($"{WorldBoss.Banners.ToNumberString()} {TextIcons.IconWbBanner}"));
        submitText.ShowAsItIs(Hours == 0 ? caption : $"{caption} {price.Text}");
        submitButton.ShowCost(price.CostsMushrooms);
        submitButton.Interactable = Hours > 0 && price.CanPay;
        // A missing choice is named before missing resources; no hint is shown when the price can
        // be paid.
        submitHintText.TextID = Hours == 0 ? "wb_choose_join_duration_hint" : price.CanPay ? "" : "wb_insufficient_resources_hint";
    }

    static string Stress(string text) => text.Bold().MakeYellow();
}
