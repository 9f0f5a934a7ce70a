/*
 * Builds sprites, clips, scene objects, lists and data objects from the JSON values of asset
 * records. Bundle calls Read, which chooses by the node's shape and by the marker keys that
 * AssetValue writes, and which is called again for list items and object fields. A value that does
 * not fit is logged and answered with the type's default, so the remaining fields are still read;
 * where a whole asset comes out null, Bundle puts in a Placeholder. The where text gathers field
 * names on the way down and serves the log.
 */
using System.Collections;
using System.Text.Json.Nodes;

namespace KestroGames.Engine;

/// <summary>Turns an asset's value into the type asked for, by field name; the case is ignored.</summary>
static class AssetReader
{
    public static object? Read(Type type, JsonNode? value, string where)
    {
        if (value == null) return null;
        if (value is JsonArray list) return ReadList(type, list, where);
        // ToString gives a string without its quotes and a number as digits, so ValueReader
        // receives both as text.
        if (value is not JsonObject fields) return ReadPlain(type, value.ToString(), where);
        if (fields.ContainsKey(AssetValue.PictureKey))
            return type == typeof(Sprite) ? ReadSprite(fields)
                : type == typeof(SceneObject) ? ShowSprite(ReadSprite(fields))
                : Refuse(type, "a picture", where);
        if (fields[AssetValue.SoundKey] is { } sound) return ReadClip((string)sound!);
        if (fields[AssetValue.TemplateKey] is { } template) return ReadTemplate(type, (string)template!, where);
        return ReadObject(type, fields, where);
    }

    /// <summary>What stands in for a missing asset, so that no screen waits for ever.</summary>
    public static object Placeholder(Type type, string name) =>
        type == typeof(Sprite) ? Sprite.Named($"missing/{name}")
        : type == typeof(AudioClip) ? new AudioClip(name, new SoundData([]))
        : type == typeof(SceneObject) ? new SceneObject(name) { Active = false }
        : typeof(Component).IsAssignableFrom(type) ? new SceneObject(name) { Active = false }.Add(type)
        : type == typeof(SpriteAtlas) ? new SpriteAtlas([])
        : Activator.CreateInstance(type, nonPublic: true)!;

    static object? ReadPlain(Type type, string text, string where) =>
        ValueReader.TryRead(type, text, out object? value) ? value : Refuse(type, $"\"{text}\"", where);

    static Sprite ReadSprite(JsonObject fields)
    {
        string picture = (string)fields[AssetValue.PictureKey]!;
        string name = (string)fields[AssetValue.NameKey]!;
        return MakeSprite(picture, name, (string?)fields[AssetValue.TextureKey], fields.ContainsKey(AssetValue.HalfKey));
    }

    /// <summary>The simplest scene object: a picture in its own size.</summary>
    static SceneObject ShowSprite(Sprite sprite)
    {
        var made = new SceneObject(sprite.Name) { Active = false };
        var image = made.Add<Image>();
        image.Sprite = sprite;
        image.SetNativeSize();
        return made;
    }

    static Sprite MakeSprite(string picture, string name, string? texture, bool half)
    {
        var whole = Sprite.Named(picture);
        // Size, border and overflow shrink together: a 200 by 100 picture with borders of 20
        // becomes 100 by 50 with borders of 10. The pivot is passed on unchanged.
        float part = half ? 0.5f : 1;
        return new Sprite(name, whole.Size * part, whole.Pivot, Scaled(whole.Border), picture)
        {
            TextureName = texture ?? picture,
            Overflow = Scaled(whole.Overflow)
        };

        Border Scaled(Border border) => new(border.Left * part, border.Top * part, border.Right * part, border.Bottom * part);
    }

    /// <summary>
    /// The samples are handed over as a function, so a missing sound is logged only when that runs.
    /// "ui/click" is called "click"; without a slash LastIndexOf gives -1 and the whole name is
    /// kept.
    /// </summary>
    static AudioClip ReadClip(string sound) =>
        new(sound[(sound.LastIndexOf('/') + 1)..], () => ContentSource.Current.Sounds(sound) ?? Silence(sound));

    static SoundData Silence(string sound)
    {
        Log.Error($"no sound \"{sound}\"");
        return new SoundData([]);
    }

    static object? ReadTemplate(Type type, string path, string where)
    {
        // Opened inactive under the root and then detached, so the caller receives an object
        // without a parent.
        var made = Templates.Open(path, Main.Root.Rect, active: false);
        made?.Rect.SetParent(null);
        if (type == typeof(SceneObject)) return made;
        // Reached for component types; refuses both a template that did not open and one that
        // lacks the component.
        return made?.Get(type) ?? Refuse(type, $"the template {path}", where);
    }

    static object? ReadList(Type type, JsonArray list, string where)
    {
        // The item type is an array's element type or the first type argument; a type with neither
        // is refused.
        var item = type.IsArray ? type.GetElementType()! : type.IsGenericType ? type.GetGenericArguments()[0] : null;
        if (item == null) return Refuse(type, "a list", where);
        var items = (IList)Activator.CreateInstance(typeof(List<>).MakeGenericType(item))!;
        foreach (var value in list) items.Add(Read(item, value, where));
        // A generic type is answered with a List of its items, so it must be one that such a list
        // can be assigned to.
        if (!type.IsArray) return items;
        var array = Array.CreateInstance(item, items.Count);
        items.CopyTo(array, 0);
        return array;
    }

    static object ReadObject(Type type, JsonObject fields, string where)
    {
        // Needs a constructor without parameters, which may be private.
        object made = Activator.CreateInstance(type, nonPublic: true)!;
        foreach (var (name, value) in fields)
        {
            // Keys with "$" are markers for this reader, not fields of the type.
            if (name.StartsWith('$')) continue;
            if (Member.Find(type, name) is { } member) member.Set(made, Read(member.Type, value, $"{where}.{name}"));
            else Log.Error($"{where}: {type.Name} has no \"{name}\"");
        }
        if ((string?)fields[AssetValue.SetKey] is not { } word) return made;
        // With the word "card", a sprite field Back that is not given shows "card/back" and its
        // sprite is called "card_back". A field counts as given even if its value is null, and
        // lists of sprites are not filled in.
        foreach (var member in Member.Of(type))
            if (member.Type == typeof(Sprite) && !fields.Any(f => f.Key.Equals(member.Name, StringComparison.OrdinalIgnoreCase)))
            {
                string picture = $"{word}/{member.Name.ToLowerInvariant()}";
                member.Set(made,
                    MakeSprite(picture, picture.Replace('/', '_'), (string?)fields[AssetValue.TextureKey], fields.ContainsKey(AssetValue.HalfKey)));
            }
        return made;
    }

    static object? Refuse(Type type, string what, string where)
    {
        Log.Error($"{where}: {what} is no {type.Name}");
        // A value type cannot hold null, so a refused int becomes 0.
        return type.IsValueType ? Activator.CreateInstance(type) : null;
    }
}
