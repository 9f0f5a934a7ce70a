/*
 * Cuts a text at each "/" and turns the pieces into an array with the reader that the subclass
 * passes in.
 */
namespace KestroGames.Varnquist.Network.Messages;

/// <summary>A list whose elements are separated by "/"; empty elements count.</summary>
public abstract class AListDataType<T> : ADataType<T[]>
{
    /// <summary>
    /// A delegate of its own, so that pieces can be read as spans without a string for each.
    /// </summary>
    protected delegate T Reader(ReadOnlySpan<char> piece);

    protected AListDataType(ReadOnlySpan<char> content, Reader read)
    {
        // One more element than separators: "1//3" gives three, and an empty text still gives one.
        var list = new T[content.Count('/') + 1];
        int next = 0;
        foreach (var piece in content.Split('/')) list[next++] = read(content[piece]);
        Value = list;
    }

    public override string ToString() =>
        "[" + string.Concat(Value!.Select(element => string.Create(CultureInfo.InvariantCulture, $"{element} "))) + "]";
}
