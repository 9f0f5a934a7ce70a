/*
 * Turns a text from a template into a value of a given type, or reports that it cannot. TryRead
 * picks the way: enums are parsed by name, known types go through the table of readers, and other
 * types through a public constructor that takes one string. The helpers below it split compound
 * texts at blanks and throw a FormatException on bad input, which TryRead turns into false.
 * Materials call TryRead again for each of their values.
 */
using System.Globalization;

namespace KestroGames.Engine;

/// <summary>Turns written values into those of a member's type.</summary>
static class ValueReader
{
    /// <summary>
    /// Readers may throw; TryRead catches what a malformed text raises. An empty text gives null
    /// for a sprite or a sound, and that counts as read.
    /// </summary>
    static readonly Dictionary<Type, Func<string, object?>> readers = new()
    {
        [typeof(string)] = text => text,
        [typeof(bool)] = text => bool.Parse(text),
        [typeof(int)] = text => int.Parse(text, NumberStyles.Integer, CultureInfo.InvariantCulture),
        [typeof(long)] = text => long.Parse(text, NumberStyles.Integer, CultureInfo.InvariantCulture),
        [typeof(float)] = text => Number(text),
        [typeof(double)] = text => double.Parse(text, NumberStyles.Float, CultureInfo.InvariantCulture),
        [typeof(char)] = text => text.Single(),
        [typeof(Vector2)] = text => new Vector2(Numbers(text, 2)),
        [typeof(Vector3)] = text => new Vector3(Numbers(text, 3)),
        [typeof(Vector4)] = text => new Vector4(Numbers(text, 4)),
        [typeof(Area)] = text => ReadArea(text),
        [typeof(Color)] = text => Color.Parse(text),
        [typeof(Sprite)] = text => text == "" ? null : Sprite.Named(text),
        [typeof(SpriteBlock)] = SpriteBlock.Named,
        [typeof(Material)] = ReadMaterial,
        [typeof(AudioClip)] = text => text == "" ? null : new AudioClip(text, () => ContentSource.Current.Sounds(text) ?? new SoundData([])),
        [typeof(Font)] = text => Font.Named(text),
        [typeof(Curve)] = text => new Curve(Keys(text).ToArray()),
        [typeof(Gradient)] = ReadGradient,
    };

    /// <summary>False when the text is no such value. Other types read themselves if they can be made from a text.</summary>
    public static bool TryRead(Type type, string text, out object? value)
    {
        // The table knows int but not int?, so the wrapper is taken off first. An empty text does
        // not become null by this: for int? it fails as it does for int.
        type = Nullable.GetUnderlyingType(type) ?? type;
        value = null;
        // Blanks become the commas that Enum.TryParse expects between names, so "A B" is read as
        // "A,B" and gives both flags combined.
        if (type.IsEnum) return Enum.TryParse(type, text.Replace(' ', ','), ignoreCase: true, out value);
        var own = readers.ContainsKey(type) ? null : type.GetConstructor([typeof(string)]);
        if (own == null && !readers.ContainsKey(type)) return false;
        try
        {
            // A constructor's own exception arrives wrapped as TargetInvocationException, and
            // Single throws InvalidOperationException unless the text has exactly one character.
            // Hence the odd mix in the filter below; other exceptions pass through to the caller.
            value = own == null ? readers[type](text) : own.Invoke([text]);
            return true;
        }
        catch (Exception e) when (e is FormatException or OverflowException or InvalidOperationException or System.Reflection.TargetInvocationException)
        {
            return false;
        }
    }

    /// <summary>
    /// The invariant culture keeps the point as decimal sign on every machine.
    /// </summary>
    public static float Number(string text) => float.Parse(text, NumberStyles.Float, CultureInfo.InvariantCulture);

    /// <summary>Numbers divided by blanks; a single one stands for all.</summary>
    public static float[] Numbers(string text, int count)
    {
        string[] words = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        // An empty text has no words and fails here too, as does "1 2" where four numbers are
        // wanted.
        if (words.Length != 1 && words.Length != count) throw new FormatException();
        float[] numbers = new float[count];
        // With count 4, "5" gives 5 5 5 5.
        for (int i = 0; i < count; i++) numbers[i] = Number(words[words.Length == 1 ? 0 : i]);
        return numbers;
    }

    static Area ReadArea(string text)
    {
        float[] n = Numbers(text, 4);
        return new(n[0], n[1], n[2], n[3]);
    }

    /// <summary>"0:0 0.5:1 1:0".</summary>
    static IEnumerable<(float, float)> Keys(string text)
    {
        foreach (string key in text.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            int colon = key.IndexOf(':');
            // A key without a colon stands at 0, so "1" becomes (0, 1). Being an iterator, this
            // throws only while the caller's ToArray runs, still inside TryRead's try block.
            yield return colon < 0 ? (0, Number(key)) : (Number(key[..colon]), Number(key[(colon + 1)..]));
        }
    }

    /// <summary>A name and values for its keys: "Hsv _HueShift:120 _Sat:0.5".</summary>
    static Material? ReadMaterial(string text)
    {
        string[] words = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        if (words.Length == 0) return null;
        if (!Materials.Names.Contains(words[0])) throw new FormatException();
        var material = Material.Named(words[0]);
        foreach (string word in words.Skip(1))
        {
            int colon = word.IndexOf(':');
            if (colon < 0 || !material.Has(word[..colon])) throw new FormatException();
            // The value a key already holds decides how its text is read; a key that holds null is
            // taken for a sprite.
            var type = material.Get<object?>(word[..colon])?.GetType() ?? typeof(Sprite);
            // One bad value makes the whole material fail.
            if (!TryRead(type, word[(colon + 1)..], out object? value)) throw new FormatException();
            material.Set(word[..colon], value);
        }
        return material;
    }

    /// <summary>"0:#FFFFFF 1:#FF000000".</summary>
    static Gradient ReadGradient(string text)
    {
        var gradient = new Gradient();
        foreach (string key in text.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            int colon = key.IndexOf(':');
            // Without a colon the index is -1, so the slice starts at 0 and the whole key is the
            // colour, placed at 0.
            gradient.Colors.Add((colon < 0 ? 0 : Number(key[..colon]), Color.Parse(key[(colon + 1)..])));
        }
        return gradient;
    }
}
