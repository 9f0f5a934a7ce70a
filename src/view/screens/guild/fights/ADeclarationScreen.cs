namespace KestroGames.Varnquist.View.Screens;

/// <summary>A dialog that ends in an order to fight. Closed without one, it leads back to the choice.</summary>
public abstract class ADeclarationScreen : AGuildScreen<NullScreenProperties>
{
    bool targetSelected;

    public override ACommand? AfterCloseClickedAction =>
        targetSelected ? BackToTab(ScreenType.GuildActions) : GuildViewHelper.Dialog(ScreenType.GuildOrderAttack);

    public override void OnOpenScreen() => targetSelected = false;

    public void Declare(ARequest order)
    {
        targetSelected = true;
        order.Execute();
        CloseDialog();
    }
}
