namespace KestroGames.Varnquist.Models;

/// <summary>A timed event.</summary>
public interface IEventGameModel
{
    bool IsActive { get; }
}
