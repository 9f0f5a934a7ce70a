namespace KestroGames.Engine;

/// <summary>A loaded bundle.</summary>
public sealed class Bundle
{
    readonly Dictionary<(string, Type), object> taken = [];

    internal Bundle(BundleRecord record) => Record = record;

    public string Name => Record.Name;
    internal BundleRecord Record { get; }

    /// <summary>Turns a record into the type asked for: sprites, atlases, sounds, data classes, scene objects.
    /// A missing asset is logged as an error and answered with its type's placeholder. The completion arrives in a later frame.</summary>
    public void LoadAsset(string name, Type type, Action<object> done) => Main.Post(() =>
    {
        object asset = Take(name, type);
        // A long sound takes longer to make than a frame lasts.
        if (asset is AudioClip clip && !Web.RoutesInFrame)
            Task.Run(() =>
            {
                clip.Prepare();
                Main.Post(() => done(asset));
            });
        else done(asset);
    });

    /// <summary>Every sprite of the bundle, those in lists and sets included.</summary>
    public void LoadSprites(Action<IReadOnlyList<Sprite>> done) => Main.Post(() =>
    {
        IReadOnlyList<Sprite> sprites = [];
        Main.Guard(null, () => sprites = SpriteCollector.Of(Record));
        done(sprites);
    });

    /// <param name="takenToo">Also what was taken out of it.</param>
    public void Unload(bool takenToo)
    {
        if (takenToo)
            foreach (object item in taken.Values)
                if (item is SceneObject o) o.Destroy();
                else if (item is Component component) component.Object.Destroy();
        taken.Clear();
    }

    /// <summary>What stands in for content that could not be had, so that no screen waits for ever.</summary>
    public static object Placeholder(Type type, string name) => AssetReader.Placeholder(type, name);

    object Take(string name, Type type)
    {
        if (taken.TryGetValue((name, type), out object? kept)) return kept;
        object? made = null;
        if (Record.Assets.FirstOrDefault(a => a.Name == name) is { } asset)
            Main.Guard(null, () => made = type == typeof(SpriteAtlas)
                ? new SpriteAtlas(SpriteCollector.Of(asset.Value))
                : AssetReader.Read(type, asset.Value, $"{Name}:{name}"));
        if (made == null) Log.Error($"bundle {Name} has no {type.Name} \"{name}\"");
        return taken[(name, type)] = made ?? AssetReader.Placeholder(type, name);
    }
}
