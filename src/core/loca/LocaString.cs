namespace KestroGames.Core.Loca;

/// <summary>One text of a language. Its markup is converted when it is first asked for.</summary>
public sealed class LocaString(string textID, string text)
{
    public string TextID { get; } = textID;
    public string Text { get; private set; } = text;
    public bool IsRichTextCorrected { get; private set; }

    public void UpdateWithRichTextCorrection(string converted)
    {
        Text = converted;
        IsRichTextCorrected = true;
    }
}
