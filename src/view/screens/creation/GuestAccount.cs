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

    /// <summary>That are stored of each.</summary>
    const int Fields = 4;

    public GuestAccount(string name, string world) : this(name, world, PasswordTools.GeneratePassword(PasswordLength), GenerateTempAccountMail(name)) { }

    /// <summary>Whoever goes on with this name gets the guest that the device does not know yet; empty when there is none.</summary>
    public static string UnfinishedName =>
        Unfinished.LastOrDefault(guest => !PlayerPrefHandling.Local.IsLocalPlayerStored(guest.Name, guest.World))?.Name ?? "";

    /// <summary>All that may have been created, though they never logged in or the device was full: whoever begins another one must not lose them.</summary>
    static GuestAccount[] Unfinished => [.. Secrets.Get(Key).Split(Separator).Chunk(Fields).Where(parts => parts.Length == Fields)
        .Select(parts => new GuestAccount(parts[0], parts[1], parts[2], parts[3]))];

    public static GuestAccount? FindUnfinished(string name, string world) => Array.Find(Unfinished, guest => guest.Name == name && guest.World == world);

    /// <summary>It has logged in, and the device keeps it like any other.</summary>
    public void Finish()
    {
        var others = Unfinished.Where(guest => guest != this).ToList();
        if (others.Count > 0) Store(others);
        else Secrets.Delete(Key);
    }

    static bool Store(IEnumerable<GuestAccount> guests) =>
        Secrets.Set(Key, string.Join(Separator, guests.SelectMany(guest => (string[])[guest.Name, guest.World, guest.Password, guest.Mail])));

    /// <summary>Not without a place for the password: nobody knows it, and the name would be taken for good.</summary>
    /// <param name="onSuccess">Before the login. It does not follow, nor does anything else, when the player has not waited.</param>
    public void Create(ICharacter character, string language, Action onSuccess, Action onFailure)
    {
        if (!Store(Unfinished.Where(guest => guest != this).Append(this)))
        {
            onFailure();
            new OpenDataTroubleDialog(Files.LastRefusal).Execute();
            return;
        }
        var patience = LoadingScreen.Patience;
        var login = new ExecuteActionAction(() =>
        {
            if (patience.IsCancellationRequested) return;
            onSuccess();
            Login();
        });
        new CreateAccountCommand(character, Password, Mail, recruitmentID: 0, language, login)
        {
            OnFailure = () =>
            {
                if (!patience.IsCancellationRequested) onFailure();
            },
        }.Execute();
    }

    /// <param name="onStranger">Somebody else was faster, and the name is his.</param>
    public void Login(Action? onStranger = null) =>
        new LoginCommand(Name, Password, Mail, setUnsavedFlag: true, wrongPasswordAction: onStranger == null ? null : Finish + onStranger).Execute();

    /// <summary>Readable enough to tell whose it was.</summary>
    public static string GenerateTempAccountMail(string name) =>
        string.Concat(name.Where(char.IsAsciiLetterOrDigit)) + "_" + PasswordTools.GeneratePassword(MailMarkLength)
            + "@" + BuildSettings.GuestMailDomain;
}
