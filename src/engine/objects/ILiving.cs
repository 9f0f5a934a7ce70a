namespace KestroGames.Engine;

/// <summary>Something that can be destroyed while others still hold it.</summary>
public interface ILiving
{
    bool Destroyed { get; }
}
