namespace KestroGames.Content;

/// <summary>What an asset is made of: names and numbers, never pixels or samples.</summary>
public abstract record Recipe
{
    /// <summary>The names of all pictures it asks for; those that a set finds by its type's fields are not known here.</summary>
    public IEnumerable<string> Pictures() => PicturesOf(this);

    static IEnumerable<string> PicturesOf(object? value) => value switch
    {
        ArtRecipe art => [art.Picture.ToLowerInvariant()],
        ArtsRecipe arts => arts.Items.Select(art => art.Picture.ToLowerInvariant()),
        SetRecipe set => set.Fields.Values.SelectMany(PicturesOf),
        DataRecipe data => PicturesOf(data.Value),
        null or string or Recipe => [],
        System.Collections.IEnumerable list => list.Cast<object?>().SelectMany(PicturesOf),
        _ when value.GetType().IsPrimitive || value.GetType().IsEnum => [],
        _ => value.GetType().GetProperties().Where(field => field.GetIndexParameters().Length == 0).SelectMany(field => PicturesOf(field.GetValue(value))),
    };
}

/// <summary>One picture. The asset's sprite is called like the picture, with "_" for "/", unless given another name.</summary>
public sealed record ArtRecipe(string Picture) : Recipe
{
    public string? Name { get; init; }
    public ArtRecipe As(string name) => this with { Name = name };
}

/// <summary>Several pictures, for a field that holds a list.</summary>
public sealed record ArtsRecipe(IReadOnlyList<ArtRecipe> Items) : Recipe;

/// <summary>A sprite set: each single-sprite field F of the requested type shows the picture "word/F"; the others are given by field name.</summary>
public sealed record SetRecipe(string Word, IReadOnlyDictionary<string, object?> Fields) : Recipe;

/// <summary>A scene object.</summary>
public sealed record TemplateRecipe(string Path) : Recipe;

/// <summary>An authored object, taken as it is.</summary>
public sealed record DataRecipe(object Value) : Recipe;

/// <summary>A sound that lies on a shelf by itself, for a field of a set: bundle, "/", and name.</summary>
public sealed record ClipRecipe(string Name) : Recipe;

/// <summary>A sound.</summary>
public sealed record SoundRecipe(Synth Synth) : Recipe;
