namespace KestroGames.Varnquist.View.Components;

/// <summary>A tray with one offer.</summary>
public sealed class GuildTournamentShopSnackItem : Component
{
    [Bound] Image mainSnackImage = null!;
    [Bound] KestroText snackAmountText = null!;
    [Bound] KestroText currencyAmountText = null!;

    public KestroButton Button => Get<KestroButton>()!;
    public Action? Clicked { get; set; }

    public void SetSnack(GuildTournamentSnackPurchaseData data, bool canBuy, bool activeSnackMaxAmountReached)
    {
        string amount = $"{data.Snack.Amount.ToNumberString()}×";
        string price = GuildTournamentLocaHelper.GetSnackCurrencyString(data);
        GTSnackSprites.Loaded.Show(data.Snack, mainSnackImage);
        GuildTournamentSnackTooltipHelper.SetSnackTooltip(Get<ToolTip>()!, data.Snack, isInActiveSnackSlot: false);
        snackAmountText.Text = activeSnackMaxAmountReached ? amount.MakeRed() : amount;
        currencyAmountText.Text = canBuy ? price : price.MakeRed();
        ShowTray(canBuy, data.Snack.IsEpic);
    }

    public void OnClicked() => Clicked?.Invoke();

    void ShowTray(bool canBuy, bool isEpic)
    {
        var all = LiftHelper.FrameSprites;
        var (usual, hover, inactive) = isEpic
            ? (all.EpicShopCard, all.EpicShopCardHover, all.EpicShopCardInactive)
            : (all.ShopCard, all.ShopCardHover, all.ShopCardInactive);
        Button.Image!.Sprite = canBuy ? usual : inactive;
        Button.Image.Material = isEpic ? MaterialProvider.Glint : null;
        Button.Sprites = new() { Highlighted = canBuy ? hover : inactive, Pressed = hover, Disabled = inactive };
        Button.ForceStateUpdate();
    }
}
