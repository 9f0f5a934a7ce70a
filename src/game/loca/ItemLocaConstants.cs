/*
 * Holds text IDs as compile-time constants, so resources, potions and fruits can be named without
 * an item at hand. Apart from the suffix ID they follow the pattern that
 * ItemLocaHelper.ItemNameTextID builds for items without a class part: two digits for the type,
 * three for the picture.
 */
namespace KestroGames.Varnquist.Loca;

/// <summary>Names of what is no equipment, yet stands among the items' texts.</summary>
public static class ItemLocaConstants
{
    public const string LIFE_POTION = "item_type_12_pic_016";
    public const string WOOD = "item_type_12_pic_017";
    public const string STONE = "item_type_12_pic_018";
    public const string SOULS = "item_type_12_pic_019";
    public const string ARCANE = "item_type_12_pic_020";
    public const string METAL = "item_type_12_pic_021";
    public const string LUCKY_COINS = "item_type_12_pic_022";
    public const string FRUIT_1 = "item_type_16_pic_031";
    public const string FRUIT_2 = "item_type_16_pic_032";
    public const string FRUIT_3 = "item_type_16_pic_033";
    public const string FRUIT_4 = "item_type_16_pic_034";
    public const string FRUIT_5 = "item_type_16_pic_035";
    public const string ITEM_NAME_NO_SUFFIX = "item_name_no_suffix";
}
