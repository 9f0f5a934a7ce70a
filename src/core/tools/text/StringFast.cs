/*
 * Gathers a text in a char buffer, of which only the first m_bufferPos chars count. The Append
 * methods lead to Reserve, which makes room and marks the finished string as outdated, so ToString
 * makes a new one only after a change. Set starts over and fills the same buffer, and IsModified
 * lets a caller skip that work while its value is the same. Nothing here is locked, so an instance
 * must not be used by two threads at once.
 */
namespace KestroGames.Core.Tools;

/// <summary>Builds texts that are made often. The buffer is kept from one text to the next, and a text is only made when it changed.</summary>
public sealed class StringFast(int initialCapacity = 32)
{
    /// <summary>
    /// Room for the longest number, sign included: an int takes up to 11 chars, a long up to 20.
    /// </summary>
    const int IntLength = 16, LongLength = 20, FloatLength = 32;
    /// <summary>Numbers are written with so many digits.</summary>
    const double Precision = 1_000_000;
    /// <summary>
    /// Just below the largest long, because Append(float) takes its digits from a long.
    /// </summary>
    const float LargestFloat = 9.2e18f;

    char[] m_buffer = new char[initialCapacity];
    int m_bufferPos;
    /// <summary>
    /// Equals the length of m_buffer; Reserve changes the two together.
    /// </summary>
    int m_charsCapacity = initialCapacity;
    string m_stringGenerated = "";
    bool m_isStringGenerated;
    List<char>? m_replacement;
    object? m_valueControl;
    /// <summary>
    /// Kept apart from the object, so an int is compared without boxing and neither overload of
    /// IsModified sees the other's value.
    /// </summary>
    int m_valueControlInt = int.MinValue;

    public bool IsEmpty() => m_bufferPos == 0;

    public override string ToString()
    {
        if (m_isStringGenerated) return m_stringGenerated;
        m_isStringGenerated = true;
        return m_stringGenerated = new(m_buffer, 0, m_bufferPos);
    }

    /// <summary>Says whether the value is another one than at the last call: only then is there a text to build.</summary>
    public bool IsModified(int newControlValue)
    {
        if (m_valueControlInt == newControlValue) return false;
        m_valueControlInt = newControlValue;
        return true;
    }

    /// <inheritdoc cref="IsModified(int)"/>
    public bool IsModified(object? newControlValue)
    {
        if (Equals(m_valueControl, newControlValue)) return false;
        m_valueControl = newControlValue;
        return true;
    }

    public StringFast Clear()
    {
        // The old chars stay in the buffer and are overwritten later.
        m_bufferPos = 0;
        m_isStringGenerated = false;
        return this;
    }

    /// <summary>The text itself is what <see cref="ToString"/> gives back, not a copy.</summary>
    public void Set(string? text)
    {
        Clear().Append(text);
        // Has to follow Append, which marks the string as outdated.
        m_stringGenerated = text ?? "";
        m_isStringGenerated = true;
    }

    public void Set(object? value) => Set(TextOf(value));
    /// <summary>
    /// Values go through TextOf here, so a float is not shortened as in Append(float).
    /// </summary>
    public void Set<T1, T2>(T1 a, T2 b) => Clear().Append(TextOf(a)).Append(TextOf(b));
    public void Set<T1, T2, T3>(T1 a, T2 b, T3 c) => Clear().Append(TextOf(a)).Append(TextOf(b)).Append(TextOf(c));
    public void Set<T1, T2, T3, T4>(T1 a, T2 b, T3 c, T4 d) => Clear().Append(TextOf(a)).Append(TextOf(b)).Append(TextOf(c)).Append(TextOf(d));

    public void Set(params object?[] values)
    {
        Clear();
        foreach (object? value in values) Append(value);
    }

    public StringFast Append(string? text) => Append(text.AsSpan());

