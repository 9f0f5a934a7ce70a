namespace KestroGames.Engine;

/// <summary>Makes voices heard.</summary>
interface ISoundDevice
{
    /// <summary>Starts it, or follows its volume, pitch, pause and end.</summary>
    void Follow(Voice voice);
    void Release(Voice voice);
}
