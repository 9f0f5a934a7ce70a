/*
 * Sorts error messages into those shown as floating text and those left to the caller. Two sets
 * hold the messages and decide the place: the slot of the last drag or the center. The text ID is
 * derived from the message itself unless the table of exceptions names another. Messages must
 * match whole, including case and spelling.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Small refusals rise as red text over the place of the failed action.</summary>
public static class FloatingError
{
    const string Prefix = "floating_error_";

    /// <summary>Shown over the item that was dragged last.</summary>
    static readonly HashSet<string> atItem =
    [
        "target item not found", "egg is not ready", "no potion downgrade", "item has no gem", "item has no socket", "item cannot get a socket",
        "need more arcane", "need more gold", "need more coins", "need more metal", "no more dismantle today", "no more potions", "no backspace free",
        "you cannot sell from here", "you can only spend from your backpack", "the witch does not want this item today", "class cannot use this item",
        "drop item first", "item does not belong here", "decription to long", "source item not found", "move not allowed",
    ];

    /// <summary>
    /// These win over the item's place if a message should stand in both sets.
    /// </summary>
    static readonly HashSet<string> atCenter = ["cannot enchant empty item slot", "description too long", "valid email required", "group not found"];

    /// <summary>Texts that are not called like the error.</summary>
    static readonly Dictionary<string, string> otherTexts = new()
    {
        ["decription to long"] = $"{Prefix}description_too_long",
        ["source item not found"] = "error_sync",
        ["move not allowed"] = $"{Prefix}drop_item_first",
    };

    public static RectTransform ErrorDisplayTarget => GetTargetForErrorDisplay();

    /// <summary>
    /// The slot counts only while it is running; without such a slot the text goes to the center.
    /// </summary>
    public static RectTransform GetTargetForErrorDisplay() => DraggedItem.LastOriginSlot is { Running: true } slot ? slot.Rect : FloatingTextManager.Center;

    /// <summary>False for errors that deserve a dialog.</summary>
    public static bool TryShowFloatingError(Response response)
    {
        // A missing message becomes an empty one, which is in neither set, so the answer is false.
        string error = response.ErrorMessage ?? "";
        if (!atItem.Contains(error) && !atCenter.Contains(error)) return false;
        ShowFloatingError(atCenter.Contains(error) ? FloatingTextManager.Center : ErrorDisplayTarget, TextIDOf(error));
        return true;
    }

    /// <summary>
    /// An ID can occur twice: "drop item first" and "move not allowed" both lead to
    /// floating_error_drop_item_first.
    /// </summary>
    internal static IEnumerable<string> TextIDs => atItem.Concat(atCenter).Select(TextIDOf);

    /// <summary>
    /// "need more gold" becomes floating_error_need_more_gold. A new message in the sets therefore
    /// needs a text of that name or an entry among the exceptions.
    /// </summary>
    static string TextIDOf(string error) => otherTexts.GetValueOrDefault(error) ?? Prefix + error.Replace(' ', '_');

    public static void ShowFloatingError(RectTransform target, string textID)
    {
        // There may be no view to colour, for instance if none was created.
        if (FloatingTextManager.CreateLocalized(target, textID) is { } view) view.Text.Color = ColorProvider.FontColors.Red;
    }
}