    public StringFast Append(ReadOnlySpan<char> text)
    {
        Reserve(text.Length);
        text.CopyTo(m_buffer.AsSpan(m_bufferPos));
        m_bufferPos += text.Length;
        return this;
    }

    public StringFast Append(char letter)
    {
        Reserve(1);
        m_buffer[m_bufferPos++] = letter;
        return this;
    }

    public StringFast Append(object? value) => Append(TextOf(value));
    public StringFast Append(int value) => Append(value, IntLength);
    public StringFast Append(long value) => Append(value, LongLength);

    /// <summary>Seven digits at most, and none that says nothing: 1.5, 3, 0.05.</summary>
    public StringFast Append(float value)
    {
        // Zero would never reach Precision, and the scaling loop would not end.
        if (value == 0) return Append('0');
        // Asked in the negative so that NaN, for which every such comparison is false, leaves here
        // along with infinities and huge values.
        if (!(MathF.Abs(value) < LargestFloat)) return Append(TextOf(value));
        double scaled = Math.Abs((double)value);
        int decimals = 0;
        // 1.5 becomes 1,500,000 with 6 decimals, then 15 with 1 once the zeros are gone. From a
        // million upwards nothing is scaled: the value is rounded to a whole number and keeps all
        // its digits.
        for (; scaled < Precision; decimals++) scaled *= 10;
        long digits = (long)Math.Round(scaled);
        for (; decimals > 0 && digits % 10 == 0; decimals--) digits /= 10;

        Reserve(FloatLength);
        // The smallest float needs 51 decimals, which makes 54 chars with zero, point and sign.
        Span<char> text = stackalloc char[64];
        int start = text.Length;
        // Fills from the end, and goes on with zeros after the digits run out: 5 with 2 decimals
        // gives 0.05.
        for (int written = 0; digits > 0 || written <= decimals; written++, digits /= 10)
        {
            if (written == decimals && written > 0) text[--start] = '.';
            text[--start] = (char)('0' + digits % 10);
        }
        if (value < 0) text[--start] = '-';
        return Append(text[start..]);
    }

    /// <summary>Every occurrence, from the left. What was put in is not searched again.</summary>
    public StringFast Replace(string? oldStr, string? newStr)
    {
        // An empty search text would match everywhere without moving on.
        if (m_bufferPos == 0 || string.IsNullOrEmpty(oldStr)) return this;
        m_replacement ??= new(32);
        var text = m_buffer.AsSpan(0, m_bufferPos);
        for (int i = 0; i < text.Length;)
        {
            if (text[i..].StartsWith(oldStr))
            {
                m_replacement.AddRange(newStr.AsSpan());
                i += oldStr.Length;
            }
            else m_replacement.Add(text[i++]);
        }
        // Negative when the text became shorter, and then no room is added.
        Reserve(m_replacement.Count - m_bufferPos);
        m_replacement.CopyTo(m_buffer);
        m_bufferPos = m_replacement.Count;
        // Emptied but kept, so the next call can use its memory again.
        m_replacement.Clear();
        m_isStringGenerated = false;
        return this;
    }

    StringFast Append(long value, int longest)
    {
        Reserve(longest);
        value.TryFormat(m_buffer.AsSpan(m_bufferPos), out int written, provider: CultureInfo.InvariantCulture);
        m_bufferPos += written;
        return this;
    }

    static string? TextOf<T>(T value) => Convert.ToString(value, CultureInfo.InvariantCulture);

    /// <summary>Before every change that needs room.</summary>
    void Reserve(int more)
    {
        // Stands before the check, since a change that fits also makes the string outdated.
        m_isStringGenerated = false;
        if (m_bufferPos + more <= m_charsCapacity) return;
        // Doubling keeps copies rare, and the sum covers a large piece: 32 chars and 100 more give
        // 132, not 64.
        m_charsCapacity = Math.Max(m_charsCapacity + more, 2 * m_charsCapacity);
        Array.Resize(ref m_buffer, m_charsCapacity);
    }
}
