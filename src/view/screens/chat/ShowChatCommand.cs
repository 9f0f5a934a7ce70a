namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Shows or hides the chat.</summary>
/// <param name="insertText">Begins the player's line. Empty: what he has begun himself stays.</param>
public sealed class ShowChatCommand(bool show, string insertText = "") : AUIAction
{
    protected override void DoExecute()
    {
        if (ConsoleController.Instance is not { } console) return;
        if (!show)
        {
            console.Hide();
            return;
        }
        console.Show();
        if (insertText != "") console.SetInput(insertText);
    }
}
