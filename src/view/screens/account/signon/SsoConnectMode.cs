namespace KestroGames.Varnquist.View.UIActions;

/// <summary>What becomes of a character's tie to a sign-on method when it logs in.</summary>
public enum SsoConnectMode
{
    None = 0,
    ShowSaveAccountDialog = 1,
    TryConnect = 2,
    ResetTryConnect = 3,
    TryDisconnect = 4,

    /// <summary>After the login the device forgets it.</summary>
    DisconnectLocally = 5,
}
