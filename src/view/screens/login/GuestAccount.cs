namespace KestroGames.Varnquist.View.UIActions;

/// <summary>
/// The first character of somebody without an account. Nobody needs to think up a password for it: one is made here, and the device
/// keeps it after the first login. Until then it is remembered, since an answer can get lost after the world has created the character.
/// </summary>
sealed class GuestAccount(ICharacter character, string world)
{
    const int PasswordLength = 10, MailMarkLength = 5;

    static GuestAccount? last;

    readonly string name = character.Name, domain = world, password = PasswordTools.GeneratePassword(PasswordLength), mail = GenerateTempAccountMail(character.Name);

    /// <summary>The one that may have been created, though it never logged in.</summary>
    public static GuestAccount? FindUnfinished(string name, string world) =>
        last is { } guest && (guest.name, guest.domain) == (name, world) && !PlayerPrefHandling.Local.IsPlayerStored(name, world) ? guest : null;

    public void Create(string language, Action onSuccess, Action onFailure)
    {
        last = this;
        var login = new ExecuteActionAction(() =>
        {
            onSuccess();
            Login();
        });
        new CreateAccountCommand(character, password, mail, recruitmentID: 0, language, login) { OnFailure = onFailure }.Execute();
    }

    public void Login() => new LoginCommand(name, password, mail, setUnsavedFlag: true).Execute();

    /// <summary>Readable enough to tell whose it was.</summary>
    public static string GenerateTempAccountMail(string name) =>
        string.Concat(name.Where(char.IsAsciiLetterOrDigit)) + "_" + PasswordTools.GeneratePassword(MailMarkLength) + "@" + BuildSettings.Get("guestMailDomain");

    static void Forget() => last = null;
}
