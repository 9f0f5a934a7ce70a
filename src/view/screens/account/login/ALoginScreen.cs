namespace KestroGames.Varnquist.View.Screens;

/// <summary>
/// Base of screens on which a character gets a name on a world. The world is asked whether the name is free, a moment after the player has stopped typing.
/// </summary>
public abstract class ALoginScreen<T> : AVQScreen<T> where T : class, IScreenProperties
{
    const double CheckDelay = 1.5;

    [Bound] protected Image backgroundImage = null!;

    double lastNameInputChange;

    /// <summary>The question that is under way. Its answer counts for nothing else.</summary>
    (string Name, string World) nameToBeChecked;

    public abstract string NameInputText { get; set; }
    public abstract string WorldText { set; }

    /// <summary>The last name that the current world has judged.</summary>
    protected string CheckedName { get; private set; } = "";

    /// <summary>What it said.</summary>
    protected bool NameExists { get; private set; }
    protected bool ServerNotAvailable { get; private set; }

    protected string World => GameModel.Server.CurrentServerDomain;

    static ContentIdentifier Background => ContentIdentifierHelper.GetIdentifier(BackgroundType.Registration, 0);

    public override ContentIdentifier[] PreloadList => [Background];

    protected abstract void UpdateUI();

    public override void OnOpenScreen()
    {
        backgroundImage.Sprite = ContentManager.GetContent<Sprite>(Background);
        UpdateWorld();
        UpdateUI();
    }

    public override void OnRefocusScreen()
    {
        UpdateWorld();
        UpdateUI();
    }

    /// <summary>Another world knows other names.</summary>
    protected virtual void UpdateWorld()
    {
        WorldText = WorldSelectLocaHelper.GetLocalizedWorldName(World);
        CheckedName = "";
        NameExists = ServerNotAvailable = false;
        nameToBeChecked = default;
        lastNameInputChange = Time.Real;
    }

    public virtual void OnWorldSelectClicked() =>
        new OpenDialogAction<WorldSelectScreenProperties>(ScreenType.WorldSelectDialog, new() { IsNewCharacter = true }).Execute();

    public void OnNameEditChanged()
    {
        lastNameInputChange = Time.Real;
        UpdateUI();
    }

    public void OnNameEditEnded() => CheckAccount(NameInputText);

    protected override void OnUpdate()
    {
        if (lastNameInputChange > 0 && Time.Real - lastNameInputChange > CheckDelay)
        {
            CheckAccount(NameInputText);
            lastNameInputChange = 0;
        }
        HandleInput();
    }

    void CheckAccount(string name)
    {
        var question = (name, World);
        if (name == "" || question == nameToBeChecked || name == CheckedName) return;
        nameToBeChecked = question;
        AskWorld(name, response =>
        {
            if (question != nameToBeChecked || !this.IsAlive()) return;
            nameToBeChecked = default;
            if (response == null) return;
            // Nobody has asked for anything yet: the colours tell, no dialog interrupts the typing.
            response.ErrorHandled = true;
            Judge(name, response);
        });
    }

    protected void Judge(string name, Response response)
    {
        ServerNotAvailable = response.ErrorMessage == ErrorHandling.ERROR_SERVER_NOT_AVAILABLE;
        if (!ServerNotAvailable)
        {
            CheckedName = name;
            NameExists = !response.Success;
        }
        UpdateUI();
    }

    /// <param name="onAnswer">Gets nothing when there was no answer.</param>
    protected static void AskWorld(string name, Action<Response?> onAnswer) =>
        new AccountCheckRequest(name, SsoManager.CurrentVQAccount.UserID) { Ended = onAnswer }.Execute();
}
