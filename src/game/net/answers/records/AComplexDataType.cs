namespace KestroGames.Varnquist.Network.Messages;

/// <summary>
/// A wire record: a "/"-separated list of numbers and texts whose meaning is fixed by position. Each field carries
/// its place; <see cref="RecordReader"/> fills it and <see cref="RecordWriter"/> writes it. A field that the
/// message did not name is null, and handlers leave what it stands for as it is.
/// </summary>
public abstract class AComplexDataType : ADataType<AComplexDataType>
{
    /// <summary>Whether the message is about the own player.</summary>
    public bool IsOwn { get; set; }

    /// <summary>Whether the message named only the fields that changed.</summary>
    public bool IsDelta { get; internal set; }

    /// <summary>The number of list entries that the record has.</summary>
    public abstract int LongSize { get; }

    public virtual int ByteSize => 4 * LongSize;

    /// <param name="isDelta">Whether the text holds mere changes.</param>
    public static T CreateComplexDataType<T>(ReadOnlySpan<char> content, bool isDelta) where T : AComplexDataType, new()
    {
        var record = new T();
        record.ParseFromString(content, isDelta);
        return record;
    }

    /// <summary>Several records, each taking an equal share of the entries; none when there are fewer entries than records.</summary>
    public static ComplexDataTypeArray<T> CreateComplexDataTypeArray<T>(ReadOnlySpan<char> contentString, int amount) where T : AComplexDataType, new() =>
        new(RecordReader.ParseAll<T>(contentString, amount));

    public void ParseFromString(ReadOnlySpan<char> content, bool isDelta) => RecordReader.Parse(this, content, isDelta);

    /// <summary>Writes the record into the game model.</summary>
    public virtual void Handle(GameModel model, Response response, string messageName) =>
        Log.Warning(GetType().Name + " not handled");

    /// <summary>Complains of changes to something that is not there.</summary>
    protected void CheckOld(object? old)
    {
        if (IsDelta && old is null) Log.Error("Insufficient data to set Item. oldItem is null.");
    }
}
