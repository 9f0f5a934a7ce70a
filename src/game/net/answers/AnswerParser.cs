/*
 * Turns each part of an answer into a typed value and stores it in the Response under its
 * lower-case name. Response.Parse splits the text and calls ReadPart, which cuts the head into
 * name, tag and count, and then picks the reader by name first and by tag second. A part that
 * breaks the grammar is dropped without an error, so the rest of the answer is still read.
 */
using System.Collections.Frozen;

namespace KestroGames.Varnquist.Network.Responses;

/// <summary>
/// The grammar of an answer: parts joined by "&amp;", each a name with an optional type tag and count, ":" and the
/// value, as in "fortressprice.fortressprice(12):…". A name that begins with "#" brings changes only.
/// </summary>
static class AnswerParser
{
    /// <summary>Always one text, whatever their tag.</summary>
    static readonly FrozenSet<string> texts = FrozenSet.Create(
        "sessionid", "cryptoid", "cryptokey", "country", "need", "tutorial_game_entry", "owngroupattack",
        "othergroupattack", "owngroupdefense", "othergroupdefense", "mailinvoice", "vqhomeid", "vqhomelink",
        "helpshiftauthtoken");

    /// <summary>Always a list of texts.</summary>
    static readonly FrozenSet<string> textLists = FrozenSet.Create(
        "circusrankingday", "circusrankingtotal", "circusdailyrankingbracketsloot", "circustotalrankingbracketsloot",
        "wbrankingworld", "wbrankinginternational", "wbrankingworldbracketsloot", "wbrankinginternationalbracketsloot",
        "wbrankingfighter", "wbtower", "gtraidparticipants", "gtraidparticipantsyesterday", "pendingrewards",
        "usersettings", "preregister");

    static readonly FrozenSet<string> secrets = FrozenSet.Create("sessionid", "cryptoid", "cryptokey", "helpshiftauthtoken", "twitchtoken", "vqhomelink");

    /// <summary>An answer for the log.</summary>
    public static string WithoutSecrets(string answer) =>
        string.Join('&', answer.Split('&').Where(part => !secrets.Contains(part.Split(':', '.', '(')[0].ToLowerInvariant())));

    public static void ReadPart(Response response, ReadOnlyMemory<char> part)
    {
        var text = part.Span;
        int colon = text.IndexOf(':');
        // Drops a part without a colon or with nothing before it; an empty value is allowed.
        if (colon < 1) return;
        var head = text[..colon];
        var value = text[(colon + 1)..];

        int point = head.IndexOf('.');
        var nameText = point < 0 ? head : head[..point];
        var tagText = point < 0 ? default : head[(point + 1)..];
        // Only the piece up to a second point counts as the tag: "a.b.c:" has the tag "b".
        if (tagText.IndexOf('.') is >= 0 and var end) tagText = tagText[..end];

        int count = 0;
        // Name and tag share one count, and the tag's wins if both have one. In
        // "fortressprice.fortressprice(12)" the name leaves it at 0 and the tag sets it to 12.
        if (!TakeCount(ref nameText, ref count) || !TakeCount(ref tagText, ref count)) return;
        bool isDelta = nameText.StartsWith('#');
        // Without its "#" a delta is stored under the same name as the full message, so the later
        // of the two in an answer replaces the earlier.
        string name = Lower(nameText).Replace("#", "");
        if (name.Length == 0) return;

        // Names are tested before tags. Only the last branch hands over the raw part, so fixed
        // texts and text lists are missing from RawMessages.
        if (name == "error") response.Fail(value.ToString());
        else if (name == "success") response.Succeed();
        else if (texts.Contains(name)) response.Add(name, new StringDataType(value.ToString()));
        else if (textLists.Contains(name)) response.Add(name, new StringArrayDataType(value));
        else response.Add(name, ReadValue(TagOf(name, Lower(tagText), isDelta), value, count, isDelta), part);
    }

    /// <summary>Cuts a count such as "(12)" off a name; false when the count makes the part void.</summary>
    static bool TakeCount(ref ReadOnlySpan<char> text, ref int count)
    {
        int open = text.LastIndexOf('(');
        int close = text.LastIndexOf(')');
        if (open < 0 || close < 0) return true;
        // "(0)", "()" and "(x)" make the part void, whereas a name without a full pair of brackets
        // passes unchanged.
        if (close < open || !int.TryParse(text[(open + 1)..close], CultureInfo.InvariantCulture, out count) || count == 0) return false;
        text = text[..open];
        return true;
    }

    /// <summary>
    /// Without the first case, an untagged "#ownplayersave" would be read as plain numbers.
    /// </summary>
    static string TagOf(string name, string tag, bool isDelta) => tag switch
    {
        "" when isDelta && name == "ownplayersave" => "playersave",
        "idlegame" => "idlesave",
        _ => tag,
    };

    static ADataType? ReadValue(string tag, ReadOnlySpan<char> value, int count, bool isDelta)
    {
        // An untagged "3/4/5" is a list even without a count, but in a delta only a count above 0
        // makes one. Texts ignore this flag, so a slash never splits them.
        bool isList = count > 0 || (!isDelta && value.Contains('/'));
        return tag switch
        {
            "s" or "r" => count != 0 ? new StringArrayDataType(value) : new StringDataType(value.ToString()),
            "d" => isList ? new DoubleArrayDataType(value) : new DoubleDataType(value),
            "" => isList ? new LongArrayDataType(value) : new LongDataType(value),
            _ when count != 0 => ComplexDataTypeHelper.CreateComplexDataTypeArray(tag, value, count),
            _ => ComplexDataTypeHelper.CreateComplexDataType(tag, value, isDelta),
        };
    }

    /// <summary>
    /// Invariant lowering keeps the names equal under every culture, such as Turkish with its own
    /// "i".
    /// </summary>
    static string Lower(ReadOnlySpan<char> text)
    {
        if (text.IsEmpty) return "";
        return string.Create(text.Length, text, static (lower, text) => text.ToLowerInvariant(lower));
    }
}
