namespace KestroGames.Varnquist.Network.Requests;

/// <summary>A command whose answer is the account's new character.</summary>
public abstract class AVQAccountNewCharacterRequest(string requestName, params Parameter[] parameters) : AVQAccountRequest(requestName, parameters)
{
    readonly int owner = SsoManager.CurrentVQAccount.Owner;

    /// <summary>The number of the character's world, 0 for the current one.</summary>
    protected virtual int GameWorldID => 0;

    protected override void OnResponse(string text)
    {
        if (IsRefused(text)) return;
        // Somebody else may have signed in meanwhile.
        if (owner == SsoManager.CurrentVQAccount.Owner && VQAccountCharacter.CreateFromJSON(text) is { } character)
        {
            SsoManager.CurrentVQAccount.Characters.AddCharacter(character, GameWorldID, 0);
            // The answer is the account service's: it holds nothing else for the model.
            HandleResponse(Response.Parse("", Group));
        }
        // The world itself refuses, before it has asked the account service.
        else if (text.HasPrefix("error:")) base.OnResponse(text);
        else Answer(Response.CreateErrorResponse(ErrorHandling.ERROR_SERVER_NOT_AVAILABLE, Group));
    }
}
