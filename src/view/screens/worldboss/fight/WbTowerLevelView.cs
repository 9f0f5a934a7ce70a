/*
 * Draws one tower level from values its owner passes in, and reports clicks on its button back
 * through a callback. Initialize supplies the callback and tooltip, and SetFixSprites the
 * pictures; both belong before the updates. After that, selection, damage, fighters and catapult
 * time can be refreshed independently, as each method touches its own parts.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>One level of the tower: its fighters, their damage, and the own catapult's time.</summary>
public sealed class WbTowerLevelView : Component
{
    static readonly Color DisabledIconColor = new(0.6f, 0.6f, 0.6f);

    [Bound] KestroButton switchButton = null!;
    [Bound] Image buttonImage = null!;
    [Bound] Image buttonIcon = null!;
    [Bound] Image catapult = null!;
    [Bound] Image overlay = null!;
    [Bound] KestroText numberText = null!;
    [Bound] ToolTip numberTextToolTip = null!;
    /// <summary>From the back to the front, where they appear first.</summary>
    [Bound] List<WbTowerCharacter> characters = [];
    [Bound] ProgressBar catapultBar = null!;

    Action<WbTowerLevel>? clicked;
    /// <summary>
    /// Kept because SetSelected swaps between two of its button pictures later.
    /// </summary>
    WbTowerLevelSprites? levelSprites;

    public WbTowerLevel TowerLevel { get; set; }

    public void Initialize(Func<string> describe, Action<WbTowerLevel> clickAction)
    {
        switchButton.Get<ToolTip>()!.GetText = describe;
        clicked = clickAction;
    }

    public void SetFixSprites(WbTowerLevelSprites sprites, IReadOnlyList<Sprite> characterSprites)
    {
        levelSprites = sprites;
        catapult.Sprite = sprites.Catapult;
        overlay.Sprite = sprites.TowerOverlay;
        // A level without an overlay switches the image off, so that no empty picture is drawn.
        overlay.Enabled = sprites.TowerOverlay != null;
        // Artwork numbers start at 1 and the list at 0, so number 1 takes the first sprite. A
        // number beyond the list throws.
        foreach (var character in characters) character.Get<Image>()!.Sprite = characterSprites[character.ArtWorkNumber - 1];
    }

    /// <summary>
    /// Before SetFixSprites has run, the button gets no picture.
    /// </summary>
    public void SetSelected(bool isSelected)
    {
        numberText.Color = isSelected ? ColorProvider.FontColors.Default : ColorProvider.FontColors.White;
        buttonIcon.Color = isSelected ? DisabledIconColor : Color.White;
        buttonImage.Sprite = isSelected ? levelSprites?.ButtonActive : levelSprites?.ButtonInactive;
    }

    public void UpdatePlayerDamageText(long number)
    {
        numberText.Text = ResourceLocaHelper.LocalizeAndShorten(number);
        // The label shows the shortened number, the tooltip the full one.
        numberTextToolTip.GetText = () => Labelled("wb_joined_players_damage", number.ToNumberString());
    }

    /// <summary>Without a second left there is no bar.</summary>
    public void UpdateCatapult(long secondsLeft)
    {
        catapultBar.Object.Active = secondsLeft > 0;
        if (secondsLeft <= 0) return;
        string duration = WbTexts.Duration(secondsLeft);
        // The bar fills as time runs out: with a quarter of the longest duration left it stands at
        // 0.75.
        catapultBar.Value = 1 - (double)secondsLeft / WorldBoss.MaxCatapultDurationInSeconds;
        catapultBar.ProgressText!.Text = duration;
        catapultBar.Get<ToolTip>()!.GetText = () => Labelled("wb_catapult_duration", duration);
    }

    public void ShowCharacters(long amount)
    {
        // Fills places from the end of the list. With 5 places and 2 fighters, index 3 and 4 are
        // shown; 0 hides them all, and more fighters than places shows them all.
        foreach (var (index, character) in characters.Index()) character.Object.Active = index >= characters.Count - amount;
    }

    /// <summary>
    /// The level is read at the click, so a TowerLevel set after Initialize still counts.
    /// </summary>
    public void OnButtonClicked() => clicked?.Invoke(TowerLevel);

    static string Labelled(string textID, string value) => $"{LocaProvider.Localize(textID).WithColon()} {value.ApplyTooltipStylePlain4()}";
}
