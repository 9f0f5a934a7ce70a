using System.Text.Json.Nodes;

namespace KestroGames.Engine;

/// <summary>What assets and their fields are made of. Plain texts, numbers and lists stand for themselves.</summary>
public static class AssetValue
{
    internal const string PictureKey = "$picture", NameKey = "$name", TextureKey = "$texture", HalfKey = "$half";
    internal const string SoundKey = "$sound", TemplateKey = "$template", SetKey = "$set";

    /// <param name="picture">The picture's name for the content source.</param>
    /// <param name="name">What the sprite is called; the picture's name with "_" for "/" unless given.</param>
    /// <param name="texture">Name of the texture, which says whether it is a low-resolution twin.</param>
    /// <param name="half">Half the pixels and half the size.</param>
    public static JsonObject Picture(string picture, string? name = null, string? texture = null, bool half = false)
    {
        var value = new JsonObject { [PictureKey] = picture, [NameKey] = name ?? picture.Replace('/', '_') };
        if (texture != null) value[TextureKey] = texture;
        if (half) value[HalfKey] = true;
        return value;
    }

    /// <summary>A clip, called like the last part of its name.</summary>
    public static JsonObject Sound(string name) => new() { [SoundKey] = name };

    /// <summary>A scene object.</summary>
    public static JsonObject Template(string path) => new() { [TemplateKey] = path };

    /// <summary>A sprite set: each single-sprite field F of the requested type that is not given shows the picture "word/f".</summary>
    public static JsonObject Set(string word, JsonObject fields, string? texture = null, bool half = false)
    {
        fields[SetKey] = word;
        if (texture != null) fields[TextureKey] = texture;
        if (half) fields[HalfKey] = true;
        return fields;
    }
}
