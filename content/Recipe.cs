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
