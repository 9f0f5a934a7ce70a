namespace KestroGames.Engine;

/// <summary>A bundle on its way.</summary>
public sealed class BundleLoad(string name)
{
    public string Name { get; } = name;
    public bool Done { get; private set; }
    public Bundle? Bundle { get; private set; }
    /// <summary>Empty when it succeeded.</summary>
    public string Error { get; private set; } = "";

    internal void End(Bundle? bundle, string error)
    {
        Bundle = bundle;
        Error = error;
        Done = true;
    }
}
