namespace KestroGames.Varnquist.Services;

/// <summary>Marks the object that a system's own code would call by its name. The systems of this build call nothing.</summary>
public sealed class NativeCallbacks : Component;
