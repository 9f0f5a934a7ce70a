/*
 * Holds a ready short, which it prints alike in every culture.
 */
namespace KestroGames.Varnquist.Network.Messages;

public sealed class ShortDataType : ADataType<short>
{
    public ShortDataType(short value) => Value = value;

    public override string ToString() => Value.ToString(CultureInfo.InvariantCulture);
}
