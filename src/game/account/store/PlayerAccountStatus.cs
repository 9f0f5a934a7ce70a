namespace KestroGames.Varnquist.Sso;

/// <summary>How safely a character is kept; the character selection shows a sign for it.</summary>
public enum PlayerAccountStatus
{
    None = 0,
    Unsaved = 1,
    VQAccountNotConnected = 2,
    Favorable = 3,
    Favorite = 4,
}
