namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Puts a text into the clipboard, as it reads without its tags.</summary>
public sealed class OpenTextContextMenuAction(string text) : AUIAction
{
    protected override void DoExecute()
    {
        string plain = TagStripper.StripBadTags(text.Replace("<br>", "\n"));
        if (plain != "") Device.Clipboard = plain;
    }
}
