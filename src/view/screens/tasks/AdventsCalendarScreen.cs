/*
 * Shows today's advent gift behind two doors and claims it on OK. Opening the screen shuts the
 * doors, fills in pictures and reward, and then starts one timed sequence that swings the doors,
 * lights the rays and fades in the gift. The sequence is kept in a field so that closing or
 * reopening can kill it. OK and the return key take the same path, and a successful claim closes
 * the dialog.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>The advent calendar: its doors swing open on the gift of the day.</summary>
public sealed class AdventsCalendarScreen : AVQScreen<NullScreenProperties>
{
    /// <summary>
    /// Seconds from the start of the sequence, and lengths. The doors need two half swings, so they
    /// stand wide open at 0.7 + 2 * 0.25 = 1.2, just when the light comes on; LightAt has to move
    /// along with the other two.
    /// </summary>
    const double DoorsAt = 0.7, HalfSwing = 0.25, LightAt = 1.2, RewardAt = 1.4, Fade = 0.2, RaysUnfold = 0.5;
    const float JingleVolume = 0.5f, FoldedRaysScale = 0.6f, FoldedRaysAngle = 70;

    /// <summary>Of the left door; the right one mirrors them.</summary>
    static readonly Vector3 halfOpen = new(0, 90, -3.5f), wideOpen = new(0, 180, -1);

    [Bound] Image backImage = null!;
    [Bound] Image leftDoor = null!;
    [Bound] Image rightDoor = null!;
    [Bound] Image rays = null!;
    [Bound] Image sparkleBackground = null!;
    [Bound] Sparkles stars = null!;
    [Bound] Image rewardImage = null!;
    [Bound] KestroText rewardAmountText = null!;
    [Bound] ToolTip rewardToolTip = null!;
    [Bound] KestroButton okButton = null!;

    Sequence? sequence;

    public override ScreenType Type => ScreenType.AdventsCalendar;
    public override ContentIdentifier[] PreloadList => [ContentManager.IdentifierHelper(typeof(AdventsCalendarSprites))];

    public override void OnOpenScreen()
    {
        ShutDoors();
        var sprites = ContentManager.GetContent<AdventsCalendarSprites>()!;
        backImage.Sprite = sprites.Back;
        leftDoor.Sprite = sprites.Door;
        rightDoor.Sprite = sprites.Door;
        var (type, _, amount) = GameModel.AdventsCalendar.AdventsReward;
        RewardHelper.SetupReward(type, amount, rewardImage, rewardAmountText, shortText: true);
        rewardToolTip.HeaderTextID = RewardHelper.GetRewardName(type, amount);
        // The tooltip keeps the type and amount read at opening, even if the model changes while
        // the screen is up.
        rewardToolTip.GetText = () => RewardHelper.GetRewardDescription(type, amount);
        OpenDoors();
    }

    public override void OnCloseScreen() => ShutDoors();

    protected override void OnReturn() => OnOkClicked();

    /// <summary>The gift may also turn out to be taken already, when an answer was lost.</summary>
    public void OnOkClicked()
    {
        if (GameModel.AdventsCalendar.AdventsReward.Type == RewardType.Void) OnCloseClicked();
        else Send(okButton, new AdventsCalendarClaimRewardRequest(), OnClaimed);
    }

    void OnClaimed(Response? response)
    {
        // A failed or missing answer leaves the dialog open.
        if (response is { Success: true }) CloseDialog();
    }

    void ShutDoors()
    {
        // Killed first, or a running swing would go on turning the doors after they were set back
        // to zero.
        sequence?.Kill();
        leftDoor.Rect.LocalAngles = rightDoor.Rect.LocalAngles = default;
    }

    void OpenDoors()
    {
        // The state the show starts from, set on each opening because the last show left stars on
        // and rays unfolded.
        stars.Object.Active = false;
        rays.Rect.LocalScale = new(FoldedRaysScale);
        rays.Rect.LocalAngles = new(0, 0, FoldedRaysAngle);
        var show = sequence = new Sequence()
            .Call(DoorsAt, () => SoundPlayer.LoadAndPlay("sounds/jingles/jingle_xmas", volume: JingleVolume))
            .Call(LightAt, () => stars.Object.Active = true)
            .Insert(LightAt, rays.Rect.ScaleTo(1, RaysUnfold).SetEase(Ease.OutSine))
            .Insert(LightAt, rays.Rect.TurnTo(Vector3.Zero, RaysUnfold).SetEase(Ease.OutSine));
        Swing(DoorsAt, halfOpen);
        // Starts at 0.95, the moment the first half ends, so the two turns of a door never
        // overlap.
        Swing(DoorsAt + HalfSwing, wideOpen);
        show.FadeIn(LightAt, Fade, rays, sparkleBackground).FadeIn(RewardAt, Fade, rewardImage, rewardAmountText);

        void Swing(double at, Vector3 angles) => show
            .Insert(at, leftDoor.Rect.TurnTo(angles, HalfSwing).SetEase(Ease.InOutSine))
            .Insert(at, rightDoor.Rect.TurnTo(-angles, HalfSwing).SetEase(Ease.InOutSine));
    }
}
