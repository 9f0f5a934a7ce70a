/*
 * Shows one film with a countdown: Show opens the page, Play then loads the film into the player,
 * and OnUpdate copies the player's current picture and the seconds left onto the page.
 */
namespace KestroGames.Varnquist.App;

/// <summary>The page on which a commercial runs, with the seconds that are left and a way out.</summary>
public sealed class PracticeCinema : Component
{
    [Bound] VideoPlayer videoPlayer = null!;
    [Bound] Image filmImage = null!;
    [Bound] LocaText countdownText = null!;

    Action onClosedEarly = null!;
    int shownSeconds;

    public static PracticeCinema Show(Action onClosedEarly)
    {
        var cinema = PracticeSheet.Open<PracticeCinema>(nameof(PracticeCinema), onClosedEarly);
        cinema.onClosedEarly = onClosedEarly;
        return cinema;
    }

    public void Play(string address, Action onEnded, Action<string> onFailed)
    {
        videoPlayer.Url = address;
        videoPlayer.Volume = SoundPlayer.IsSoundEnabled ? SoundPlayer.MainVolume : 0;
        // The handlers are attached before Prepare, so an answer that comes at once is heard too.
        videoPlayer.Prepared += videoPlayer.Play;
        videoPlayer.Ended += onEnded;
        videoPlayer.Failed += onFailed;
        videoPlayer.Prepare();
    }

    public void SetPaused(bool paused)
    {
        // A film that has reached its full length is not started again on resume.
        if (paused) videoPlayer.Pause();
        else if (videoPlayer.Position < Content.Commercial.Length) videoPlayer.Play();
    }

    public void OnCloseClicked() => onClosedEarly();

    protected override void OnUpdate()
    {
        filmImage.Sprite = videoPlayer.Frame;
        filmImage.Enabled = videoPlayer.Frame != null;
        // Rounded up, so 0.2 seconds left still read as 1; a position past the length gives 0.
        int left = (int)Math.Ceiling(Math.Max(0, Content.Commercial.Length - videoPlayer.Position));
        if (left == shownSeconds) return;
        shownSeconds = left;
        countdownText.SetValues(left.ToNumberString());
    }
}
