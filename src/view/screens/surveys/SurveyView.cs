namespace KestroGames.Varnquist.View.Components;

/// <summary>What stays while a survey goes from section to section: its title, how far it is, and the two buttons.</summary>
public sealed class SurveyView : Component
{
    [Bound] KestroText titleText = null!;
    [Bound] ProgressBar progress = null!;
    [Bound] KestroButton leftButton = null!;
    [Bound] KestroButton rightButton = null!;

    /// <summary>What the buttons take from the end of the content.</summary>
    public float ButtonSpace => rightButton.Rect.AnchoredPosition.Y + rightButton.Rect.Size.Y;

    public string Title { set => titleText.Text = value; }

    public void SetProgress(int current, int total)
    {
        progress.Max = Math.Max(1, total);
        progress.SecondaryValues = [current.ToNumberString(), total.ToNumberString()];
        progress.Set(total == 0 ? 1 : current, notify: false);
    }

    public void HideLeftButton() => leftButton.Object.Active = false;

    public void ShowLeftButton(string textID)
    {
        leftButton.Object.Active = leftButton.Interactable = true;
        leftButton.Text!.TextID = textID;
    }

    /// <param name="isInteractable">A button that is not tells what is missing.</param>
    public void ShowRightButton(string textID, bool isInteractable)
    {
        rightButton.Text!.TextID = textID;
        rightButton.Interactable = isInteractable;
        rightButton.Get<ToolTip>()!.Enabled = !isInteractable;
    }

    /// <summary>Until an answer has come.</summary>
    public void HoldRightButton() => rightButton.Interactable = false;
}
