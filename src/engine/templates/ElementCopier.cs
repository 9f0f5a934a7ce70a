using System.Collections;
using System.Reflection;

namespace KestroGames.Engine;

/// <summary>Copies live elements. Values, assets and references are kept, those into the copied tree re-pointed; what a template can set is
/// copied whole. Delegates, dictionaries and everything else that code collected stays behind.</summary>
sealed class ElementCopier
{
    static readonly Dictionary<Type, FieldCopy[]> known = [];

    readonly Dictionary<object, object> copies = [];

    sealed record FieldCopy(FieldInfo Field, bool Whole);

    public static SceneObject Copy(SceneObject source)
    {
        var copier = new ElementCopier();
        var copy = copier.Shape(source, null);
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
        foreach (var (field, whole) in FieldsOf(from.GetType()))
        {
            var value = field.GetValue(from);
            if (value is ITemplateEvent source && field.GetValue(to) is ITemplateEvent target)
                foreach (var call in source.TemplateCalls) target.TemplateCalls.Add(call with { Target = (Component)Repointed(call.Target) });
            else if (TryCopy(value, field.FieldType, whole, out var copy)) field.SetValue(to, copy);
        }
    }

    bool TryCopy(object? value, Type type, bool whole, out object? copy)
    {
        copy = value;
        if (value == null) return whole || IsPlain(type) || Member.IsElement(type);
        if (IsPlain(value.GetType())) return true;
        if (value is SceneObject or RectTransform or Component)
        {
            copy = Repointed(value);
            return true;
        }
        if (value is IList list && !value.GetType().IsGenericTypeDefinition) return TryCopyList(list, whole, out copy);
        if (!whole || value is Delegate or IEnumerable || value.GetType().GetConstructor(Type.EmptyTypes) == null) return false;
        copy = Activator.CreateInstance(value.GetType())!;
        CopyFields(value, copy);
        return true;
    }

    bool TryCopyList(IList list, bool whole, out object? copy)
    {
        var type = list.GetType();
        copy = null;
        var item = type.IsArray ? type.GetElementType()! : type.IsGenericType ? type.GetGenericArguments()[0] : null;
        if (item == null || !(whole || IsPlain(item) || Member.IsElement(item))) return false;
        var items = type.IsArray ? Array.CreateInstance(item, list.Count) : type.GetGenericTypeDefinition() == typeof(List<>) ? (IList)Activator.CreateInstance(type)! : null;
        if (items == null) return false;
        for (int i = 0; i < list.Count; i++)
        {
            if (!TryCopy(list[i], item, whole, out var one)) return false;
            if (type.IsArray) items[i] = one;
            else items.Add(one);
        }
        copy = items;
        return true;
    }

    object Repointed(object element) => copies.GetValueOrDefault(element, element);

    /// <summary>Shared by original and copy.</summary>
    static bool IsPlain(Type type) =>
        type.IsValueType || type == typeof(string) || type == typeof(Sprite) || type == typeof(Material) || type == typeof(Font)
        || type == typeof(AudioClip) || type == typeof(Curve) || type == typeof(Gradient);

    static FieldCopy[] FieldsOf(Type type)
    {
        if (known.TryGetValue(type, out var fields)) return fields;
        var settable = Member.Of(type).Select(m => m.Name).ToHashSet();
        var all = new List<FieldCopy>();
        for (var level = type; level != typeof(Component) && level != typeof(object) && level != null; level = level.BaseType)
            foreach (var field in level.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
            {
                var name = field.Name.StartsWith('<') ? field.Name[1..field.Name.IndexOf('>')] : field.Name;
                bool whole = settable.Contains(name);
                if (!field.IsInitOnly && !typeof(Delegate).IsAssignableFrom(field.FieldType)) all.Add(new(field, whole));
                else if (typeof(ITemplateEvent).IsAssignableFrom(field.FieldType)) all.Add(new(field, whole));
            }
        return known[type] = [.. all];
    }
}
