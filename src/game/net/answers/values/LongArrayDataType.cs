/*
 * Reads a list of whole numbers, each piece by LongDataType.Read.
 */
namespace KestroGames.Varnquist.Network.Messages;

public sealed class LongArrayDataType(ReadOnlySpan<char> content) : AListDataType<long>(content, LongDataType.Read);
