/*
 * Turns one pending reward into a card with its picture, name and two choices. The screen calls
 * SetItem for each card on every new layout; a handled reward is greyed and ticked, while an open
 * one goes on to OfferChoices, which binds the two buttons. A click runs through the screen's
 * Perform, which sends the command and lays all cards out again, so the card keeps no state of its
 * own about the reward.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The card of one reward: it is pocketed, or goes to the witch if she wants it, or is sold.</summary>
public sealed class DotMultiRewardEntry : AOverviewCard
{
    [Bound] Image backgroundImage = null!;
    [Bound] SceneObject checkMark = null!;
    [Bound] RewardItemUI rewardItemUI = null!;
    [Bound] SceneObject itemGlow = null!;
    [Bound] SceneObject buttonContainer = null!;
    [Bound] SceneObject pocketTooltip = null!;
    [Bound] KestroButton pocketButton = null!;
    [Bound] KestroButton sellButton = null!;

    public RectTransform ItemRect => rewardItemUI.Rect;

    public override void OnCardClicked() => Object.GetAbove<DotMultiRewardScreen>()!.BringToMiddle(this);

    public void SetItem(DotMultiRewardScreen screen, PendingItemReward reward, Sprite? background)
    {
        var item = reward.Item;
        string name = ItemViewHelper.GetItemName(item, ItemLocaHelper.ItemNameTextID(item.Identifier), isEquipment: !reward.Handled, tryAddQualityLevel: false);
        backgroundImage.Sprite = background;
        SetAreaNameText(reward.Handled ? name.Colorize(KestroButton.DisabledColor) : name);
        rewardItemUI.SetItem(screen.GameModel, item);
        rewardItemUI.UpdateMaterial(reward.Handled ? MaterialProvider.InactiveBlue : MaterialProvider.DefaultUI);
        checkMark.Active = reward.Handled;
        // Buttons and glow are the opposite of the check mark. As a handled card hides its
        // buttons, their old actions may stay bound.
        buttonContainer.Active = itemGlow.Active = !reward.Handled;
        if (!reward.Handled) OfferChoices(screen, reward);
    }

    void OfferChoices(DotMultiRewardScreen screen, PendingItemReward reward)
    {
        var choices = new ItemContextMenuHelper(DragDropArea.DOTMultiRewardScreen, reward.SlotIndex, reward.Item,
            ItemContextMenuFlags.SellAndDump | ItemContextMenuFlags.Witch);
        choices.OnSellResponseCallback = (response, coins) =>
        {
            if (response.Success) DotMultiRewardScreen.ShowGold(coins, ItemRect);
        };
        // With allowNullAction an entry can come back without an action. The button then shows its
        // caption but performs nothing, and the tooltip below appears.
        if (choices.TryGetPocketContextEntry(out var pocket, allowNullAction: true)) HandleButton(pocketButton, pocket, "pocket");
        pocketTooltip.Active = pocket?.Action == null;
        // The witch is asked first; sell or dump is tried only if she does not want the item. The
        // same flag picks the tracking word and the button face.
        bool isWanted = choices.TryGetDotWitchContextEntry(out var sale, screen.GameModel);
        if (isWanted || choices.TryGetDotSellAndDumpContextEntry(out sale)) HandleButton(sellButton, sale!, isWanted ? "cauldron" : "sell");
        sellButton.SetFace(isWanted ? "panel/button/main" : "panel/button/danger");

        // The face has the colour of the choice, so the caption keeps that of all buttons.
        void HandleButton(KestroButton button, ContextEntry choice, string deed)
        {
            // While another choice is on its way each button gets a null action. This relies on
            // the screen setting IsBusy before it lays out the cards.
            Action? perform = choice.Action is { } action && !screen.IsBusy ? () => screen.Perform(button, new ExecuteActionAction(action)) : null;
            string mode = screen.GameModel.Dungeons.IsUltimate ? "ultimate" : "standard";
            ItemContextMenuHelper.SetButtonValues(button, button.Text!, new(choice.ButtonCaption, perform) { NeedsConfirmation = choice.NeedsConfirmation },
                screen.BeginQuestion, () => screen.Track(deed, reward, $":{mode}"));
        }
    }
}
