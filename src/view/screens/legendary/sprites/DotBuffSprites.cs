/*
 * Finds the sprite for a buff type in a dictionary that is built from the sprites' names on first
 * use and then kept, so Sprites must be filled before that.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The signs of blessings and mishaps. Their names say which is which: "buff_3", "debuff_2".</summary>
[LiesIn("dot/buffs")]
public sealed class DotBuffSprites
{
    const int DebuffOffset = 100;

    Dictionary<DungeonBuffType, Sprite>? buffDict;

    public Sprite EmptyBuffSlot { get; set; } = null!;
    public Sprite EmptyDebuffSlot { get; set; } = null!;
    public List<Sprite> Sprites { get; set; } = [];
    public Sprite Fallback { get; set; } = null!;

    public Sprite GetBuffSprite(DungeonBuffType type) => (buffDict ??= BuildBuffDict()).GetValueOrDefault(type, Fallback);

    Dictionary<DungeonBuffType, Sprite> BuildBuffDict()
    {
        var byType = new Dictionary<DungeonBuffType, Sprite>();
        // The number after the last underscore is the type: "buff_3" gives 3, "debuff_2" gives
        // 102. Names without a number, or with 0, are passed over, and of two equal ones the later
        // wins.
        foreach (var sprite in Sprites)
            if (int.TryParse(sprite.Name.Split('_')[^1], CultureInfo.InvariantCulture, out int number) && number != 0)
                byType[(DungeonBuffType)(sprite.Name.Contains("debuff") ? number + DebuffOffset : number)] = sprite;
        return byType;
    }
}
