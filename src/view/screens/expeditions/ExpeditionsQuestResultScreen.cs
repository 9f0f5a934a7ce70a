/*
 * Announces how the mission ended and leads back to the crossroad. OnOpenScreen picks sound,
 * pictures and texts from the Success and Points of the properties. OnAfterOpenedScreen then plays
 * the decorations and the score as one sequence, at whose end TryOpenFta runs. All tweens are
 * bound to this screen as target, so closing it can complete them together.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>The mission's end: axes and a wreath, or broken swords and corkscrews.</summary>
public sealed class ExpeditionsQuestResultScreen : AVQScreen<ExpeditionsQuestResultProperties>
{
    const float DecorationWay = 200;
    const double DecorationSeconds = 0.15;

    static readonly Color bannerColorFailure = new(0.8962264f, 0.2356666f, 0.1386614f);

    [Bound] Image questEncounter = null!;
    [Bound] Image banner = null!;
    [Bound] Image wreath = null!;
    [Bound] List<Image> corkscrews = [];
    [Bound] Image leftDecoration = null!;
    [Bound] Image rightDecoration = null!;
    [Bound] Image scoreBackground = null!;
    [Bound] LocaText title = null!;
    [Bound] LocaText descriptionText = null!;
    [Bound] KestroText scoreText = null!;

    public override ScreenType Type => ScreenType.ExpeditionsQuestResultDialog;
    public override NavigationSection NavigationSection => NavigationSection.Adventure;

    /// <summary>
    /// Hands over the points with the place where they stand on this screen; both are read when the
    /// property is asked for.
    /// </summary>
    public override ACommand AfterCloseClickedAction =>
        new OpenExpeditionsCrossroadAction(CrossroadContext.AfterQuestResult, Properties.Points, scoreText.Rect.Position);

    public override void OnOpenScreen()
    {
        ExpeditionsSounds.PlayExpeditionsQuestResultSound(Properties.Success);
        SetSprites(Properties.Success, ContentManager.GetContent<ExpeditionsQuestResultSprites>());
        ExpeditionsViewHelper.SetScore(scoreText, Properties.Points, signed: true);
        title.TextID = Properties.Success ? "expeditions_mission_success" : "expeditions_mission_failure";
        // The sign is dropped because the chosen sentence already tells gain from loss: -5 is
        // passed on as 5.
        descriptionText.SetValues(Math.Abs(Properties.Points).ToNumberString());
        // The order matters: success is tested first, so a success with 0 points still takes the
        // gain text, and only a failure can reach the text for no points.
        descriptionText.TextID = Properties switch
        {
            { Success: true } => "expeditions_mission_success_gain_text",
            { Points: 0 } => "expeditions_mission_failure_no_points_text",
            _ => "expeditions_mission_failure_loss_text",
        };
    }

    void SetSprites(bool success, ExpeditionsQuestResultSprites? sprites)
    {
        ExpeditionsViewHelper.SetRoundEncounterImage(GameModel.Expeditions.QuestEncounter, questEncounter);
        banner.Color = success ? Color.White : bannerColorFailure;
        // Sprites are assigned in either case and visibility decides what is seen, so a reused
        // screen shows nothing of the previous result.
        wreath.Sprite = sprites?.SuccessTopDecoration;
        wreath.Object.Active = success;
        foreach (var corkscrew in corkscrews)
        {
            corkscrew.Sprite = sprites?.FailureCorkscrew;
            corkscrew.Object.Active = !success;
        }
        leftDecoration.Sprite = rightDecoration.Sprite = success ? sprites?.SuccessAxe : sprites?.FailureSword;
    }

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        // FlyIn takes the present position as its goal. A tween still under way would make some
        // point in mid-flight the new resting place, so it is completed first.
        Tween.CompleteAll(this);
        // The decorations land one after the other at 0.15 and 0.3 seconds. The shield's punch
        // runs from 0.3 to 0.7 with the score fading in at its start, and the score's own punch,
        // inserted at 0.32, ends at 0.52, within it.
        new Sequence().SetTarget(this)
            .Append(FlyIn(leftDecoration.Rect, -DecorationWay)).Append(FlyIn(rightDecoration.Rect, DecorationWay))
            .Append(scoreBackground.Rect.PunchScale(new(0.2f), 0.4, vibrato: 8)).Join(scoreText.AlphaTo(1, 0.05).From(0))
            .Insert(0.32, scoreText.Rect.PunchScale(new(0.8f), 0.2, vibrato: 5))
            .OnComplete(TryOpenFta);

        // Starts 200 to the given side and 200 higher, and ends where the decoration already
        // stands.
        static Tween FlyIn(RectTransform rect, float side) =>
            rect.MoveAnchoredTo(rect.AnchoredPosition, DecorationSeconds).From(rect.AnchoredPosition + new Vector2(side, DecorationWay)).SetEase(Ease.OutBack);
    }

    void TryOpenFta()
    {
        // The sequence may finish when the screen is no longer visible, hence the check.
        if (Visible && Properties.Success) ExpeditionsViewHelper.TryOpenExpeditionsFta(Type, GameModel);
    }

    public override void OnCloseScreen() => Tween.CompleteAll(this);

    protected override void OnReturn() => OnCloseClicked();
}
