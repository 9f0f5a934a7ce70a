namespace KestroGames.Varnquist.Network.Messages;

/// <summary>A text as it came, its "$" codes still in it.</summary>
public sealed class StringDataType : ADataType<string>
{
    public StringDataType(string value) => Value = value;

    public override string ToString() => Value!;
}
