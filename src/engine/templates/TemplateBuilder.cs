/*
 * Builds a tree of scene objects from a template and everything it uses. The private Build makes
 * one element and goes down through BuildChild; an element that is a part goes through BuildPart,
 * which calls Build on the part's root with the user's settings as Wishes. Settings lie in layers
 * from the innermost to the outermost, and the outermost that has a name wins. References and
 * records wait in the MemberWriter until the tree stands, and required members are checked last.
 */
namespace KestroGames.Engine;

/// <summary>An element and those around it: names and handlers look outwards.</summary>
sealed record Scope(Scope? Outer, SceneObject Object);

/// <summary>Builds the objects of one template. Nothing is active before all of it is bound.</summary>
sealed class TemplateBuilder(TemplateErrors errors)
{
    /// <summary>
    /// Ends both messages of FillField: an id makes an element known to references without asking
    /// for a field.
    /// </summary>
    const string MereName = "what needs none is named by id";

    readonly MemberWriter writer = new(errors);
    /// <summary>
    /// Components to check at the end, each with the place to blame in a message.
    /// </summary>
    readonly List<(Component Component, Spot Spot)> made = [];

    /// <summary>What the users of a part wrote on it, from the inside outwards.</summary>
    sealed record Wishes(List<List<Given>> Layers, List<(TemplateElement Element, PartUse Place)> Records, Spot Spot);

    public SceneObject? Build(string name)
    {
        // The order matters: Finish needs the names of all elements, and CheckFields would report
        // members as empty that only Finish fills. Errors do not stop the build; null is returned
        // only when there is no root.
        if (TemplateFiles.Find(name, errors) is not { } root) return null;
        // "parts/Title" gives the name "Title", so a <Title> inside that file means the class and
        // not the part again. Parameters have their written defaults here, as nobody uses the
        // file.
        var place = new PartUse(name[(name.LastIndexOf('/') + 1)..], arguments: root.Parameters) { IsPart = name.Contains("parts/") };
        var built = Build(root, null, null, place, null);
        writer.Finish();
        foreach (var (component, spot) in made) CheckFields(component, spot);
        return built;
    }

    SceneObject Build(TemplateElement element, RectTransform? parent, Scope? scope, PartUse place, Wishes? wishes)
    {
        // Inside a part of the same name the element stands for the component class. Without this
        // test a part with itself as root would be built without end.
        if (!place.IsWithin(element.Name) && TemplateFiles.FindPart(element.Name, errors) is { } part)
            return BuildPart(part, element, parent, scope, place, wishes);

        var type = element.Name == "Group" ? null : TypeOf(element);
        var o = new SceneObject(element.Name, parent);
        o.Rect.WantedSize = new(RectTransform.Measured);
        if (type != null) o.Add(type);
        // For a part this is the outermost element that uses it, so a missing field is reported
        // where the part is used.
        var spot = wishes?.Spot ?? element.Spot;
        var inner = new Scope(scope, o);

        var layers = new List<List<Given>>(4) { place.Layer(element, errors) };
        if (wishes != null) layers.AddRange(wishes.Layers);
        // Roles come before classes because a role may itself name classes to add.
        AddRoles(element, type, place, layers);
        // Classes add up over all layers, unlike other settings, and must be there before any
        // setting looks for its member.
        foreach (var layer in layers)
            foreach (var given in layer)
                if (given.Name == "class") AddClasses(o, given);
        // A replaced setting is skipped, not overwritten: a list would otherwise get the values of
        // both layers, and a name would be registered twice. If a role says size 80 and the
        // element 60, only 60 is applied.
        for (int i = 0; i < layers.Count; i++)
            foreach (var given in layers[i])
                if (!IsReplaced(layers, i, given.Name)) Apply(element, o, given, inner);
        // Taken after the settings, since "alpha" or a dotted setting can add a component.
        foreach (var component in o.Components) made.Add((component, spot));

        foreach (var child in element.Children) BuildChild(child, o, inner, place);
        // The users' records come after the part's own children, each with the place it was
        // written in, so that its references and parameters are looked up there.
        foreach (var (record, from) in wishes?.Records ?? []) BuildChild(record, o, inner, from);
        // Without an unnamed Slot in the part, the children that name no slot go to the end of its
        // root.
        if (wishes != null && !element.HasSlot) FillSlot(null, o, inner, place);
        return o;
    }

