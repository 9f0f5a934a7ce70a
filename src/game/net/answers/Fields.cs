namespace KestroGames.Varnquist.Network.Responses;

/// <summary>The fields of one text entry. Beyond the last, texts are empty and numbers 0.</summary>
public readonly struct Fields(string[] pieces)
{
    public int Count => pieces.Length;

    /// <summary>A field with its "$" codes turned back, such as a name.</summary>
    public string Text(int index) => Lines(index).OnOneLine();

    /// <summary>The same for a text that may have several lines.</summary>
    public string Lines(int index) => Raw(index).UnescapeString();

    public string Raw(int index) => index < pieces.Length ? pieces[index] : "";

    /// <summary>A field as a number; 0 for a text that is none.</summary>
    public long Number(int index) => LongDataType.Read(Raw(index));

    public int Int(int index) => ResponseHelper.AsInt(Number(index));

    public bool IsNumber(int index) => long.TryParse(Raw(index), CultureInfo.InvariantCulture, out _);
}
