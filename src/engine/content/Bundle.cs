namespace KestroGames.Engine;

/// <summary>A loaded bundle.</summary>
public sealed class Bundle
{
    internal Bundle(BundleRecord record) => Record = record;

    public string Name => Record.Name;
    public IReadOnlyList<string> AssetNames => Record.Assets.Select(a => a.Name).ToArray();
    internal BundleRecord Record { get; }

    /// <summary>Turns the record into the type asked for: sprites, sprite lists, sounds, fonts, data classes, templates.
    /// A missing asset is logged as an error and answered with its type's placeholder.</summary>
    public void LoadAsset(string name, Type type, Action<object> done) => throw new NotImplementedException();

    /// <summary>Every sprite of the bundle.</summary>
    public void LoadAll(Type type, Action<IReadOnlyList<object>> done) => throw new NotImplementedException();

    /// <param name="takenToo">Also what was taken out of it.</param>
    public void Unload(bool takenToo) { }
}
