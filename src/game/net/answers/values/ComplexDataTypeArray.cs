namespace KestroGames.Varnquist.Network.Messages;

/// <summary>Several records of one type in one message.</summary>
public sealed class ComplexDataTypeArray<T> : ADataType<T[]> where T : AComplexDataType
{
    public ComplexDataTypeArray(T[] records) => Value = records;

    public T[] DataTypes => Value!;

    public override string ToString() => "[" + string.Concat(DataTypes.Select(record => record + "\n")) + "]";
}
