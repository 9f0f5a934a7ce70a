namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Helps with a forgotten password.</summary>
/// <param name="player">None for the name that stands in a field of the open screen.</param>
/// <param name="showForgotDirectly">Skips the dialog that offers another try.</param>
public sealed class ForgotPasswordCommand(PlayerData? player, bool showForgotDirectly) : AUIAction
{
    protected override void DoExecute()
    {
        string world = player is { Server.Length: > 0 } ? player.Server : GameModel.Server.CurrentServerDomain;
        string name = FindTypedName() ?? player?.Name ?? "";
        if (name == "") return;
        if (showForgotDirectly)
            new OpenDialogAction<VQAccountPasswordScreenProperties>(ScreenType.VQAccountPasswordForgotten,
                new() { PlayerName = name, ServerDomain = world }).Execute();
        else new OpenDialogAction<PasswordScreenProperties>(ScreenType.WrongPasswordDialog, new() { PlayerName = name, ServerDomain = world }).Execute();
    }

    static string? FindTypedName() => screenManager.CurrentScreen?.Rect.Parent?.Object.GetAllBelow<KestroInputField>()
        .FirstOrDefault(field => field.Object.Name.Contains("name", StringComparison.OrdinalIgnoreCase))?.Text;
}
