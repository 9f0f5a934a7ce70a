namespace KestroGames.Varnquist.View.Components;

// Single entries for the buttons beside an item that was just won.
partial class ItemContextMenuHelper
{
    /// <summary>Gets the answer to a sale, and the coins it brings.</summary>
    public Action<Response, long>? OnSellResponseCallback { get; set; }

    /// <summary>Makes a button run an entry, after a first click that asks where the entry wants that.</summary>
    /// <param name="resetButtonCaptionsAction">Lets the other buttons stop asking.</param>
    public static void SetButtonValues(KestroButton button, KestroText captionText, ContextEntry contextEntry,
        Action? resetButtonCaptionsAction, Action? onBeforeExecuteAction)
    {
        button.Interactable = contextEntry.Action != null;
        captionText.Text = contextEntry.ButtonCaption;
        captionText.Color = button.Interactable ? contextEntry.TextColor : KestroButton.DisabledColor;
        if (contextEntry.Action is not { } action) return;
        button.Click.RemoveAllListeners();
        button.Click.AddListener(() =>
        {
            string question = Text("button_confirm");
            if (contextEntry.NeedsConfirmation && captionText.Text != question)
            {
                resetButtonCaptionsAction?.Invoke();
                captionText.Text = question;
                return;
            }
            onBeforeExecuteAction?.Invoke();
            action();
        });
    }

    public bool TryGetDotWitchContextEntry([NotNullWhen(true)] out ContextEntry? entry, GameModel gameModel)
    {
        entry = null;
        if (!Offers(ItemContextMenuFlags.Witch) || !ItemActionHelper.CanThrowIntoCauldron(item, gameModel)) return false;
        string caption = Text("give_to_witch") + ItemLocaHelper.GetSellValueString(item, factor: 2);
        entry = Confirmed(caption, Colors.Green, () => ItemActionHelper.ThrowIntoCauldron(area, slot, item, Report(2 * item.Coins)));
        return true;
    }

    public bool TryGetDotSellAndDumpContextEntry([NotNullWhen(true)] out ContextEntry? entry)
    {
        entry = null;
        if (!Offers(ItemContextMenuFlags.SellAndDump)) return false;
        string caption = Text(ItemActionHelper.CanSell(item) ? "sell" : "give_away") + ItemLocaHelper.GetSellValueString(item);
        entry = Confirmed(caption, Colors.Red, MoveTo(DragDropArea.WeaponShop, Report(item.Coins)));
        return true;
    }

    /// <param name="allowNullAction">With a full backpack there is an entry all the same, which does nothing.</param>
    public bool TryGetPocketContextEntry([NotNullWhen(true)] out ContextEntry? entry, bool allowNullAction)
    {
        var action = MoveTo(FreeSlot);
        entry = action != null || allowNullAction ? new(Text("pocket"), action) { Interactable = action != null } : null;
        return entry != null;
    }

    static ContextEntry Confirmed(string caption, Color color, Action action) => new(caption, action, color) { Interactable = true, NeedsConfirmation = true };

    Action<Response> Report(long coins) => response => OnSellResponseCallback?.Invoke(response, coins);
}
