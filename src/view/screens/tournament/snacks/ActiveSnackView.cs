namespace KestroGames.Varnquist.View.Components;

/// <summary>The snack that acts, and for how many more fights.</summary>
public sealed class ActiveSnackView : Component
{
    [Bound] Image activeSnackEpicBackground = null!;
    [Bound] Image activeSnackImage = null!;
    [Bound] KestroText activeSnackText = null!;
    [Bound] SceneObject emptyPlate = null!;

    public void Show(GuildTournamentSnack snack)
    {
        activeSnackImage.Object.Active = activeSnackText.Object.Active = snack.IsActive;
        emptyPlate.Active = !snack.IsActive;
        activeSnackEpicBackground.Sprite = snack is { IsActive: true, IsEpic: true } ? LiftHelper.FrameSprites.EpicBackground : SpriteProvider.DefaultSprite;
        GTSnackSprites.Loaded.Show(snack, activeSnackImage);
        activeSnackText.Text = snack.Amount.ToNumberString();
        GuildTournamentSnackTooltipHelper.SetSnackTooltip(Get<ToolTip>()!, snack, isInActiveSnackSlot: true);
    }
}
