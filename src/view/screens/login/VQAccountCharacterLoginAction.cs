namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Logs a character of the signed-in account in and opens the town.</summary>
public sealed class VQAccountCharacterLoginAction : AUIAction
{
    public static Func<long>? GetVersionNumber { get; set; }

    protected override void DoExecute() { } // shell
}
