namespace KestroGames.Varnquist.View.Components;

/// <summary>Pictures called like the properties that hand them out.</summary>
sealed class NamedSprites(string word)
{
    readonly ConcurrentDictionary<string, string> names = [];

    public Sprite Get([CallerMemberName] string property = "") => Sprite.Named(names.GetOrAdd(property, name => $"{word}/{name.ToLowerInvariant()}"));
}
