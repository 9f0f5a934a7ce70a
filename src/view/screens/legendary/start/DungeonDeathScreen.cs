/*
 * Presents the hero's death with a random obituary, a fading effect and a matching voice line.
 * Opening lets held-back messages through, resets the used buffs and picks the number that both
 * the text and Speak use. Speak starts only after opening, so the number is set by then.
 * Continuing, by button or return key, leads to the overview in its death mode.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>A gravestone pops up, and the narrator says a few words.</summary>
public sealed class DungeonDeathScreen : AVQScreen<NullScreenProperties>
{
    const int Obituaries = 9;
    const float VoiceDelay = 3;

    [Bound] LocaText deathText = null!;
    [Bound] RectTransform ui = null!;
    [Bound] CanvasGroup fightResultFx = null!;

    /// <summary>From 1.</summary>
    int deathSampleIndex;

    public override ScreenType Type => ScreenType.DungeonDeath;
    public override NavigationSection NavigationSection => NavigationSection.LegendaryDungeonMain;
    public override ACommand AfterCloseClickedAction => new OpenTownCommand();

    /// <summary>
    /// Achievements are held back until the screen is left, unlike the two kinds that opening lets
    /// through.
    /// </summary>
    public override void UnregisterEvents() => GameModel.PostponedResponses.RemovePostponedMessageType("achievement", handlePostponedMessages: true);

    public override void OnOpenScreen()
    {
        foreach (string held in (string[])["ownplayersave", "resources"])
            GameModel.PostponedResponses.RemovePostponedMessageType(held, handlePostponedMessages: true);
        GameModel.Dungeons.ResetUsedBuffs();
        FloatingTextManager.HideAll();
        fightResultFx.Alpha = 0;
        Run(PopIn.Of(ui));
        // The upper end is left out, so this gives 1 to 9.
        deathSampleIndex = Rand.Shared.Range(1, Obituaries + 1);
        deathText.TextID = $"dot_death_{deathSampleIndex}";
        DotSounds.Play("death/death", restart: true);
        SoundPlayer.StopAmbient();
        // Only the first step type counts; an empty list doesn't match.
        if (GameModel.Dungeons.StepType is [DungeonStep.Special_Water, ..]) SoundPlayer.Stop("special_water");
    }

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        Run(Speak());
    }

    public void OnContinueClicked() => new OpenDotOverview(DotOverviewMode.Death).Execute();

    protected override void OnReturn() => OnContinueClicked();

    protected override void OnUpdate()
    {
        // Fades in from the 0 set on opening, in about a second, and stays at 1.
        fightResultFx.Alpha = MathF.Min(1, fightResultFx.Alpha + Time.SmoothDelta);
        HandleInput();
    }

    IEnumerable<Wait> Speak()
    {
        var line = new DotVoiceInfo { BundleName = "dot/death", VariantName = "death", Number = deathSampleIndex };
        var clip = ContentIdentifierHelper.GetSound(line.Path);
        ContentManager.LoadContent(clip, onLoad: null);
        // The pause below starts only once the clip is there, so slow loading delays the line and
        // doesn't cut it off.
        yield return Wait.Until(() => ContentManager.HasContent(clip));
        yield return Wait.Seconds(VoiceDelay);
        line.Play();
    }
}
