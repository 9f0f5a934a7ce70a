/*
 * Reads and prints a decimal number with a point, whatever the culture of the machine; "1.5" gives
 * 1.5, while "1,5" is no number here and gives 0.
 */
namespace KestroGames.Varnquist.Network.Messages;

public sealed class DoubleDataType : ADataType<double>
{
    public DoubleDataType(ReadOnlySpan<char> content) => Value = Read(content);

    /// <summary>The number, or 0 for a text that is none.</summary>
    internal static double Read(ReadOnlySpan<char> text) =>
        double.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out double number) ? number : 0;

    public override string ToString() => Value.ToString(CultureInfo.InvariantCulture);
}
