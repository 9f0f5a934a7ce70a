namespace KestroGames.Varnquist.View.Components;

/// <summary>Shows a hint above what it is about: a room, or the door at which its arrow points.</summary>
public sealed class DungeonHintBox : Component
{
    const float SecondsBeforeFading = 0.1f, FadeSpeed = 3;

    [Bound] CanvasGroup tutorialBox = null!;
    [Bound] LocaText tutorialTitle = null!, tutorialText = null!;
    [Bound] KestroToggle tutorialToggle = null!;

    /// <summary>Mirrored as a whole to point at the right door.</summary>
    [Bound] RectTransform arrowSide = null!;
    [Bound] Image tutorialArrow = null!;

    DotHint? shown;
    Routine? fading;

    /// <param name="pointsAt">None inside a room.</param>
    public void Show(DotHint hint, DungeonDoor pointsAt)
    {
        fading?.Stop();
        fading = null;
        shown = hint;
        tutorialTitle.TextID = hint.TitleID;
        tutorialText.TextID = hint.TextID;
        tutorialArrow.Sprite = ContentManager.GetContent<DotUISprites>()?.TutorialArrow;
        arrowSide.Object.Active = pointsAt != DungeonDoor.None;
        arrowSide.LocalScale = new(pointsAt == DungeonDoor.Right ? -1 : 1, 1, 1);
        tutorialToggle.SetIsOnSilently(false);
        tutorialBox.Alpha = 1;
        tutorialBox.Object.Active = true;
    }

    public void Hide()
    {
        if (tutorialBox.Object.Active) SoundPlayer.StopVoice();
        tutorialBox.Object.Active = false;
    }

    /// <summary>Lets the room show through, unless the box is on its way out anyway.</summary>
    public void Dim(float alpha)
    {
        if (fading == null) tutorialBox.Alpha = alpha;
    }

    public void OnTutorialCheckboxClicked()
    {
        tutorialToggle.SetIsOnSilently(true);
        if (shown != null) DotTutorial.MarkAsNotAgain(shown);
        fading ??= Run(FadeOut());
    }

    protected override void OnDisabled() => tutorialBox.Object.Active = false;

    IEnumerable<Wait> FadeOut()
    {
        yield return Wait.Seconds(SecondsBeforeFading);
        while (tutorialBox.Alpha > 0)
        {
            tutorialBox.Alpha = Math.Max(0, tutorialBox.Alpha - FadeSpeed * Time.Delta);
            yield return Wait.Frame;
        }
        Hide();
    }
}
