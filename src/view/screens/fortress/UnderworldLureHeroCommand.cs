namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Asks whether a hero shall be lured into the own underworld.</summary>
public sealed class UnderworldLureHeroCommand(Player player) : AUIAction
{
    protected override void DoExecute()
    {
        _ = player; // shell
        Features.ShowClosed();
    }
}
