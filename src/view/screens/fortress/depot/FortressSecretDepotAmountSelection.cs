/*
 * Turns a typed amount into a preview on two bars and a request to collect it. Open picks the
 * public bar and clears the amount, SetStorage then brings the figures, and Close gives the bar
 * back. Typing, the max button and new figures all pass through HandleEnteredAmount, which checks
 * the amount against both stores and refreshes bars, buttons and warning together.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Chooses how much of one material leaves the secret depot, and shows both stores as they would be afterwards.</summary>
public sealed class FortressSecretDepotAmountSelection : Component
{
    /// <summary>How high the panel may rise above an on-screen keyboard.</summary>
    const float HighestUpright = 950, HighestWide = 380;

    [Bound] KestroInputField enteredAmountInputField = null!;
    [Bound] KestroButton collectButton = null!;
    [Bound] KestroButton maxButton = null!;
    [Bound] Image flippableIcon = null!;
    [Bound] FortressDepotResourceBar secretBar = null!;
    [Bound] FortressDepotResourceBar? ownPublicBar;
    [Bound] LocaText warningText = null!;
    [Bound] RectTransform pinnedPanel = null!;

    (long Stored, long Max) secretStorage, publicStorage;
    long enteredAmount;
    FortressDepotResourceBar? publicBar;

    public ResourceType ResourceType { get; set; }
    public Color AmountColor { get; set; }

    long MostInDepot => Math.Min(secretStorage.Stored, secretStorage.Max);
    /// <summary>
    /// Never negative: 900 of 1000 leaves room for 100, and an overfull 1100 of 1000 leaves 0.
    /// </summary>
    long RoomInStore => Math.Max(0, publicStorage.Max - publicStorage.Stored);

    /// <param name="borrowedBar">Shows the public store in place of its own.</param>
    public void Open(FortressDepotResourceBar? borrowedBar)
    {
        enteredAmount = 0;
        publicBar = borrowedBar ?? ownPublicBar;
        // The text on the public bar now tells the amount after the move instead of the present
        // one.
        publicBar?.AmountTextDisplayOrigin = ResourceBar.BarType.Secondary;
    }

    /// <summary>Leaves the public bar as the fortress wants it.</summary>
    public void Close()
    {
        if (publicBar == null) return;
        publicBar.AmountTextDisplayOrigin = ResourceBar.BarType.Primary;
        // Drops the preview by writing back the stored amount from the last SetStorage.
        publicBar.Amount = publicStorage.Stored;
        publicBar.SecondaryAmount = 0;
    }

    public void SetStorage((long Stored, long Max) secret, (long Stored, long Max) open)
    {
        secretStorage = secret;
        publicStorage = open;
        // Checks the amount already typed against the new figures, since a store may have filled
        // up meanwhile.
        HandleEnteredAmount(enteredAmount);
    }

    /// <summary>
    /// Keeps the digits alone, so separators do no harm: "1.200" is read as 1200. No digits, or a
    /// number too large for a long, counts as 0.
    /// </summary>
    public void OnTextValueChanged() =>
        HandleEnteredAmount(long.TryParse(string.Concat(enteredAmountInputField.Text.Where(char.IsAsciiDigit)), out long amount) ? amount : 0);

    public void OnTextFieldSelected() => SetInputField(isEdited: true);

    public void OnTextFieldDeselect() => SetInputField(isEdited: false);

    public void OnMaxClicked() => HandleEnteredAmount(Math.Min(MostInDepot, RoomInStore));

    public void OnCollectClicked() => collectButton.Send(new FortressSecretDepotCollectRequest(ResourceType, enteredAmount), response =>
    {
        if (response is { Success: true }) SoundPlayer.LoadAndPlay($"sounds/fortress/harvest_{(ResourceType == ResourceType.Wood ? "wood" : "stone")}");
    });

    /// <summary>Keeps the panel above an on-screen keyboard while its field is written in.</summary>
    protected override void OnUpdate()
    {
        int keyboard = enteredAmountInputField.IsFocused ? TouchKeyboardHelper.GetTouchKeyboardAreaHeight() : 0;
        // The keyboard's upper edge is brought into local coordinates and measured from the bottom
        // of this rectangle. Without a keyboard the rise is 0 and the panel returns to its place.
        float rise = keyboard > 0 && Rect.ToLocal(new(0, keyboard), out var top) ? top.Y - Rect.Rect.Y : 0;
        pinnedPanel.AnchoredPosition = new(0, Math.Clamp(rise, 0, ScreenManager.IsPortrait ? HighestUpright : HighestWide));
    }

    void HandleEnteredAmount(long amount)
    {
        bool canInput = secretStorage.Stored > 0 && RoomInStore > 0;
        // With an empty depot or a full store nothing can be moved, so whatever was typed is reset
        // to 0.
        enteredAmount = canInput ? amount : 0;
        bool isOverSecret = enteredAmount > MostInDepot;
        bool isOverPublic = enteredAmount > RoomInStore;
        bool isOverLimit = isOverSecret || isOverPublic;
        // An amount over a limit stays in the field for correction but moves nothing. With 300 in
        // the depot and 900 of 1000 in the store, 80 previews 220 and 980, while 200 leaves both
        // bars as they are and disables collecting.
        long moved = isOverLimit ? 0 : enteredAmount;
        UpdateDiff(secretBar, secretStorage.Max, secretStorage.Stored - moved, secretStorage.Stored);
        if (publicBar != null) UpdateDiff(publicBar, publicStorage.Max, publicStorage.Stored, publicStorage.Stored + moved);
        enteredAmountInputField.Interactable = maxButton.Interactable = canInput;
        enteredAmountInputField.TextComponent.Color = isOverLimit ? warningText.Color : AmountColor;
        flippableIcon.FlipX = isOverLimit;
        collectButton.Interactable = moved > 0;
        // A full store comes first, as it is told even when nothing is entered. If both limits are
        // exceeded, the depot's shortage wins.
        warningText.TextID = RoomInStore == 0 ? "error_skill_is_maxed_title"
            : isOverSecret ? $"fort_error_need_more_{(ResourceType == ResourceType.Wood ? "wood" : "stone")}_title"
            : isOverPublic ? "fort_secret_resource_depot_error_over_capacity" : "";
        SetInputField(enteredAmountInputField.IsFocused);
    }

    /// <summary>What lies between the two amounts is on its way, and shows pale.</summary>
    static void UpdateDiff(ResourceBar bar, long max, long lower, long higher)
    {
        bar.Max = max;
        bar.Amount = lower;
        bar.SecondaryAmount = higher;
    }

    void SetInputField(bool isEdited)
    {
        // A zero is shown as an empty field during editing, so that new digits do not land beside
        // it.
        string text = enteredAmount == 0 && isEdited ? "" : enteredAmount.ToNumberString();
        // Without this, a refresh that changes nothing would still throw the caret to the end.
        if (enteredAmountInputField.Text == text) return;
        enteredAmountInputField.SetSilently(text);
        enteredAmountInputField.MoveCaretToEnd();
    }
}
