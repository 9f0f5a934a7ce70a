using System.Collections;
using System.Text;

namespace KestroGames.Varnquist.Network.Messages;

/// <summary>One value of a server answer: a number, a text, a list of either, or a wire record.</summary>
public abstract class ADataType
{
    /// <summary>The value as <typeparamref name="T"/>, or its default when this is a value of another kind.</summary>
    public T? As<T>() => this is ADataType<T> typed ? typed.Value : default;
}

/// <summary>An answer value that holds a <typeparamref name="T"/>.</summary>
public abstract class ADataType<T> : ADataType
{
    public T? Value { get; set; }

    public static implicit operator T?(ADataType<T>? data) => data is null ? default : data.Value;

    /// <summary>All that a record was given, for the log.</summary>
    public override string ToString()
    {
        var type = GetType();
        var text = new StringBuilder("{\n");
        foreach (var property in type.GetProperties())
            if (property.CanWrite && property.Name != nameof(Value)) Add(property.Name, property.GetValue(this));
        foreach (var field in type.GetFields()) Add(field.Name, field.GetValue(this));
        return text.Append('}').ToString();

        void Add(string name, object? value) => text.Append(name).Append(" = ").Append(Show(value)).Append(",\n");
    }

    static string Show(object? value) => value switch
    {
        null => "null",
        string text => text,
        IEnumerable list => "[" + string.Join(", ", list.Cast<object?>().Select(Show)) + "]",
        _ => Convert.ToString(value, CultureInfo.InvariantCulture) ?? "",
    };
}
