namespace KestroGames.Core.Models;

/// <summary>A part of a model that tells its followers when it changed.</summary>
public interface IModel
{
    void Changed();
    event Action ModelChangedEvent;
    void UnregisterAll();
}
