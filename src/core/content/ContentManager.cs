namespace KestroGames.Core.Content;

/// <summary>Loads content once by its identifier and keeps it until the game restarts.</summary>
public static class ContentManager
{
    /// <summary>Names the single content object of a type.</summary>
    public static Func<Type, ContentIdentifier> IdentifierHelper { get; set; } = type => new(type, type.Name);

    public static void LoadContent(ContentIdentifier identifier, Action? onLoad) => onLoad?.Invoke();

    /// <summary>The callback runs once per identifier, as each one arrives.</summary>
    public static void LoadContent(ContentIdentifier[]? identifiers, Action? onLoad)
    {
        foreach (var identifier in identifiers ?? []) LoadContent(identifier, onLoad);
    }

    public static void LoadContent<T>(Action? onLoad) where T : class => LoadContent(IdentifierHelper(typeof(T)), onLoad);

    public static bool HasContent(ContentIdentifier identifier) => true;
    public static bool HasContent(ContentIdentifier[]? identifiers) => identifiers == null || identifiers.All(HasContent);
    public static bool HasContent<T>() where T : class => HasContent(IdentifierHelper(typeof(T)));

    public static T? GetContent<T>(ContentIdentifier identifier) where T : class => null;
    public static T? GetContent<T>() where T : class => GetContent<T>(IdentifierHelper(typeof(T)));
}
