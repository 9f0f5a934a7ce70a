namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Logs a character of this device in and opens the town.</summary>
public sealed class LoginCommand : AUIAction
{
    public static Func<long>? GetVersionNumber { get; set; }

    protected override void DoExecute() { } // shell
}
