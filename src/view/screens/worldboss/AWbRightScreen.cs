namespace KestroGames.Varnquist.View.Screens;

/// <summary>Base of the screens that take turns beside the siege's ranking, and give it the left half of their scenery.</summary>
public abstract class AWbRightScreen : AVQScreen<NullScreenProperties>
{
    public const float AmbientVolume = 1.2f;

    [Bound] Image background = null!;

    double lastPerSecondUpdate;

    public override float AmbientVolumeFactor => AmbientVolume;
    public override ContentIdentifier[] PreloadList => ScreenManager.IsPortrait ? [BackgroundIdentifier] : [BackgroundIdentifier, RankingBackgroundIdentifier];

    protected abstract ContentIdentifier BackgroundIdentifier { get; }
    protected abstract ContentIdentifier RankingBackgroundIdentifier { get; }

    protected WorldBoss WorldBoss => GameModel.WorldBoss;

    /// <summary>Null upright.</summary>
    protected static WBRankingScreen? RankingBeside => ScreenManager.IsPortrait ? null : screenManager.CurrentScreen as WBRankingScreen;

    public override void OnOpenScreen()
    {
        background.Sprite = ContentManager.GetContent<Sprite>(BackgroundIdentifier);
        if (RankingBeside is not { } ranking) return;
        foreach (var other in ranking.Subscreens.FindAll(screen => screen.Type != Type && screen.Position == ScreenPosition.Right))
            CloseSubscreen(other.Type);
        ranking.SetBackground(ContentManager.GetContent<Sprite>(RankingBackgroundIdentifier));
        ranking.SetBackgroundOverlayActive(false);
    }

    public override void OnCloseScreen()
    {
        if (!ScreenManager.IsPortrait) screenManager.CloseCurrentDialog(callRefocus: false, isOpeningNewDialog: false);
    }

    /// <summary>Runs until the days of claiming are over; after them there is nothing left to look at.</summary>
    protected virtual void UpdatePerSecond() { }

    protected override void OnUpdate()
    {
        if (Time.Now < lastPerSecondUpdate + 1) return;
        lastPerSecondUpdate = Time.Now;
        if (WorldBoss.IsActive || WorldBoss.IsInClaimPhase) UpdatePerSecond();
        else if (GameModel.Server.AllowsGameplay) new OpenTownCommand().Execute();
    }
}
