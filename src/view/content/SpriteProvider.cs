/*
 * Hands out shared interface sprites by name and fills images with gems and runes. The plain
 * sprites are looked up through NamedSprites on each read. Rune sprites are different: they are
 * loaded on demand, kept in RuneSprites, and reached through PreloadRuneSprites, which runs its
 * action at once or after the load.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Pictures that every screen may need. What has no picture, or none yet, shows <see cref="DefaultSprite"/>, which is empty.</summary>
public static class SpriteProvider
{
    static readonly NamedSprites pictures = new("panel");

    /// <summary>
    /// Get receives the calling property's name, so this one asks for "panel/pixelsprite". Renaming
    /// such a property changes which picture is looked up.
    /// </summary>
    public static Sprite PixelSprite => pictures.Get();
    public static Sprite DefaultSprite => pictures.Get();
    /// <summary>Behind portraits, and behind monsters that have no background.</summary>
    public static Sprite PortraitGlowSprite => pictures.Get();
    public static Sprite LinearGradientBottom => pictures.Get();
    public static Sprite LinearGradientTop => pictures.Get();
    /// <summary>
    /// Names its picture explicitly because winter needs another one: "panel/gamelogowintersprite"
    /// instead of "panel/gamelogosprite".
    /// </summary>
    public static Sprite GameLogoSprite => pictures.Get(SeasonHelper.IsWinter ? "GameLogoWinterSprite" : nameof(GameLogoSprite));

    public static Sprite DefaultItemSlot => pictures.Get();
    public static Sprite FilledItemSlot => pictures.Get();
    public static Sprite EpicItemSlot => pictures.Get();
    public static Sprite InactiveItemSlot => pictures.Get();
    public static Sprite ItemSlotNoFrame => pictures.Get();
    public static Sprite ItemSlotSidesOnly => pictures.Get();
    public static Sprite ItemSlotSidesOnlyInactive => pictures.Get();
    public static Sprite ItemSlotHighlight => pictures.Get();
    public static Sprite ItemSlotHighlightCanDrop => pictures.Get();

    public static TinyGemSprites GemSprites { get; } = new();
    public static SlotSprites SlotSprites { get; } = new();
    public static CustomCursor CustomCursor { get; } = new();

    /// <summary>None until <see cref="PreloadRuneSprites"/> has fetched them.</summary>
    public static RuneSprites? RuneSprites { get; set; }

    /// <summary>
    /// Gem pictures count from 1; 0 and negative numbers mean an empty picture.
    /// </summary>
    public static void SetGemSprite(Image image, int index) => image.Sprite = index < 1 ? DefaultSprite : GemSprites.GetGemSprite(index);

    public static void SetRuneSprite(Image? image, RuneAttributeType rune)
    {
        // Taken before the load starts. Without a living image the runes are not fetched at all.
        var show = image.Alive()?.ShowLater();
        if (show != null) PreloadRuneSprites(() => show(RuneSprites!.GetRuneSprite(rune)));
    }

    /// <summary>Runs the action as soon as the runes are there.</summary>
    public static void PreloadRuneSprites(Action? action = null)
    {
        // With the runes in memory the action runs before this method returns, otherwise later
        // from the callback. Callers must cope with both.
        if (RuneSprites != null)
        {
            action?.Invoke();
            return;
        }
        var identifier = ContentIdentifierHelper.GetIdentifier(typeof(RuneSprites));
        ContentManager.LoadContent(identifier, () =>
        {
            RuneSprites = ContentManager.GetContent<RuneSprites>(identifier);
            // The action is dropped when the content did not arrive. SetRuneSprite relies on this
            // when it uses RuneSprites without a null check.
            if (RuneSprites != null) action?.Invoke();
        });
    }

    /// <summary>
    /// After this the next rune request loads the set again.
    /// </summary>
    static void Forget() => RuneSprites = null;
}
