namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Opens the witch. If she is open and an item is to be enchanted, turns to that tab and stages the item.</summary>
public sealed class OpenWitchCommand(WitchScreenProperties? properties = null) : AUIAction
{
    protected override void DoExecute() => _ = properties; // shell
}
