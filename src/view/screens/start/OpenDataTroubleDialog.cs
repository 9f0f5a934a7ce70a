namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Tells what is wrong with the saved game or its folder.</summary>
public sealed class OpenDataTroubleDialog(DataTrouble trouble) : AUIAction
{
    public static string TextID(DataTrouble trouble, string part = "text") => $"data_{trouble.ToString().ToLowerInvariant()}_{part}";

    protected override void DoExecute() =>
        new OpenDialogAction(new() { TitelTextID = TextID(trouble, "title"), ContentTextID = TextID(trouble) }, PopupType.Automatic).Execute();
}
