/*
 * Copies the witch's state into the model's MagicShop and reports that shop as dirty. Values that
 * were not sent keep their old content. WitchPrice is not among them: it comes with the player
 * save.
 */
namespace KestroGames.Varnquist.Network.Messages;

/// <summary>The witch's kettle and her scrolls.</summary>
public sealed class witchdataDataType : AComplexDataType
{
    public override int LongSize => 35;

    [MessageOrder(0, 3, 1)] public long? level;
    [MessageOrder(4, 7, 1)] public long? exp;
    [MessageOrder(8, 11, 1)] public long? expnext;
    [MessageOrder(12, 15, 1)] public long? todayitemtyp;
    [MessageOrder(16, 19, 1)] public long? lastdayitemreroll;
    [MessageOrder(20, 23, 1)] public long? status;
    [MessageOrder(24, 27, 1)] public long? cookingcompletedate;
    [MessageOrder(28, 31, 1)] public long? itemcookedcount;
    /// <summary>
    /// Nine records over the 108 offsets from 32 to 139, so 12 each, or three numbers.
    /// </summary>
    [MessageOrder(32, 139, 9)] public itemcookedDataType?[]? itemscooked;

    public override void Handle(GameModel model, Response response, string messageName)
    {
        var witch = model.MagicShop;
        // Kept with the other reroll times rather than in the shop.
        model.RerollTimes.Witch = lastdayitemreroll ?? model.RerollTimes.Witch;
        witch.CookingCompletDate = cookingcompletedate ?? witch.CookingCompletDate;
        witch.NextXP = expnext ?? witch.NextXP;
        witch.XP = exp ?? witch.XP;
        witch.ItemCookedCount = itemcookedcount ?? witch.ItemCookedCount;
        // The old scrolls go in as well, and a null result keeps them, so a message without
        // scrolls does not empty the list.
        witch.Scrolls = itemcookedDataType.FromDataType(itemscooked, witch.Scrolls) ?? witch.Scrolls;
        witch.Level = level ?? witch.Level;
        witch.Status = status ?? witch.Status;
        witch.TodayItemType = todayitemtyp?.ToItemType() ?? witch.TodayItemType;
        response.AddDirtyModel(witch);
    }
}
