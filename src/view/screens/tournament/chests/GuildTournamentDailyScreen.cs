/*
 * Shows yesterday's tournament results in a dialog and lets the player claim the chests left from
 * then. OnOpenScreen decides by CanClaimDailyRewardYesterday whether the claim button or the OK
 * button is up, and fills the chests and the text once. A claim goes to the server, and its answer
 * either opens the level-up dialog or closes this one.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>The lift boy reads the morning's report, and hands over the chests that were left yesterday.</summary>
public sealed class GuildTournamentDailyScreen : AVQScreen<NullScreenProperties>
{
    [Bound] Image portraitImage = null!;
    [Bound] KestroText descriptionText = null!;
    [Bound] SceneObject chestContainer = null!;
    [Bound] List<GuildTournamentDailyChest> chests = [];
    [Bound] KestroButton claimButton = null!;
    [Bound] KestroButton okButton = null!;

    public override ScreenType Type => ScreenType.GuildTournamentDailyDialog;
    public override ContentIdentifier[] PreloadList =>
        [ContentIdentifierHelper.GetGTDailyRewardSprites(), ContentIdentifierHelper.GetGTInteractionFrameSprites()];

    GuildTournament Tournament => GameModel.GuildTournament;

    public override void OnOpenScreen()
    {
        portraitImage.Sprite = LiftHelper.FrameSprites.Shopkeeper;
        chestContainer.Active = claimButton.Object.Active = Tournament.CanClaimDailyRewardYesterday;
        okButton.Object.Active = !Tournament.CanClaimDailyRewardYesterday;
        GuildTournamentDailyChest.ShowAll(chests, Tournament.DailyRewardYesterday);
        descriptionText.Text = LiftHelper.Paragraphs(Report());
    }

    /// <summary>
    /// An iterator, so its conditions are read only while the result is being enumerated. A
    /// paragraph whose condition fails is left out.
    /// </summary>
    IEnumerable<string?> Report()
    {
        var yesterday = Tournament.DailyRewardYesterday;
        yield return Tournament.IsActive ? Tell("gt_daily_text", Tournament.LevelStartToday) : LocaProvider.Localize("gt_daily_closed");
        if (Tournament is { IsActive: true, BonusEffectPower: > 0, BonusEffectType: > 0 })
            yield return Tell("gt_daily_bonus_effect", Tournament.BonusEffectPower);
        if (yesterday.EndLevel > 0) yield return Tell("gt_chests_earned_yesterday", yesterday.EndLevel);
        if (!Tournament.CanClaimDailyRewardYesterday && GameModel.Guilds.HasOwnGuild) yield return LocaProvider.Localize("gt_no_chests_from_yesterday");
        // A negative count ends the report before the raid paragraphs; zero is a real result and
        // is still told.
        if (yesterday.RaidsWonYesterday < 0) yield break;
        yield return Tell("gt_guild_fight_daily", yesterday.RaidsWonYesterday);
        yield return LiftHelper.TellRaid(yesterday.CharacterResult, yesterday.HelltokensReceived, yesterday.GoldReceived);

        static string Tell(string textID, long number) => LocaProvider.Localize(textID, number.ToNumberString());
    }

    protected override void OnReturn()
    {
        // OnOpenScreen shows just one of the two buttons, so the claim button's state tells which
        // of them the key stands for.
        if (claimButton.Object.Active) OnClaimYesterdayClicked();
        else OnCloseClicked();
    }

    public void OnClaimYesterdayClicked() => Send(claimButton, new GroupTournamentClaimDailyYesterdayRequest(), response =>
    {
        // A null answer counts as a failure. The dialog then closes only if it is still the
        // current one, so another that has opened meanwhile stays.
        if (response is { Success: true })
            new OpenDialogAction<SpecialScreenProperties>(ScreenType.GuildTournamentDailyLevelUpDialog, new() { SourceScreenType = Type }).Execute();
        else if (screenManager.CurrentDialog == this) screenManager.CloseCurrentDialog(callRefocus: true, isOpeningNewDialog: false);
    });
}
