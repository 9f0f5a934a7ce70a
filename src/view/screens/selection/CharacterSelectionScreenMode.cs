namespace KestroGames.Varnquist.View.Screens;

/// <summary>Which characters the selection shows.</summary>
public enum CharacterSelectionScreenMode
{
    None = 0,
    Account = 1,

    /// <summary>Those of this device that belong to no account.</summary>
    Local = 2,

    /// <summary>The same, to be connected to the account.</summary>
    Connect = 3,
}
