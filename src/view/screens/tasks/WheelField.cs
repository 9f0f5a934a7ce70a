namespace KestroGames.Varnquist.View.Components;

/// <summary>One of the ten fields of the wheel of fortune.</summary>
/// <param name="Prize">What its result text is called; empty where a picture is shown instead.</param>
/// <param name="Mood">What the keeper thinks of paying it.</param>
/// <param name="RaisedBy">The special day that makes it worth more.</param>
public sealed record WheelField(string Prize, Func<WheelSprites, Sprite?> Icon, FortuneGuyMood Mood, SpecialSubEvent RaisedBy)
{
    public const int Count = 10;

    /// <summary>A fruit that is merely counted: the result's second number is its picture, not a slot of the backpack.</summary>
    const int FruitResult = 21, FruitField = 3;

    public const string Gold = "gold", Experience = "exp";

    static readonly WheelField[] first =
    [
        new("mushroom", sprites => sprites.Mushroom, FortuneGuyMood.Happy, SpecialSubEvent.None),
        new("wood", sprites => sprites.WoodSmall, FortuneGuyMood.Happy, SpecialSubEvent.Fortress),
        new(Experience, sprites => sprites.XPLarge, FortuneGuyMood.Happy, SpecialSubEvent.XP),
        new("stones", sprites => sprites.StoneSmall, FortuneGuyMood.Happy, SpecialSubEvent.Fortress),
        new(Gold, sprites => sprites.GoldLarge, FortuneGuyMood.Angry, SpecialSubEvent.Gold),
        new("", sprites => sprites.Item, FortuneGuyMood.SuperAngry, SpecialSubEvent.EpicGamble),
        new("wood", sprites => sprites.WoodLarge, FortuneGuyMood.Angry, SpecialSubEvent.Fortress),
        new(Experience, sprites => sprites.XPSmall, FortuneGuyMood.Happy, SpecialSubEvent.XP),
        new("stones", sprites => sprites.StoneLarge, FortuneGuyMood.Angry, SpecialSubEvent.Fortress),
        new(Gold, sprites => sprites.GoldSmall, FortuneGuyMood.Happy, SpecialSubEvent.Gold),
    ];

    /// <summary>What the second wheel has in place of the small fields.</summary>
    static readonly Dictionary<int, WheelField> second = new()
    {
        [1] = new("arcane", sprites => sprites.Crystal, FortuneGuyMood.Angry, SpecialSubEvent.Blacksmith),
        [FruitField] = new("", sprites => sprites.Fruits, FortuneGuyMood.SuperAngry, SpecialSubEvent.PetDay),
        [9] = new("souls", sprites => sprites.Souls, FortuneGuyMood.Angry, SpecialSubEvent.Underworld),
    };

    /// <summary>The field on which the wheel rests for a result.</summary>
    public static int IndexOf(int result) => result == FruitResult ? FruitField : result;

    /// <summary>Null for a result that this wheel does not have.</summary>
    public static WheelField? Of(WheelType wheel, int result) =>
        wheel != WheelType.Normal && second.TryGetValue(IndexOf(result), out var field) ? field : first.ElementAtOrDefault(result);

    public static bool IsCountedFruit(WheelType wheel, int result) => result == FruitResult || (result == FruitField && wheel == WheelType.NewWithFruit);
}
