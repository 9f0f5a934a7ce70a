/*
 * Keeps a list's pieces as plain strings, with no further conversion.
 */
namespace KestroGames.Varnquist.Network.Messages;

public sealed class StringArrayDataType(ReadOnlySpan<char> content) : AListDataType<string>(content, piece => piece.ToString());
