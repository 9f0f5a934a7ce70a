namespace KestroGames.Varnquist.Sso;

/// <summary>A method that needs a kit of its platform. This build carries none, so that it is known by name and never available.</summary>
public abstract class AKitSsoMethod : ASsoMethod
{
    public override string VQAccountToken => "";
    public override string Token => "";
    public override string ExternalID => "";
    public override bool IsLoggedIn => false;
    public override bool HasRequiredPermissions => false;
    public override bool IsAvailable => false;
    public override bool IsInitialized => false;
    public override bool IsConnected => false;
    public override bool CanImportCharacters => false;
    public override bool AwaitsRefocus => false;

    public override void Init(Action? onInit) { }

    public override void Login(Action? onSuccess, Action? onFailure, bool forceLogin) => onFailure?.Invoke();

    public override void Reset() { }

    public override void FindAccounts(string sessionID, Action<ASsoMethod, bool> onResponse) => onResponse(this, true);

    public override void GetEmailAddress(Action<string> onSuccess) { }
}