    /// <summary>The part's root takes over what is written on the element that uses it.</summary>
    SceneObject BuildPart(TemplateElement root, TemplateElement element, RectTransform? parent, Scope? scope, PartUse place, Wishes? wishes)
    {
        // The using element's own settings come first, then those of the users further out, which
        // win over them.
        var layers = new List<List<Given>> { place.Layer(element, errors) };
        if (wishes != null) layers.AddRange(wishes.Layers);
        // Copied because the root keeps its parameter array for all uses; writing into it would
        // change the defaults of the next one.
        var arguments = root.Parameters.Length == 0 ? [] : root.Parameters.ToArray();
        // Settings named like a parameter become its value and leave the layer, or they would also
        // be applied to the part's root. With "text size=40", size="60" on the use gives 60.
        // Layers run outwards, so the outermost value stays. The inner loop runs backwards because
        // it removes entries.
        for (int i = 0; i < arguments.Length; i++)
            foreach (var layer in layers)
                for (int k = layer.Count - 1; k >= 0; k--)
                    if (layer[k].Name == arguments[i].Name)
                    {
                        arguments[i].Value = layer[k].Value;
                        layer.RemoveAt(k);
                    }
        var records = element.Children.Where(c => c.IsRecord).Select(c => (c, place)).ToList();
        if (wishes != null) records.AddRange(wishes.Records);
        var slot = element.Children.Where(c => !c.IsRecord).ToArray();
        foreach (var child in slot)
            if (child["into"] is { } into && !root.SlotNames.Contains(into))
                errors.Add(child.Spot, $"<{element.Name}> has no slot \"{into}\"", into, root.SlotNames);
        return Build(root, parent, scope, new PartUse(element.Name, place, arguments, slot) { IsPart = true },
            new Wishes(layers, records, wishes?.Spot ?? element.Spot));
    }

    void BuildChild(TemplateElement child, SceneObject parent, Scope scope, PartUse place)
    {
        // A "repeat" of 3 gives three rounds in which {each} is 1, 2 and 3; a false "if" gives
        // none and so builds nothing.
        foreach (var round in place.Rounds(child, errors))
            if (child.IsRecord) AddRecord(parent, child, round);
            else if (child.Name == "Slot") FillSlot(child["name"], parent, scope, round);
            else Build(child, parent.Rect, scope, round, null);
    }

    void FillSlot(string? name, SceneObject parent, Scope scope, PartUse place)
    {
        // What stands in a slot was written in the using file, so it is built with that file's
        // names and parameters. A place with slot content comes from BuildPart, which also sets
        // its user.
        foreach (var element in place.Slot)
            if (element["into"] == name) BuildChild(element, parent, scope, place.User!);
    }

    /// <summary>
    /// Null after a report still lets the element be built without a component, so that mistakes in
    /// its children are found too.
    /// </summary>
    Type? TypeOf(TemplateElement element)
    {
        if (ComponentTypes.Has(element.Name)) return ComponentTypes.Find(element.Name, element.Spot, errors);
        errors.Add(element.Spot, $"<{element.Name}> is neither a part nor a component", element.Name,
            ComponentTypes.Names.Concat(TemplateFiles.Parts).Append("Group"));
        return null;
    }

    /// <summary>The innermost layers: the common role, then those that were named last, in their order.</summary>
    void AddRoles(TemplateElement element, Type? type, PartUse place, List<List<Given>> layers)
    {
        // Searches from the outermost layer and stops at the first "role": a role given by a user
        // replaces the part's own. The roles go in at the front, so every written setting beats
        // them. For role="big red" the layers start with common, big, red, and red wins over big.
        for (int i = layers.Count - 1; i >= 0; i--)
        {
            int at = layers[i].FindIndex(g => g.Name == "role");
            if (at < 0) continue;
            var given = layers[i][at];
            int next = 0;
            if (Styles.Find(type, Styles.Common, errors) is { } common) layers.Insert(next++, place.Layer(common, errors));
            foreach (string name in given.Value.Split(' ', StringSplitOptions.RemoveEmptyEntries))
                if (Styles.Find(type, name, errors) is { } role) layers.Insert(next++, place.Layer(role, errors));
                else errors.Add(given.Spot, $"<{element.Name}> has no role \"{name}\"", name, Styles.Names);
            return;
        }
    }

