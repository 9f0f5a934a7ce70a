namespace KestroGames.Varnquist.View.Screens;

/// <summary>Shows the area that a won fight has led into, and tells its story.</summary>
public sealed class GuildTournamentAreaSwitchScreen : AVQScreen<NullScreenProperties>
{
    const double ReadingSeconds = 2, HurriedSeconds = 1;

    [Bound] Image backgroundImage = null!;
    [Bound] List<Image> guests = [];
    [Bound] LocaText titleText = null!;
    [Bound] LocaText descriptionText = null!;
    [Bound] KestroButton continueButton = null!;

    public override ScreenType Type => ScreenType.GuildTournamentAreaSwitch;
    public override ContentIdentifier[] PreloadList => [Background];

    long Level => GameModel.GuildTournament.Level;
    ContentIdentifier Background => ContentIdentifierHelper.GetIdentifier(BackgroundType.GuildTournament, GuildTournamentTools.GetArea(Level));

    public override void OnOpenScreen()
    {
        string story = GuildTournamentTools.GetTextIDPrefix(Level);
        backgroundImage.Sprite = ContentManager.GetContent<Sprite>(Background);
        titleText.TextID = story + "_title";
        descriptionText.TextID = story + "_desc";
        continueButton.Interactable = false;
        ShowGuests();
    }

    /// <summary>Those of the next floors have come to look; the last picture, in front, is the next opponent.</summary>
    void ShowGuests()
    {
        foreach (var (ahead, image) in Enumerable.Reverse(guests).Index())
            MonsterSprites.Load(image, HotelCast.GuestOn((int)Math.Clamp(Level + ahead, 1, GuildTournament.MaxLevels)));
    }

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        Run(WakeButton());
    }

    IEnumerable<Wait> WakeButton()
    {
        yield return Wait.Seconds(GameModel.Settings.EventAnimations ? ReadingSeconds : HurriedSeconds);
        continueButton.Interactable = true;
    }

    protected override void OnReturn()
    {
        if (continueButton.Interactable) OnContinueClicked();
    }

    /// <summary>A tournament that has gone meanwhile must not keep the player here.</summary>
    public void OnContinueClicked()
    {
        if (GameModel.GuildTournament is { IsActive: false, IsInClaimPhase: false }) new OpenTownCommand().Execute();
        else new StartGuildTournamentCommand(reachedNewLevel: true, showGuild: null, raidArea: 0).Execute();
    }
}
