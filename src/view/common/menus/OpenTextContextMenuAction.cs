namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Puts a text into the clipboard, as it reads without its tags.</summary>
public sealed class OpenTextContextMenuAction(string text) : AUIAction
{
    protected override void DoExecute()
    {
        string plain = TagStripper.StripBadTags(text.Replace("<br>", "\n"));
        if (DeviceInfo.IsWebGL) JavaScriptCalls.ShowTextOverlay(plain.Replace("\n", "<br>"));
        else if (plain != "") Device.Clipboard = plain;
    }
}
