namespace KestroGames.Varnquist.View.Screens;

/// <summary>Asks before a snack is bought, and warns if it would replace or overfill the active one.</summary>
public sealed class GuildTournamentShopPurchaseDialog : ADialogScreen<GuildTournamentShopPurchaseDialogProperties>
{
    [Bound] Image shopKeeperImage = null!;
    [Bound] Image snackImage = null!;
    [Bound] KestroText snackAmount = null!;
    [Bound] KestroText snackDescription = null!;
    [Bound] KestroText currencyText = null!;
    [Bound] LocaText warningText = null!;

    public override ScreenType Type => ScreenType.GuildTournamentShopPurchaseDialog;

    public override void OnOpenScreen()
    {
        base.OnOpenScreen();
        var snack = Properties.PurchaseData.Snack;
        var active = GameModel.GuildTournament.ActiveSnack;
        shopKeeperImage.Sprite = LiftHelper.FrameSprites.Shopkeeper;
        GTSnackSprites.Loaded.Show(snack, snackImage);
        GuildTournamentSnackTooltipHelper.SetSnackTooltip(snackImage.Get<ToolTip>()!, snack, isInActiveSnackSlot: false);
        snackAmount.Text = $"{snack.Amount.ToNumberString()}×";
        snackDescription.Text = GuildTournamentSnackTooltipHelper.GetDescriptionText(snack, GameModel.Players.Own);
        currencyText.Text = GuildTournamentLocaHelper.GetSnackCurrencyString(Properties.PurchaseData);
        warningText.Values = [[GuildTournament.MaxActiveSnackAmount.ToNumberString()]];
        warningText.TextID = !active.IsActive ? ""
            : !active.IsLike(snack) ? "gt_shop_purchase_dialog_warning_text"
            : active.Amount + snack.Amount > GuildTournament.MaxActiveSnackAmount ? "gt_shop_purchase_dialog_limit_exceeded_text"
            : "";
        warningText.Object.Active = warningText.TextID != "";
    }
}
