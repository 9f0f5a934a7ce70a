/*
 * Turns the text of a setting into a value and puts it into a member of a component or record.
 * Plain values are read and written at once by Write and Read. References, records and bound
 * elements become actions in one queue, which Finish runs after TemplateBuilder has built the last
 * element. Mistakes are added to TemplateErrors and the work goes on, so that one build can report
 * many of them.
 */
namespace KestroGames.Engine;

/// <summary>Writes settings into members of components and records. References wait until the whole template is built.</summary>
sealed class MemberWriter(TemplateErrors errors)
{
    /// <summary>
    /// Starts with two types and gains the type of each record that Fill writes. It is shared by
    /// all writers, so the answer of IsRecord can change once a template has used a new record
    /// type.
    /// </summary>
    static readonly HashSet<Type> records = [typeof(ColorBlock), typeof(SpriteBlock)];

    /// <summary>
    /// Run in the order of adding, so references and records meant for the same list are appended
    /// in the order they were queued.
    /// </summary>
    readonly List<Action> later = [];

    /// <summary>Whether objects of that class are written in templates.</summary>
    public static bool IsRecord(Type type) => records.Contains(type);

    public void Write(object owner, Member member, Given given)
    {
        if (member.IsReference)
        {
            later.Add(() => Refer(owner, member, given));
            return;
        }
        // A list takes one value per word, and a bad word does not stop the others: for whole
        // numbers, "1 x 3" appends 1 and 3 and reports x.
        if (member.Item is { } item)
        {
            foreach (string word in given.Value.Split(' ', StringSplitOptions.RemoveEmptyEntries))
                if (Read(item, word, member, given, out object? value)) member.Append(owner, value);
        }
        else if (Read(member.Type, given.Value, member, given, out object? value)) member.Set(owner, value);
    }

    /// <summary>An element written as a record: appends it to a list, or becomes the member's value.</summary>
    public void WriteRecord(object owner, Member member, TemplateElement element, PartUse place) => later.Add(() =>
    {
        // A list needs a record of its item type, a plain member one of its own type. With
        // nonPublic a private parameterless constructor will do.
        object record = Fill(Activator.CreateInstance(member.Item ?? member.Type, nonPublic: true)!, element, place);
        if (member.Item != null) member.Append(owner, record);
        else member.Set(owner, record);
    });

    /// <summary>
    /// Writes the settings first, then the child elements, whose names are taken as members of the
    /// record and which are filled the same way to any depth.
    /// </summary>
    public object Fill(object record, TemplateElement element, PartUse place)
    {
        var type = record.GetType();
        records.Add(type);
        // References are resolved here at once instead of through Write: when Fill runs from
        // Finish, Write would add to the queue while it is being enumerated, which throws.
        foreach (var given in place.Layer(element, errors))
            if (Find(type, given.Name, given.Spot) is not { } member) continue;
            else if (member.IsReference) Refer(record, member, given);
            else Write(record, member, given);
        foreach (var child in element.Children)
        {
            if (Find(type, child.Name, child.Spot) is not { } member) continue;
            object value = Fill(Activator.CreateInstance(member.Item ?? member.Type, nonPublic: true)!, child, place);
            if (member.Item != null) member.Append(record, value);
            else member.Set(record, value);
        }
        return record;
    }

    /// <summary>Puts an element, or the component of it that is asked for, into a member.</summary>
    public void Store(object owner, Member member, SceneObject element, Spot spot)
    {
        var wanted = member.Item ?? member.Type;
        object? value = wanted == typeof(SceneObject) ? element : wanted == typeof(RectTransform) ? element.Rect : element.Get(wanted);
        if (value == null)
            errors.Add(spot, $"{member} wants a {wanted.Name}, \"{element.Name}\" is a {Describe(element)}");
        else if (member.Item != null) member.Append(owner, value);
        else member.Set(owner, value);
    }

    /// <summary>The same once the element has all its components.</summary>
    public void StoreLater(object owner, Member member, SceneObject element, Spot spot) => later.Add(() => Store(owner, member, element, spot));

    /// <summary>Now that every element exists.</summary>
    public void Finish()
    {
        foreach (var action in later) action();
        // Emptied so that a second Finish does not append the same values again.
        later.Clear();
    }

    /// <summary>
    /// Null means that the error is already reported, so callers only have to skip the setting.
    /// </summary>
    Member? Find(Type type, string name, Spot spot)
    {
        var member = Member.Find(type, name);
        if (member == null) errors.Add(spot, $"{type.Name} has no \"{name}\"", name, Member.Of(type).Select(m => m.Name));
        return member;
    }

    /// <summary>
    /// Looks each word up in the file where the setting was written, then in the files that use it.
    /// Run before all names are registered, it would report elements that are built later as
    /// unknown.
    /// </summary>
    void Refer(object owner, Member member, in Given given)
    {
        foreach (string word in given.Value.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            if (given.Place.Find(word) is { } element) Store(owner, member, element, given.Spot);
            else errors.Add(given.Spot, $"nothing here is called \"{word}\"", word, given.Place.Names);
    }

    /// <summary>
    /// False means that the text was reported and there is nothing to store. An unknown picture or
    /// sound name is reported as well, but still counts as read and is stored.
    /// </summary>
    bool Read(Type type, string text, Member member, in Given given, out object? value)
    {
        if (!ValueReader.TryRead(type, text, out value))
        {
            errors.Add(given.Spot, $"\"{text}\" is no {Describe(type)} for {member}", text, type.IsEnum ? Enum.GetNames(type) : []);
            return false;
        }
        CheckName(type, text, member, given.Spot);
        return true;
    }

    /// <summary>
    /// The kind stated on the member goes before the one its type implies. Without either, nothing
    /// is checked, and empty text passes as naming nothing.
    /// </summary>
    void CheckName(Type type, string text, Member member, Spot spot)
    {
        if (text == "") return;
        var kind = member.Names ?? (type == typeof(Sprite) ? NameKind.Picture : type == typeof(AudioClip) ? NameKind.Sound : null);
        var knows = kind switch
        {
            NameKind.Text => Templates.KnowsText,
            NameKind.Picture => Templates.KnowsPicture,
            NameKind.Sound => Templates.KnowsSound,
            _ => null,
        };
        if (knows?.Invoke(text) == false) errors.Add(spot, $"no {kind.ToString()!.ToLowerInvariant()} \"{text}\"");
    }

    static string Describe(SceneObject element) =>
        element.Components.Count == 0 ? "Group" : string.Join(" + ", element.Components.Select(c => c.GetType().Name));

    static string Describe(Type type) =>
        type == typeof(float) || type == typeof(double) ? "number"
        : type == typeof(int) || type == typeof(long) ? "whole number"
        : type == typeof(bool) ? "true or false"
        : type.Name;
}
