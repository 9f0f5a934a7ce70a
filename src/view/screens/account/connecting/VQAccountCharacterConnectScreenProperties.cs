namespace KestroGames.Varnquist.View.Screens;

/// <summary>The character of this device that may join the account.</summary>
public sealed class VQAccountCharacterConnectScreenProperties : IScreenProperties
{
    /// <summary>It is proved by a sign-on method, not by a password.</summary>
    public bool IsSSOCharacter { get; init; }

    public PlayerData? SelectedCharacter { get; init; }
    public bool OpenCharacterSelectionOnClose { get; init; }

    /// <summary>The player did not ask for it.</summary>
    public bool AutomaticOpen { get; init; }
}
