namespace KestroGames.Varnquist.View.UIActions;

/// <summary>
/// The first character of somebody without an account. Nobody needs to think up a password for it: one is made here, and the device
/// keeps it with the character after the first login. Until then it is kept apart, also over a restart, since an answer can get lost
/// after the world has created the character.
/// </summary>
sealed record GuestAccount(string Name, string World, string Password, string Mail)
{
    const int PasswordLength = 10, MailMarkLength = 5;
    const string Key = "unfinishedguest";
    const char Separator = '\n';

    public GuestAccount(string name, string world) : this(name, world, PasswordTools.GeneratePassword(PasswordLength), GenerateTempAccountMail(name)) { }

    /// <summary>Whoever goes on with this name gets the guest that never logged in; empty when there is none.</summary>
    public static string UnfinishedName => Secrets.Get(Key).Split(Separator)[0];

    /// <summary>The one that may have been created, though it never logged in.</summary>
    public static GuestAccount? FindUnfinished(string name, string world) =>
        Secrets.Has(Key) && Secrets.Get(Key).Split(Separator) is [var itsName, var itsWorld, var password, var mail] && (itsName, itsWorld) == (name, world)
            ? new(name, world, password, mail) : null;

    /// <summary>It has logged in, and the device keeps it like any other.</summary>
    public static void Finish() => Secrets.Delete(Key);

    /// <summary>Not without a place for the password: nobody knows it, and the name would be taken for good.</summary>
    public void Create(ICharacter character, string language, Action onSuccess, Action onFailure)
    {
        if (!Secrets.Set(Key, string.Join(Separator, Name, World, Password, Mail)))
        {
            onFailure();
            new OpenDataTroubleDialog(Files.LastRefusal).Execute();
            return;
        }
        var login = new ExecuteActionAction(() =>
        {
            onSuccess();
            Login();
        });
        new CreateAccountCommand(character, Password, Mail, recruitmentID: 0, language, login) { OnFailure = onFailure }.Execute();
    }

    /// <summary>Unless it has come in already: the answer to its creation may be late.</summary>
    /// <param name="onStranger">Somebody else was faster, and the name is his.</param>
    public void Login(Action? onStranger = null)
    {
        if (Secrets.Has(Key))
            new LoginCommand(Name, Password, Mail, setUnsavedFlag: true, wrongPasswordAction: onStranger == null ? null : Finish + onStranger).Execute();
    }

    /// <summary>Readable enough to tell whose it was.</summary>
    public static string GenerateTempAccountMail(string name) =>
        string.Concat(name.Where(char.IsAsciiLetterOrDigit)) + "_" + PasswordTools.GeneratePassword(MailMarkLength)
            + "@" + BuildSettings.GuestMailDomain;
}
