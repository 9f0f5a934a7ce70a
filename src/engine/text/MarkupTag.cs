namespace KestroGames.Engine;

/// <summary>Something in angle brackets.</summary>
/// <param name="Value">What follows the name, without its quotes.</param>
/// <param name="End">Place of the closing bracket.</param>
readonly record struct MarkupTag(string Name, string Value, bool Closing, int End)
{
    /// <summary>Null when the bracket at <paramref name="start"/> begins no tag.</summary>
    public static MarkupTag? Read(string text, int start)
    {
        int end = FindEnd(text, start + 1);
        if (end < 0) return null;
        var body = text.AsSpan(start + 1, end - start - 1);
        bool closing = body.StartsWith("/");
        if (closing) body = body[1..];
        if (body.StartsWith("#")) return new("color", body.ToString(), closing, end);
        int length = 0;
        while (length < body.Length && (char.IsAsciiLetter(body[length]) || body[length] == '-')) length++;
        // Only these end a name. Whoever takes tags out of players' words relies on it.
        if (length == 0 || (length < body.Length && body[length] is not ('=' or ' ') && !body.SequenceEqual("br/"))) return null;
        string name = body[..length].ToString().ToLowerInvariant();
        var rest = body[length..].TrimEnd();
        if (rest.EndsWith("/")) rest = rest[..^1].TrimEnd();
        if (!rest.StartsWith("=")) return new(name, rest.ToString(), closing, end);
        rest = rest[1..];
        return new(name, (name is "sprite" or "font" ? rest : rest.Trim('"')).ToString(), closing, end);
    }

    /// <summary>The value of <c>name=…</c> behind the first value; that one has no name.</summary>
    public static Dictionary<string, string> Attributes(string value)
    {
        var found = new Dictionary<string, string>(StringComparer.OrdinalIgnoreCase);
        string name = "";
        for (int i = 0; i < value.Length;)
        {
            int end = value[i] == '"' ? value.IndexOf('"', i + 1) : value.IndexOf(' ', i);
            if (end < 0) end = value.Length;
            found.TryAdd(name, value[i..end].Trim('"'));
            int equals = end < value.Length ? value.IndexOf('=', end) : -1;
            if (equals < 0) break;
            name = value[(end + 1)..equals].Trim();
            i = equals + 1;
        }
        return found;
    }

    /// <summary>The closing bracket; one in quotes is none, unless the quotes never end.</summary>
    static int FindEnd(string text, int from)
    {
        bool quoted = false;
        int first = -1;
        for (int i = from; i < text.Length; i++)
        {
            char c = text[i];
            if (c == '"') quoted = !quoted;
            else if (c == '\n' || (c == '<' && !quoted)) break;
            else if (c == '>')
            {
                if (!quoted) return i;
                if (first < 0) first = i;
            }
        }
        return first;
    }
}
