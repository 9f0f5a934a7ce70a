namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Begins a login again after the server has told it another login count. One that keeps doing so must not keep the player waiting for ever.</summary>
sealed class LoginRecount
{
    const int MostRepeats = 3;

    int repeats;

    public bool IsWanted(Response response) => response.HasMessage("login count") && repeats < MostRepeats;

    public void Repeat(Response response, Action login)
    {
        repeats++;
        GameModelManager.CurrentGameModel.Server.IsConnected = false;
        response.ErrorHandled = true;
        login();
    }
}
