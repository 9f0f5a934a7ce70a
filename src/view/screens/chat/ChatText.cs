namespace KestroGames.Varnquist.View.Components;

/// <summary>Writes lines of the chat. Whatever players typed is data here: it becomes neither markup nor a line of its own.</summary>
public static class ChatText
{
    const string ActionStart = "/me ";
    const int ArmsDigits = 22;

    /// <summary>Where the text begins, also in its further rows.</summary>
    public static string TimestampTab => ScreenManager.IsPortrait ? "<pos=140>" : "<pos=86>";

    static string Hanging => ScreenManager.IsPortrait ? "<indent=148>" : "<indent=106>";

    /// <summary>Said to the whole guild.</summary>
    public static string GuildLine(string time, string sender, string text)
    {
        string start = Start(time, sender, "#FFD960");
        if (text.HasPrefix(GuildSuggestCOACommand.Mark) && text[GuildSuggestCOACommand.Mark.Length..] is var arms && IsArms(arms))
            return $"{start} <color=#F0F082><link=\"showcoa:{arms}\"><b><u>{LocaProvider.Localize("chat_coa_suggested")}</u></b></link></color></indent>";
        return start + Spoken(text, "#F0F082", "#F0C042");
    }

    /// <summary>Said to the player alone, or by him to somebody.</summary>
    public static string Whisper(string time, string sender, string text) => Start(time, sender, "#FF00FF") + Spoken(text, "#FFDDFF", "#FF88FF");

    /// <summary>A click on the name begins a whisper.</summary>
    public static string PlayerNameWithLink(string name) =>
        LinkCreator.ToNameLink($"sendpm:{EncodeSpaces(name.StartsWith('@') ? name[1..] : name)}", name).Bold();

    /// <summary>A name without blanks, as links and the "@" of whispers need it.</summary>
    public static string EncodeSpaces(string name) => name.Replace('_', '#').Replace(' ', '_');

    public static string DecodeSpaces(string name) => name.Replace('_', ' ').Replace('#', '_');

    /// <summary>
    /// Players' words as they were typed, with addresses to click and faces. Breaks become blanks: nobody writes lines in somebody else's name.
    /// </summary>
    public static string Readable(string text) => LinkCreator.FromPlayer(text, word => Enlarged(EmoteProvider.EmotesToSprites(word)));

    /// <summary>As high as small letters, a face would not be told from another.</summary>
    public static string Enlarged(string emotes) => emotes.Replace("<sprite=", "<size=135%><sprite=").Replace("\" index=0>", "\" index=0></size>");

    static string Start(string time, string sender, string color) =>
        $"<color=#FFFFFF>{RichText.Escape(time)}{TimestampTab}</color>{Hanging}<color={color}>{PlayerNameWithLink(sender)}</color>";

    static string Spoken(string text, string actionColor, string color) => (text.HasPrefix(ActionStart)
        ? $" <color={actionColor}>{Readable(text[ActionStart.Length..])}</color>"
        : $"<color=#94782B>:</color> <color={color}>{Readable(text)}</color>") + "</indent>";

    static bool IsArms(string text) => text.Length == ArmsDigits && text.All(char.IsAsciiHexDigit);
}
