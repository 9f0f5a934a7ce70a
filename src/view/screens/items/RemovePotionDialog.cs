namespace KestroGames.Varnquist.View.Screens;

/// <summary>Asks before the effect of a potion is given up.</summary>
public sealed class RemovePotionDialog : AVQScreen<RemovePotionDialogProperties>
{
    [Bound] LocaText potionName = null!;
    [Bound] Image potionImage = null!;
    [Bound] KestroText contentText = null!;

    public override ScreenType Type => ScreenType.RemovePotionDialog;

    public override void OnOpenScreen()
    {
        var potion = new ItemIdentifier(ItemType.Potion, Properties.Potion.RawType);
        potionName.OnlyFirstPart = true;
        potionName.TextID = ItemLocaHelper.ItemNameTextID(potion);
        ItemSprites.LoadItem(potionImage, potion);
    }

    public override void OnLocalize() => contentText.Text = ItemLocaHelper.GetEquippedPotionDescriptionText(GameModel, Properties.Potion, isOwnPlayer: true);

    protected override void OnReturn() => OnRemoveClicked();

    void OnRemoveClicked()
    {
        new PlayerRemovePotionCommand(Properties.Index + 1).Execute();
        OnCloseClicked();
    }
}
