namespace KestroGames.Core.Loca;

/// <summary>Turns the markup of the language files into tags of the text renderer.</summary>
public static class VQRichTextHelper
{
    public static string CorrectRichTextStatic(string s) => s;

    public static string CorrectRichText(string s, LocaSettings settings) => s;
}
