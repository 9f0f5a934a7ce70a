/*
 * Holds one byte that the caller has already read; nothing is parsed here.
 */
namespace KestroGames.Varnquist.Network.Messages;

public sealed class ByteDataType : ADataType<byte>
{
    public ByteDataType(byte value) => Value = value;

    public override string ToString() => Value.ToString();
}
