/*
 * Runs a character import at once, or puts a question before it when the world may already hold a
 * character of the player. A false from IsAllowed does not forbid anything: the dialog's OK runs
 * the same import action.
 */
namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Asks before a second character comes to a world that already has one of this player.</summary>
/// <param name="gameWorld">The world's name for the player.</param>
public sealed class MultiAccountCheckAction(string domain, string gameWorld, string characterName, Action importCharacterAction,
    Action? cancleImportCharacterAction) : AUIAction
{
    protected override void DoExecute()
    {
        if (IsAllowed()) importCharacterAction();
        else
            new OpenDialogAction(new()
            {
                TitelTextID = "error_multiple_characters_title",
                Message = LocaProvider.Localize("error_multiple_characters_import_text",
                    $"{characterName} {gameWorld}".Colorize(ColorProvider.FontColors.Default)),
                CancelTextID = "not_now",
                OKAction = importCharacterAction,
                CancelAction = cancleImportCharacterAction,
                ForceShowCancelButton = true,
            }).Execute();
    }

    bool IsAllowed()
    {
        var account = SsoManager.CurrentVQAccount;
        int worldID = Config.GetServerID(domain);
        if (account is { IsLoggedIn: true, CanHaveMultipleCharacters: true }) return true;
        if (account.IsLoggedIn && !account.CanAddCharacterOnWorld(worldID)) return false;
        // Reached when signed out, or when the account still has room on this world. A merged
        // world passes whatever the device has stored; a world missing from the config is judged
        // by the local data alone.
        return (GameModel.Config.GameWorlds.GetValueOrDefault(worldID) is { } world && (world.c == Config.WORLDS_MERGED || world.WasMerged))
            || !PlayerPrefHandling.Local.HasPlayerOnGameWorld(domain);
    }
}
