namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Proves that a character of another device belongs to the player, and keeps it on this one.</summary>
public sealed class ImportCharacterAction : AUIAction
{
    public static Func<long>? GetVersionNumber { get; set; }

    protected override void DoExecute() { } // shell
}
