namespace KestroGames.Core.Content;

/// <summary>Loads content once by its identifier and keeps it until the game restarts.</summary>
public static class ContentManager
{
    /// <summary>Seconds: the last of the growing pauses after which a lost road is tried again.</summary>
    const double LongestPause = 8;

    static readonly Dictionary<ContentIdentifier, object> content = [];
    static readonly Dictionary<ContentIdentifier, List<Action>> waiting = [];
    static readonly HashSet<ContentIdentifier> standIns = [], unreached = [];

    /// <summary>Names the single content object of a type.</summary>
    public static Func<Type, ContentIdentifier> IdentifierHelper { get; set; } = type => new(type, type.Name);

    /// <summary>Somebody waits for content that could not be reached the last time.</summary>
    public static bool IsRoadLost => unreached.Count > 0;

    /// <summary>Content that is there already calls back before this returns.</summary>
    public static void LoadContent(ContentIdentifier identifier, Action? onLoad)
    {
        if (content.ContainsKey(identifier))
        {
            if (standIns.Remove(identifier)) Request(identifier);
            onLoad?.Invoke();
            return;
        }
        if (identifier == ContentIdentifier.Empty)
        {
            Log.Warning("Empty AssetBundle or AssetName given!");
            return;
        }
        bool loading = waiting.TryGetValue(identifier, out var callbacks);
        if (!loading) callbacks = waiting[identifier] = [];
        if (onLoad != null) callbacks!.Add(onLoad);
        if (!loading) Request(identifier);
    }

    /// <summary>The callback runs once per identifier, as each one arrives.</summary>
    public static void LoadContent(ContentIdentifier[]? identifiers, Action? onLoad)
    {
        foreach (var identifier in identifiers ?? []) LoadContent(identifier, onLoad);
    }

    public static void LoadContent<T>(Action? onLoad) where T : class => LoadContent(IdentifierHelper(typeof(T)), onLoad);

    public static bool HasContent(ContentIdentifier identifier) => content.ContainsKey(identifier);
    public static bool HasContent(ContentIdentifier[]? identifiers) => identifiers == null || identifiers.All(HasContent);
    public static bool HasContent(Type[]? types) => types == null || types.All(t => HasContent(IdentifierHelper(t)));
    public static bool HasContent<T>() where T : class => HasContent(IdentifierHelper(typeof(T)));

    public static T? GetContent<T>(ContentIdentifier identifier) where T : class => content.GetValueOrDefault(identifier) as T;
    public static T? GetContent<T>() where T : class => GetContent<T>(IdentifierHelper(typeof(T)));

    public static void SetContent(ContentIdentifier identifier, object loaded)
    {
        content[identifier] = loaded;
        unreached.Remove(identifier);
        if (!waiting.Remove(identifier, out var callbacks)) return;
        foreach (var callback in callbacks) Main.Guard(callback.Target as Component, callback);
    }

    public static void UnloadContent(ContentIdentifier identifier)
    {
        standIns.Remove(identifier);
        if (content.Remove(identifier)) AssetBundleManager.UnloadAssetBundle(identifier.AssetBundle);
    }

    public static void UnloadContent(ContentIdentifier[] identifiers)
    {
        foreach (var identifier in identifiers) UnloadContent(identifier);
    }

    /// <summary>Forgets everything and leaves the bundles alone.</summary>
    public static void Clear()
    {
        content.Clear();
        waiting.Clear();
        standIns.Clear();
        unreached.Clear();
    }

    static void Request(ContentIdentifier identifier, double pause = 1) =>
        AssetBundleManager.LoadAsset(identifier.AssetBundle, identifier.AssetName, identifier.Type ?? typeof(Sprite),
            loaded => SetContent(identifier, loaded), failed: () => TryAgain(identifier, pause));

    static void TryAgain(ContentIdentifier identifier, double pause)
    {
        if (pause > LongestPause || !waiting.ContainsKey(identifier) || !AssetBundleManager.IsRoadLost(identifier.AssetBundle))
        {
            StandIn(identifier);
            return;
        }
        unreached.Add(identifier);
        AssetBundleManager.After(pause, () =>
        {
            if (waiting.ContainsKey(identifier)) Request(identifier, pause * 2);
        });
    }

    /// <summary>A screen never waits for ever: it opens with a placeholder, and the next load tries again.</summary>
    static void StandIn(ContentIdentifier identifier)
    {
        Log.Error($"Could not load AssetBundle {identifier.AssetBundle}/{identifier.AssetName} (type: {identifier.Type?.Name})");
        standIns.Add(identifier);
        SetContent(identifier, Bundle.Placeholder(identifier.Type ?? typeof(Sprite), identifier.AssetName));
    }

    public static void Forget()
    {
        Clear();
        IdentifierHelper = type => new(type, type.Name);
    }
}
