/*
 * Strips the reply prefixes from a subject while counting them, then puts one back with the count
 * raised by one.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The subject of an answer. Prefixes are counted, not stacked: "Re: Soup", "2xRe: Soup", "3xRe: Soup".</summary>
public static class ReplySubject
{
    const int MostDigits = 4;

    public static string To(Message message) => AddReplyPrefix(
        message.Type == MessageType.Player ? message.Subject : MailLocaHelper.LocalizeSubject(message, showPrefixIcon: false).RemoveTags(),
        LocaProvider.Localize("reply_prefix").TrimEnd());

    public static string AddReplyPrefix(string title, string prefix)
    {
        int count = 0;
        for (; prefix != "" && title.HasPrefix(prefix); count++) title = After(prefix.Length);
        // For "2xRe: Soup" and "Re:", "xRe:" is found at 1, the count is 2 and five characters go,
        // which gives "3xRe: Soup". If no number stands before it, the count stays 0.
        if (count == 0 && title.IndexOf("x" + prefix, StringComparison.Ordinal) is >= 1 and <= MostDigits and var at
            && int.TryParse(title[..at], out count)) title = After(at + 1 + prefix.Length);
        return count == 0 ? $"{prefix} {title}" : $"{count + 1}x{prefix} {title}";

        string After(int length) => title[length..] is [' ', .. var rest] ? rest : title[length..];
    }
}
