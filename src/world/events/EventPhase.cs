namespace KestroGames.PracticeWorld;

/// <summary>How far a timed event has come. The numbers are those of the developer's words.</summary>
enum EventPhase
{
    Off = 0,
    Announced = 1,
    Open = 2,

    /// <summary>Closed, but prizes can be claimed and runs be finished.</summary>
    Claim = 3,
}
