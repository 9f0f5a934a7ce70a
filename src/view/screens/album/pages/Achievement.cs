/*
 * Shows one achievement in the look of its status. UpdateState is the one way in: it sets icon,
 * star and opacity, then hands the words to SetText and the bar to SetProgress. Views are reused,
 * so it sets or hides each part at every call.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>An achievement on its page: what it asks for, and how far the hero has come.</summary>
public sealed class Achievement : Component
{
    const float UnavailableAlpha = 0.6f, InProgressAlpha = 0.9f;

    [Bound] SceneObject finishedGround = null!;
    [Bound] Image icon = null!;
    [Bound] Image star = null!;
    [Bound] KestroText title = null!;
    [Bound] KestroText description = null!;
    [Bound] SceneObject progressBar = null!;
    [Bound] Image fillImage = null!;
    [Bound] KestroText progressText = null!;

    public AchievementStatus Status { get; private set; }

    public void UpdateState(AchievementType type, AchievementStatus status, long progress, long goal)
    {
        Status = status;
        bool isInProgress = status == AchievementStatus.InProgress;
        bool isAvailable = isInProgress || status == AchievementStatus.Finished;
        // Finished is opaque, in progress 0.9, locked and unknown 0.6.
        Get<CanvasGroup>()!.Alpha = !isAvailable ? UnavailableAlpha : isInProgress ? InProgressAlpha : 1;
        icon.Color = isAvailable ? Color.White : ScrapbookViewHelper.ClosedChapterColor;
        icon.Sprite = isAvailable ? ContentManager.GetContent<SmallAchievementSprites>()?.GetSprite((int)type) : AlbumScreen.OverlaySprites.Unknown;
        star.Sprite = AlbumScreen.OverlaySprites.AchievementStar;
        star.Object.Active = finishedGround.Active = status == AchievementStatus.Finished;
        // A locked one keeps its title and text, though its picture is replaced.
        if (status == AchievementStatus.Unknown) title.Text = description.Text = "";
        else SetText(type);
        // A goal of 0 hides the bar for every status but InProgress.
        SetProgress(progress, isInProgress ? goal : 0);
    }

    void SetText(AchievementType type)
    {
        // Type 7 gives album_ach_007_title.
        string name = LocaProvider.Localize($"album_ach_{(int)type:D3}_title");
        title.Text = DebugPanel.IsEnabled ? $"{type.ToString("D").MakeRed()} {name}" : name;
        description.Text = LocaProvider.Localize($"album_ach_{(int)type:D3}_text", AchievementLocaHelper.GetAchievementValues(type) ?? []);
    }

    void SetProgress(long value, long max)
    {
        progressBar.Active = max > 0;
        if (max <= 0) return;
        // 30 of 120 fills a quarter from the left; more than the goal fills it no further.
        fillImage.Rect.SetAnchors(0, 0, Math.Min(1, (float)value / max), 1);
        progressText.Text = $"{value.ToNumberString()} / {max.ToNumberString()}";
    }
}
