/*
 * Reads a list of decimal numbers, each piece by DoubleDataType.Read.
 */
namespace KestroGames.Varnquist.Network.Messages;

public sealed class DoubleArrayDataType(ReadOnlySpan<char> content) : AListDataType<double>(content, DoubleDataType.Read);
