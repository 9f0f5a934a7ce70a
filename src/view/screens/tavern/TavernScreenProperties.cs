/*
 * Tells TavernScreen which dialog to open on arrival. The flags have private initialisers, so
 * callers pick one of the shared instances, each with at most one flag set, and OpenWantedDialog
 * never has to weigh two wishes.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>Whom the player wants to see in the tavern.</summary>
public sealed class TavernScreenProperties : IScreenProperties
{
    public static readonly TavernScreenProperties
        NoPopups = new(),
        WithQuestGiver = new() { OpenQuestGiverScreen = true },
        WithCityGuard = new() { OpenCityGuardScreen = true },
        WithBarkeeper = new() { OpenBarkeeperScreen = true },
        WithGambler = new() { OpenGamblerScreen = true };

    public bool OpenQuestGiverScreen { get; private init; }
    public bool OpenCityGuardScreen { get; private init; }
    public bool OpenBarkeeperScreen { get; private init; }
    public bool OpenGamblerScreen { get; private init; }
}
