/*
 * Draws one calendar door from its number, its reward and its state. Setup has to come first,
 * because setting State picks the background from the sprites stored there. Each change of State
 * redraws the door and restarts its motion, and only a claimable door in an active hierarchy
 * moves. Every tween has this entry as its target, so ClearAnimations can end them all at once.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>One door of the login calendar.</summary>
public sealed class DailyLoginEntry : Component
{
    const float ClaimableScale = 1.065f, Swing = 10, ContentScale = 1.3f, NumberScale = 1.25f, Punch = 1.2f;
    const double SwingSeconds = 1.5, PunchSeconds = 0.75;

    static readonly Color pastTint = new(0.5f, 0.5f, 0.5f);

    [Bound] Image background = null!;
    [Bound] Image numberImage = null!;
    [Bound] Image checkMarkImage = null!;
    [Bound] Image contentImage = null!;
    [Bound] KestroText contentText = null!;

    DailyLoginSprites sprites = null!;

    public DailyLoginReward Reward { get; private set; }
    public Sprite? ContentSprite => contentImage.Sprite;

    public DailyLoginEntryState State
    {
        get;
        set
        {
            field = value;
            // Runs even when the value stays the same, so setting State again also refreshes the
            // look and ends a claim animation.
            ShowState();
            Animate();
        }
    }

    bool IsClaimable => State == DailyLoginEntryState.Claimable;

    public void Setup(int number, DailyLoginSprites doorSprites, DailyLoginReward reward)
    {
        sprites = doorSprites;
        Reward = reward;
        // Numbers count from 1 and the list from 0, so day 1 takes picture 0; a day beyond the
        // list gets null.
        numberImage.Sprite = sprites.DoorNumbers.ElementAtOrDefault(number - 1);
        DailyTasksHelper.SetDailyLoginRewardIcon(reward, contentImage, contentText);
        contentText.Object.Active = contentText.Text != "";
    }

    public void ShowClaimAnimation()
    {
        checkMarkImage.Object.Active = true;
        // Setting State kills this punch too, as it shares the target, so the state has to be set
        // before this is called.
        checkMarkImage.Rect.PunchScale(new(Punch), PunchSeconds, vibrato: 5, elasticity: 0.75f).SetTarget(this);
    }

    /// <summary>
    /// A state set while the door was inactive started no motion, and disabling ended any that ran,
    /// so it begins here.
    /// </summary>
    protected override void OnEnabled() => Animate();

    protected override void OnDisabled() => ClearAnimations();

    void ShowState()
    {
        background.Sprite = State switch
        {
            DailyLoginEntryState.Claimed => sprites.DoorOpened,
            DailyLoginEntryState.LastClaimed or DailyLoginEntryState.Claimable => sprites.DoorCanOpen,
            DailyLoginEntryState.NotClaimed => sprites.DoorClosed,
            _ => background.Sprite,
        };
        Rect.LocalScale = new(IsClaimable ? ClaimableScale : 1);
        // None counts as past and is dimmed, though it leaves the background as it was and shows
        // no check mark.
        bool isPast = State is DailyLoginEntryState.None or DailyLoginEntryState.Claimed;
        numberImage.Color = contentImage.Color = contentText.Color = isPast ? pastTint : Color.White;
        background.Material = numberImage.Material = contentImage.Material = IsClaimable ? MaterialProvider.Glint : MaterialProvider.DefaultUI;
        checkMarkImage.Object.Active = State is DailyLoginEntryState.Claimed or DailyLoginEntryState.LastClaimed;
    }

    void Animate()
    {
        ClearAnimations();
        if (!IsClaimable || !Object.ActiveInHierarchy) return;
        // Starts at -10 so that the yoyo swings evenly to 10 and back, 1.5 seconds each way.
        contentImage.Rect.LocalAngles = new(0, 0, -Swing);
        Repeat(contentImage.Rect.TurnTo(new(0, 0, Swing), SwingSeconds));
        Repeat(contentImage.Rect.ScaleTo(ContentScale, SwingSeconds));
        Repeat(numberImage.Rect.ScaleTo(NumberScale, SwingSeconds));

        void Repeat(Tween motion) => motion.SetEase(Ease.InOutSine).SetLoops(-1, Loop.Yoyo).SetTarget(this);
    }

    void ClearAnimations()
    {
        // Killed tweens stop midway, so scales and angle go back to rest; otherwise the next
        // motion would start from a crooked pose.
        Tween.KillAll(this);
        contentImage.Rect.LocalScale = numberImage.Rect.LocalScale = checkMarkImage.Rect.LocalScale = Vector3.One;
        contentImage.Rect.LocalAngles = default;
    }
}
