namespace KestroGames.PracticeWorld;

/// <summary>Gives an epic or legendary item the look of another one that is in the album.</summary>
sealed class ItemChancePicture : Command
{
    public override void Run(Call call)
    {
        var slot = Slot.Own(call, 0);
        int picture = call.Int(2, 1, short.MaxValue);
        var item = Smith.Accept(call, slot);
        var changed = item.WithPicture(picture);
        call.Refuse(!IsSpecial(item) || changed.Class != item.Class || changed.Index == item.Index || !IsKnown(call.Me.Album, changed));
        call.Pay(mushrooms: Blacksmith.ChangeLookMushroomPrice);
        slot.Item = changed;
    }

    static bool IsSpecial(Item item) => item.IsEpic || item.IsLegendary;

    /// <summary>Legendary armour counts when it was found for any class.</summary>
    static bool IsKnown(Album album, Item look)
    {
        if (look.IsEpic) return AlbumPlaces.OfItem(look) is { } place && album.Found.Contains(place);
        if (look.Index >= ScrapbookLegendarySetRange.FirstSet + ScrapbookLegendarySetRange.BlockLength) return false;
        Class[] classes = look.Type is >= ItemType.Armor and <= ItemType.Belt ? [Class.Warrior, Class.Mage, Class.Scout] : [look.Class];
        return classes.Any(own => AlbumPlaces.OfLegendary(new Item(look.Type, (int)look.Index, 1, own)) is { } place && album.Legendaries.Contains(place));
    }
}
