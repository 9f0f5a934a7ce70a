/*
 * Lets pictures and numbers rise over a room or door and plays the sounds that go with them. The
 * methods for loot and keys load an item's sprite and, in the callback, hand it to one Raise
 * overload and the number, if any, to the other. Both overloads end in Enlarge, which gives each
 * text the same hold time and speed. A null from FloatingTextManager travels back up through
 * Raise, so callers must expect it.
 */
namespace KestroGames.Varnquist.View.Components;

// What rises over a room when something is found or refused.
public static partial class DotTools
{
    /// <summary>
    /// LootVolume goes to the sounds of keys and other items; resource and gold sounds leave the
    /// volume at SoundPlayer's default.
    /// </summary>
    const float EpicLootScale = 1.75f, LootVolume = 0.75f, ReadingSeconds = 0.7f, RisingSpeed = 9;
    static readonly ItemIdentifier keyPicture = new(ItemType.Key, 9);

    /// <summary>Resources come as potions with these pictures.</summary>
    static readonly Dictionary<long, string> resourceSounds = new()
    {
        [17] = "sounds/fortress/harvest_wood",
        [18] = "sounds/fortress/harvest_stone",
        [19] = "sounds/underworld/harvest_souls",
        [20] = "sounds/dot/special/special_arcane",
    };

    /// <summary>The picture and the sound of each resource that a step hands out.</summary>
    static readonly Dictionary<DungeonStep, (ItemIdentifier Picture, string Sound)> resourceLoot = new()
    {
        [DungeonStep.LootLuckyCoins] = (new(ItemType.Potion, 22), "sounds/underworld/harvest_gold"),
        [DungeonStep.LootSouls] = (new(ItemType.Potion, 19), "sounds/underworld/harvest_souls"),
        [DungeonStep.LootMetal] = (new(ItemType.Potion, 21), "sounds/misc/loot_metal"),
        [DungeonStep.LootArcane] = (new(ItemType.Potion, 20), "sounds/dot/special/special_arcane"),
        [DungeonStep.LootHourglasses] = (new(ItemType.Hourglass, 1), "sounds/misc/loot_hourglass"),
    };

    /// <summary>
    /// Ask this before ShowResourceLoot, whose lookup in the same table throws for a step that is
    /// not in it.
    /// </summary>
    public static bool IsResourceLoot(DungeonStep step) => resourceLoot.ContainsKey(step);

    /// <param name="playSound">Whether a resource is heard; everything else always is.</param>
    public static void ShowLoot(RectTransform parent, Dungeons dungeons, DotInfo info, bool playSound)
    {
        if (dungeons.LootItem is not { } item) return;
        // Read for every kind of item, so AttributeValues must hold at least one entry even where
        // the amount is not shown.
        int amount = item.AttributeValues[0];
        ItemSprites.LoadItem(sprite =>
        {
            Raise(parent, sprite, info.GetDungeonLevelColor(dungeons.Level, dungeons.Look), item.IsEpic ? EpicLootScale : 1);
            switch (item.Type)
            {
                case ItemType.Potion:
                    Raise(parent, amount.ToNumberString());
                    // A potion whose index is missing from the table rises in silence, whatever
                    // playSound says.
                    if (playSound && resourceSounds.TryGetValue(item.Index, out string? sound)) SoundPlayer.LoadAndPlay(sound, singleInstance: true);
                    break;
                case ItemType.Key:
                    // A loss or a zero makes no sound, though the key's picture still rises.
                    if (amount > 0) SoundPlayer.LoadAndPlay("sounds/dot/special/special_merchant_open", volume: LootVolume);
                    ShowKeyCount(parent, amount);
                    break;
                default: SoundPlayer.LoadAndPlay(item.IsEpic ? "sounds/misc/jingle" : "sounds/misc/backpack", volume: LootVolume); break;
            }
        }, item.Identifier);
    }

    public static void ShowResourceLoot(RectTransform parent, Dungeons dungeons, DotInfo info, DungeonStep step, long value)
    {
        var (picture, sound) = resourceLoot[step];
        // Played before the picture is asked for, so the sound does not wait for the sprite.
        SoundPlayer.LoadAndPlay(sound);
        ItemSprites.LoadItem(sprite =>
        {
            Raise(parent, sprite, info.GetDungeonLevelColor(dungeons.Level, dungeons.Look));
            Raise(parent, value.ToNumberString());
        }, picture);
    }

    /// <param name="value">Keys won, or lost.</param>
    public static void ShowKeys(RectTransform parent, Dungeons dungeons, DotInfo info, int value, Vector2 position)
    {
        if (value == 0) return;
        ItemSprites.LoadItem(sprite =>
        {
            // Raise may return null, hence the conditional call; picture and count are moved by
            // the same position so that they stay together.
            Raise(parent, sprite, info.GetDungeonLevelColor(dungeons.Level, dungeons.Look))?.Move(position);
            ShowKeyCount(parent, value)?.Move(position);
        }, keyPicture);
    }

    /// <param name="value">Coins.</param>
    public static void ShowGold(RectTransform parent, long value)
    {
        Raise(parent, (value / Resources.CoinsPerGold).ToGoldString());
        SoundPlayer.LoadAndPlay("sounds/underworld/harvest_gold");
    }

    /// <summary>Says over a door or a coffin why it stays shut.</summary>
    public static void ShowRefusal(RectTransform parent, string textID) => Raise(parent, LocaProvider.Localize(textID).MakeRed());

    /// <summary>Lets a number rise: large enough for a whole room, and gone before the next blow's.</summary>
    public static FloatingText? Raise(RectTransform parent, string text) => Enlarge(FloatingTextManager.Create(parent, text));

    static FloatingText? Raise(RectTransform parent, Sprite? sprite, Color tint, float scale = 1) =>
        Enlarge(FloatingTextManager.Create(parent, sprite, tint, scale));

    static FloatingText? Enlarge(FloatingText? view)
    {
        if (view == null) return null;
        view.Proclaim();
        view.HoldSeconds = ReadingSeconds;
        view.MoveSpeedFactor = RisingSpeed;
        return view;
    }

    /// <summary>A single key needs no number.</summary>
    static FloatingText? ShowKeyCount(RectTransform parent, int keys)
    {
        // 3 gives 3x, -2 gives a red -2x and -1 a red -1x; 0 and 1 give no text, so a single key
        // won is its picture alone.
        if (keys is 0 or 1) return null;
        string count = string.Create(CultureInfo.InvariantCulture, $"{keys}x");
        return Raise(parent, keys < 0 ? count.MakeRed() : count);
    }
}
