namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Shows a player's sheet: beside the current screen, or in portrait in its place.</summary>
public sealed class ShowPlayerCommand(string playerName, ScreenPosition position, CharacterScreenMode mode) : AUIAction
{
    protected override void DoExecute() => _ = (playerName, position, mode); // shell
}
