/*
 * Ask ties each answer to a button, and a click leads to Choose, as do the sheet's keys.
 */
namespace KestroGames.Varnquist.View.Panels;

/// <summary>The plain page of the <see cref="PracticeSheet"/>: a text, and up to four answers.</summary>
public sealed class PracticeQuestion : Component
{
    [Bound] KestroText titleText = null!;
    [Bound] KestroText contentText = null!;
    [Bound] List<KestroButton> choiceButtons = [];

    internal void Ask(string title, string text, PracticeChoice[] choices)
    {
        titleText.Text = title;
        contentText.Text = text;
        foreach (var unused in choiceButtons.Skip(choices.Length)) unused.Object.Active = false;
        // Zip ends with the shorter list. Listeners are only added, so a page is good for one Ask.
        foreach (var (button, choice) in choiceButtons.Zip(choices))
        {
            button.Object.Name = choice.TextID;
            button.Text!.TextID = choice.TextID;
            button.Click.AddListener(() => Choose(choice));
        }
    }

    internal void Choose(PracticeChoice choice)
    {
        // Closed first, so that a page opened by the answer comes after this one is gone.
        PracticeSheet.Close(this);
        choice.Chosen?.Invoke();
    }
}
