/*
 * Describes through reflection what a template can set on a class. Of collects the settable fields
 * and properties of a type and its bases, and Find and FindBound pick one by name. The Member they
 * return then reads, writes or appends on any owner of that class. Results of Of and Find are kept
 * for the life of the program.
 */
using System.Collections;
using System.Reflection;

namespace KestroGames.Engine;

/// <summary>A field or property that a template can set: a public one, or one marked <see cref="BoundAttribute"/>.</summary>
sealed class Member
{
    /// <summary>
    /// Reflection hides the private members of a base class from a derived type. With DeclaredOnly
    /// a caller walks the levels itself, sees those too, and meets nothing twice by inheritance.
    /// </summary>
    public const BindingFlags Declared = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    static readonly Dictionary<Type, Member[]> known = [];
    /// <summary>
    /// Null is stored for a name that was not found, so a miss is also searched only once.
    /// </summary>
    static readonly Dictionary<(Type, string), Member?> found = [];

    /// <summary>
    /// Exactly one of these two is set, since Settable lets only fields and properties through. So
    /// where field is null, property is not.
    /// </summary>
    readonly FieldInfo? field;
    readonly PropertyInfo? property;

    Member(MemberInfo info)
    {
        field = info as FieldInfo;
        property = info as PropertyInfo;
        Name = info.Name;
        Owner = info.DeclaringType!;
        Type = field?.FieldType ?? property!.PropertyType;
        Bound = info.IsDefined(typeof(BoundAttribute));
        Names = info.GetCustomAttribute<NamesAttribute>()?.Kind;
        Item = ItemOf(Type);
        var nulls = new NullabilityInfoContext();
        // A value type always holds something and is never required. A marked Sprite is required,
        // a marked Sprite? is not, nor is a type compiled without nullable annotations.
        Required = Bound && !Type.IsValueType
            && (field != null ? nulls.Create(field) : nulls.Create(property!)).WriteState == NullabilityState.NotNull;
    }

    public string Name { get; }
    public Type Owner { get; }
    public Type Type { get; }
    public bool Bound { get; }
    public bool Required { get; }
    public NameKind? Names { get; }

    /// <summary>What the list holds, if it is one.</summary>
    public Type? Item { get; }

    public bool IsEvent => typeof(ITemplateEvent).IsAssignableFrom(Type);

    /// <summary>Holds an element, or elements, of the tree.</summary>
    public bool IsReference => IsElement(Item ?? Type);

    public object? Get(object owner) => field != null ? field.GetValue(owner) : property!.GetValue(owner);

    public void Set(object owner, object? value)
    {
        if (field != null) field.SetValue(owner, value);
        else property!.SetValue(owner, value);
    }

    /// <summary>Puts one more item into the list, whatever kind of list it is.</summary>
    public void Append(object owner, object? value)
    {
        var old = Get(owner) as IList;
        // A list that can grow is changed in place, and Set is not called. An array reports a
        // fixed size and goes on below, as do a read-only list and null.
        if (old is { IsFixedSize: false, IsReadOnly: false })
        {
            old.Add(value);
            return;
        }
        int count = old?.Count ?? 0;
        IList items;
        if (Type.IsArray)
        {
            // An array of two becomes a new one of three, with the new value at index 2. From null
            // it becomes an array of one.
            var array = Array.CreateInstance(Item!, count + 1);
            old?.CopyTo(array, 0);
            array.SetValue(value, count);
            items = array;
        }
        else
        {
            // List<T> fits each list type that ItemOf knows, also IList<T> and IReadOnlyList<T>.
            // Item must not be null here.
            items = (IList)Activator.CreateInstance(typeof(List<>).MakeGenericType(Item!))!;
            for (int i = 0; i < count; i++) items.Add(old![i]);
            items.Add(value);
        }
        Set(owner, items);
    }

    public override string ToString() => $"{Owner.Name}.{Name}";

    /// <summary>
    /// A plain interface counts because a component may implement it. Generic ones are left out, so
    /// that IReadOnlyList&lt;T&gt; is judged by its items instead.
    /// </summary>
    public static bool IsElement(Type type) =>
        typeof(Component).IsAssignableFrom(type) || type == typeof(RectTransform) || type == typeof(SceneObject)
        || type is { IsInterface: true, IsGenericType: false };

    /// <summary>All of a class, those of derived classes first.</summary>
    public static Member[] Of(Type type)
    {
        if (known.TryGetValue(type, out var members)) return members;
        var all = new List<Member>();
        // Going from derived to base, the first member of a name wins, so an override or a hiding
        // member shuts out the one below it.
        for (var level = type; level != null && level != typeof(object); level = level.BaseType)
            foreach (var info in level.GetMembers(Declared))
                if (Settable(info) && !all.Exists(m => m.Name == info.Name)) all.Add(new Member(info));
        return known[type] = [.. all];
    }

    /// <summary>By name, the case ignored unless two differ in nothing else.</summary>
    public static Member? Find(Type type, string name)
    {
        if (found.TryGetValue((type, name), out var member)) return member;
        var all = Of(type);
        // An exact match goes first: with both "size" and "Size" in a class, each name finds its
        // own. The result is kept under the spelling asked for.
        return found[(type, name)] = Array.Find(all, m => m.Name == name)
            ?? Array.Find(all, m => m.Name.Equals(name, StringComparison.OrdinalIgnoreCase));
    }

    /// <summary>
    /// A public member without the attribute is passed over here, although Find would return it.
    /// </summary>
    public static Member? FindBound(Type type, string name) =>
        Array.Find(Of(type), m => m.Bound && m.Name.Equals(name, StringComparison.OrdinalIgnoreCase));

    /// <summary>
    /// A property with a private setter needs the attribute; a read-only field or a property
    /// without a setter is refused even with it. Indexers are left out because Get and Set pass no
    /// index.
    /// </summary>
    static bool Settable(MemberInfo info) => info switch
    {
        FieldInfo field => !field.IsInitOnly && (field.IsPublic || field.IsDefined(typeof(BoundAttribute))),
        PropertyInfo property => property.GetIndexParameters().Length == 0 && property.SetMethod != null
            && (property.SetMethod.IsPublic || property.IsDefined(typeof(BoundAttribute))),
        _ => false,
    };

    /// <summary>
    /// Both int[] and List&lt;int&gt; give int. A class derived from List&lt;int&gt; gives null, as
    /// the type itself has to be one of these.
    /// </summary>
    static Type? ItemOf(Type type) =>
        type.IsArray ? type.GetElementType()
        : type.IsGenericType && type.GetGenericTypeDefinition() is var open
            && (open == typeof(List<>) || open == typeof(IList<>) || open == typeof(IReadOnlyList<>)) ? type.GetGenericArguments()[0]
        : null;
}
