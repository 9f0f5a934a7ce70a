/*
 * Parses a number culture-independently. Text with blanks or separators, or beyond the range of
 * long, gives 0, just as a real "0" does.
 */
namespace KestroGames.Varnquist.Network.Messages;

public sealed class LongDataType : ADataType<long>
{
    public LongDataType(ReadOnlySpan<char> content) => Value = Read(content);

    /// <summary>The number, or 0 for a text that is none.</summary>
    internal static long Read(ReadOnlySpan<char> text) =>
        long.TryParse(text, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out long number) ? number : 0;

    public override string ToString() => Value.ToString(CultureInfo.InvariantCulture);
}
