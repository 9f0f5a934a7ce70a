/*
 * Takes a film through its stages by fading canvas groups. Open resets the view and activates it,
 * and OnEnabled then fades it in and calls the stored action. Play fades in the film's layer
 * before the player starts, OnLateUpdate copies its frames into the image, and Skip fades
 * everything out and closes the view. The field active holds the running fade of the film or the
 * buttons; Play, Pause, ToggleButtons and Skip stop it before they go on.
 */
namespace KestroGames.Core.UI;

/// <summary>The full-screen video view: a still picture first, then the film, with buttons that go away while it plays.</summary>
public class VideoPlayerUI : Component
{
    [Bound] SceneObject parentCanvas = null!;
    [Bound] CanvasGroup canvasGroup = null!;
    [Bound] CanvasGroup previouslyCanvasGroup = null!;
    [Bound] CanvasGroup videoCanvasGroup = null!;
    [Bound] CanvasGroup buttonCanvasGroup = null!;
    [Bound] VideoPlayer videoPlayer = null!;
    [Bound] Image rawImage = null!;
    [Bound] KestroButton videoSkipButton = null!;
    [Bound] KestroButton playButton = null!;
    [Bound] KestroButton pauseButton = null!;
    [Bound] Image previouslyImage = null!;

    Routine? active;
    Action? afterPlayerFadeInAction;
    bool isSkipping;

    /// <summary>Seconds that the buttons stay while the film plays.</summary>
    public float VisibilityDuration { get; set; } = 3;
    public float FadeDuration { get; set; } = 3;

    public VideoPlayer Player => videoPlayer;
    public KestroButton SkipButton => videoSkipButton;
    public KestroButton PlayButton => playButton;
    public KestroButton PauseButton => pauseButton;
    public Image PreviouslyImage => previouslyImage;
    public static bool IsPortrait => ScreenManager.IsPortrait;

    /// <param name="action">Once the view has faded in.</param>
    public void Open(Action? action)
    {
        afterPlayerFadeInAction = action;
        active = null;
        isSkipping = false;
        canvasGroup.Alpha = videoCanvasGroup.Alpha = 0;
        previouslyCanvasGroup.Alpha = buttonCanvasGroup.Alpha = 1;
        canvasGroup.BlocksPointer = videoCanvasGroup.BlocksPointer = true;
        previouslyCanvasGroup.Object.Active = true;
        Offer(videoSkipButton, true);
        OfferPlay(true);
        rawImage.Enabled = false;
        videoPlayer.Stop();
        videoPlayer.Volume = SoundPlayer.IsSoundEnabled ? SoundPlayer.MainVolume : 0;
        parentCanvas.Active = true;
        // OnEnabled starts the fade from here, so the alpha values and the action have to be set
        // before.
        Object.Active = true;
    }

    public void Play()
    {
        OfferPlay(false);
        active?.Stop();
        active = Run(Fade(videoCanvasGroup, 1, 0, () =>
        {
            HideButtons(delay: false);
            if (videoPlayer.IsPrepared) videoPlayer.Play();
        }));
    }

    public void Pause()
    {
        OfferPlay(true);
        // Comes before ShowButtons, which reads IsPlaying to choose between the play and pause
        // buttons and to decide whether they go away again.
        videoPlayer.Pause();
        active?.Stop();
        ShowButtons();
    }

    public void ToggleButtons()
    {
        active?.Stop();
        // Any alpha above 0 counts as visible, so a call in the middle of a fade hides the buttons
        // while the film plays.
        if (buttonCanvasGroup.Alpha > 0 && videoPlayer.IsPlaying) HideButtons(delay: false);
        else ShowButtons();
    }

    public void ShowButtons()
    {
        Offer(videoSkipButton, true);
        OfferPlay(!videoPlayer.IsPlaying);
        active = Run(Fade(buttonCanvasGroup, 1, 0, () =>
        {
            buttonCanvasGroup.Alpha = 1;
            // Asked only when the fade is over: a film that has ended by then keeps its buttons.
            if (videoPlayer.IsPlaying) HideButtons(delay: true);
        }));
    }

    public void HideButtons(bool delay) => active = Run(Fade(buttonCanvasGroup, 0, delay ? VisibilityDuration : 0, () =>
    {
        buttonCanvasGroup.Alpha = 0;
        // Until here the buttons can still be used, through the delay and the fade.
        foreach (var button in new[] { videoSkipButton, playButton, pauseButton }) Offer(button, false);
        active = null;
    }));

    /// <param name="action">At once, before the view fades out.</param>
    public void Skip(Action? action)
    {
        // The flag stays set until the next Open, so a second click neither repeats the action nor
        // starts another fade.
        if (isSkipping) return;
        active?.Stop();
        isSkipping = true;
        action?.Invoke();
        Run(Fade(canvasGroup, 0, 0, () =>
        {
            videoPlayer.Stop();
            parentCanvas.Active = false;
            Object.Active = false;
        }));
    }

    protected override void OnEnabled() => Run(Fade(canvasGroup, 1, 0, () => afterPlayerFadeInAction?.Invoke()));

    protected override void OnDisabled()
    {
        afterPlayerFadeInAction = null;
        canvasGroup.BlocksPointer = videoCanvasGroup.BlocksPointer = false;
    }

    protected override void OnLateUpdate()
    {
        // While the position is 0 the still picture stays; the first frame after that takes its
        // place.
        if (!videoPlayer.IsPlaying || videoPlayer.Position == 0) return;
        rawImage.Sprite = videoPlayer.Frame;
        rawImage.Enabled = true;
        previouslyCanvasGroup.Object.Active = false;
    }

    /// <summary>
    /// Of the goal only its sign counts: above 0 the group goes to 1, otherwise to 0. It does not
    /// jump when it starts halfway: from 0.4, fading in waits until the share passes 0.4, and
    /// fading out until it passes 0.6.
    /// </summary>
    IEnumerable<Wait> Fade(CanvasGroup group, float goal, float delay, Action done)
    {
        if (delay > 0) yield return Wait.Seconds(delay);
        float start = group.Alpha;
        foreach (float share in Stepper.Shares(FadeDuration))
        {
            group.Alpha = goal > 0 ? MathF.Max(share, start) : MathF.Min(start, 1 - share);
            yield return Stepper.Pause;
        }
        done();
    }

    void OfferPlay(bool play)
    {
        Offer(playButton, play);
        Offer(pauseButton, !play);
    }

    static void Offer(KestroButton button, bool offered)
    {
        button.Interactable = offered;
        button.Object.Active = offered;
    }
}
