namespace KestroGames.Engine;

public sealed class AudioClip(string name, SoundData data)
{
    public string Name { get; } = name;
    public double Seconds => Data.Seconds;
    internal SoundData Data { get; } = data;
}
