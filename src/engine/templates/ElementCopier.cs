/*
 * Clones a tree of scene objects in two passes. Shape builds the new objects with their components
 * and notes each old element with its new one in copies. Only then are component fields copied,
 * because a field may point at an element anywhere in the tree. TryCopy decides whether a value is
 * shared, re-pointed, cloned or left out.
 */
using System.Collections;
using System.Reflection;

namespace KestroGames.Engine;

/// <summary>Copies live elements: what a template can set. References into the copied tree are re-pointed, assets shared, records copied.
/// What code collected since (listeners, dictionaries, private notes) stays behind.</summary>
sealed class ElementCopier
{
    static readonly Dictionary<Type, FieldInfo[]> known = [];

    readonly Dictionary<object, object> copies = [];

    public static SceneObject Copy(SceneObject source)
    {
        var copier = new ElementCopier();
        var copy = copier.Shape(source, null);
        // Shape has already filled objects and rects, so only components are left. CopyFields must
        // not add to copies, as that would break this enumeration.
        foreach (var (from, to) in copier.copies)
            if (from is Component) copier.CopyFields(from, to);
        return copy;
    }

    SceneObject Shape(SceneObject source, RectTransform? parent)
    {
        var copy = new SceneObject(source.Name, parent) { Tag = source.Tag, Layer = source.Layer, Active = source.Active };
        copy.Rect.CopyFrom(source.Rect);
        copies[source] = copy;
        copies[source.Rect] = copy.Rect;
        foreach (var component in source.Components) copies[component] = copy.Add(component.GetType());
        foreach (var child in source.Rect.Children) Shape(child.Object, copy.Rect);
        return copy;
    }

    void CopyFields(object from, object to)
    {
        foreach (var field in FieldsOf(from.GetType()))
        {
            object? value = field.GetValue(from);
            // The copy keeps its own event object and receives only the calls that a template
            // made. Each call is aimed at the copied component, if its target was in the tree.
            if (value is ITemplateEvent source && field.GetValue(to) is ITemplateEvent target)
                foreach (var call in source.TemplateCalls) target.TemplateCalls.Add(call with { Target = (Component)Repointed(call.Target) });
            else if (TryCopy(value, out object? copy)) field.SetValue(to, copy);
        }
    }

    /// <summary>False for what stays behind.</summary>
    bool TryCopy(object? value, out object? copy)
    {
        // Preset, so that the cases that return true without more ado share the value.
        copy = value;
        switch (value)
        {
            // Must come before the cases below: a string is also an IEnumerable and would stay
            // behind, and a read-only list could not be filled.
            case null or ValueType or string or Sprite or Material or Font or AudioClip or Curve or Gradient or IList { IsReadOnly: true }:
                return true;
            case SceneObject or RectTransform or Component:
                copy = Repointed(value);
                return true;
            case IList list:
                return TryCopyList(list, out copy);
            case Delegate or IEnumerable:
                // The field of the copy then keeps what its own constructor put there.
                return false;
        }
        // Records of a template and the engine's own settings belong to one element; anything else is somebody's model and stays one.
        if (!MemberWriter.IsRecord(value.GetType())) return true;
        copy = Activator.CreateInstance(value.GetType())!;
        CopyFields(value, copy);
        return true;
    }

    bool TryCopyList(IList list, out object? copy)
    {
        var type = list.GetType();
        // An array gets its full length at once and is filled by index. Any other list type needs
        // a constructor without parameters and grows by Add.
        copy = type.IsArray ? Array.CreateInstance(type.GetElementType()!, list.Count) : Activator.CreateInstance(type);
        for (int i = 0; i < list.Count; i++)
        {
            // One item that has to stay behind leaves out the whole list, so no list arrives with
            // gaps.
            if (!TryCopy(list[i], out object? item)) return false;
            if (type.IsArray) ((IList)copy!)[i] = item;
            else ((IList)copy!).Add(item);
        }
        return true;
    }

    /// <summary>
    /// An element outside the copied tree is not in the table and comes back as it is, so original
    /// and copy both refer to it.
    /// </summary>
    object Repointed(object element) => copies.GetValueOrDefault(element, element);

    /// <summary>Fields that a template can set, by themselves or through the property named like them.</summary>
    static FieldInfo[] FieldsOf(Type type)
    {
        if (known.TryGetValue(type, out var fields)) return fields;
        var settable = Member.Of(type).Select(m => m.Name).ToHashSet(StringComparer.OrdinalIgnoreCase);
        var all = new List<FieldInfo>();
        for (var level = type; level != typeof(Component) && level != typeof(object) && level != null; level = level.BaseType)
            foreach (var field in level.GetFields(Member.Declared))
            {
                // The field behind an automatic property is named like "<Tag>k__BackingField",
                // which gives "Tag". As case is ignored, a field "volume" also matches a property
                // "Volume".
                string name = field.Name.StartsWith('<') ? field.Name[1..field.Name.IndexOf('>')] : field.Name;
                // A read-only field passes only if it holds an event, since CopyFields adds to
                // that event instead of replacing it.
                if (settable.Contains(name) && (!field.IsInitOnly || typeof(ITemplateEvent).IsAssignableFrom(field.FieldType))) all.Add(field);
            }
        return known[type] = [.. all];
    }
}