    void AddClasses(SceneObject o, in Given given)
    {
        foreach (string name in given.Value.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            if (ComponentTypes.Find(name, given.Spot, errors) is { } type) o.Add(type);
    }

    /// <summary>
    /// Only layers further out count, so the last one that has the name is the one applied.
    /// </summary>
    static bool IsReplaced(List<List<Given>> layers, int layer, string name)
    {
        for (int i = layer + 1; i < layers.Count; i++)
            foreach (var later in layers[i])
                if (later.Name == name) return true;
        return false;
    }

    void Apply(TemplateElement element, SceneObject o, in Given given, Scope scope)
    {
        switch (given.Name)
        {
            case "class" or "role" or "params":
                return;
            // Both rename the element and register it in the file where the setting was written,
            // so a name given on a part is known to the part's user. Only "name" also fills a
            // field, starting outside the element itself. An empty value, as from an empty
            // parameter, leaves the element unnamed.
            case "id" or "name":
                if (given.Value == "") return;
                o.Name = given.Value;
                given.Place.Add(given.Value, o);
                if (given.Name == "name") FillField(o, given, scope.Outer);
                return;
        }
        if (RectSettings.Apply(o, given, errors)) return;

        // "CanvasGroup.alpha" goes to the member "alpha" of the CanvasGroup, which is added if the
        // element has none.
        int dot = given.Name.IndexOf('.');
        if (dot > 0)
        {
            if (ComponentTypes.Find(given.Name[..dot], given.Spot, errors) is not { } type) return;
            string member = given.Name[(dot + 1)..];
            var component = o.Get(type) ?? o.Add(type);
            if (Member.Find(component.GetType(), member) is { } found) Write(component, found, given, scope);
            else errors.Add(given.Spot, $"{type.Name} has no \"{member}\"", member, Member.Of(component.GetType()).Select(m => m.Name));
            return;
        }
        // If several components have such a member, the first one takes the setting.
        foreach (var component in o.Components)
            if (Member.Find(component.GetType(), given.Name) is { } found)
            {
                Write(component, found, given, scope);
                return;
            }
        // An element without components that is no Group has been reported by TypeOf already; a
        // message for each of its settings would add nothing.
        if (o.Components.Count > 0 || element.Name == "Group")
            errors.Add(given.Spot, $"<{element.Name}> has no \"{given.Name}\"", given.Name,
                o.Components.SelectMany(c => Member.Of(c.GetType())).Select(m => m.Name));
    }

    void Write(Component component, Member member, in Given given, Scope scope)
    {
        // Events are bound at once, since the enclosing objects that the scope leads to exist by
        // now; values go through the writer, which may hold them back.
        if (member.IsEvent) HandlerBinder.Bind((ITemplateEvent)member.Get(component)!, given, scope, errors);
        else writer.Write(component, member, given);
    }

    /// <summary>A name fills the nearest enclosing field so called. In a part it may find none: not every class asks for all that a part offers.</summary>
    void FillField(SceneObject o, in Given given, Scope? scope)
    {
        // Kept only for the message: the innermost class that has bound fields at all is the one
        // whose names are suggested.
        Type? nearest = null;
        for (var at = scope; at != null; at = at.Outer)
            foreach (var component in at.Object.Components)
            {
                if (Member.FindBound(component.GetType(), given.Value) is { } member)
                {
                    // Delayed because the name ranks before other settings, and the component that
                    // the field wants may be added by one of those.
                    writer.StoreLater(component, member, o, given.Spot);
                    return;
                }
                if (nearest == null && Member.Of(component.GetType()).Any(m => m.Bound)) nearest = component.GetType();
            }
        if (given.Place.IsPart) return;
        if (nearest == null) errors.Add(given.Spot, $"no class around this has a [Bound] field \"{given.Value}\" ({MereName})");
        else errors.Add(given.Spot, $"{nearest.Name} has no [Bound] field \"{given.Value}\" ({MereName})", given.Value,
            Member.Of(nearest).Where(m => m.Bound).Select(m => m.Name));
    }

    void AddRecord(SceneObject o, TemplateElement element, PartUse place)
    {
        // The dot is there, as BuildChild sends only elements whose name contains one.
        int dot = element.Name.IndexOf('.');
        if (ComponentTypes.Find(element.Name[..dot], element.Spot, errors) is not { } type) return;
        var component = o.Get(type) ?? o.Add(type);
        string name = element.Name[(dot + 1)..];
        if (Member.Find(component.GetType(), name) is { } member) writer.WriteRecord(component, member, element, place);
        else errors.Add(element.Spot, $"{type.Name} has no \"{name}\"", name, Member.Of(component.GetType()).Select(m => m.Name));
    }

    /// <summary>
    /// Has to run after Finish. Only null counts as missing, so a member that has a default passes.
    /// </summary>
    void CheckFields(Component component, Spot spot)
    {
        foreach (var member in Member.Of(component.GetType()))
            if (member.Required && member.Get(component) == null)
                errors.Add(spot, member.IsReference ? $"no element fills {member} ({(member.Item ?? member.Type).Name})" : $"nothing sets {member}");
    }
}
