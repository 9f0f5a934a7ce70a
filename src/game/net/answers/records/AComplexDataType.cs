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

    /// <summary>Writes the record into the game model.</summary>
    public virtual void Handle(GameModel model, Response response, string messageName) =>
        Log.Warning(GetType().Name + " not handled");

    /// <summary>Complains of changes to something that is not there.</summary>
    protected void CheckOld(object? old)
    {
        if (IsDelta && old is null) Log.Error("Insufficient data to set Item. oldItem is null.");
    }
}
