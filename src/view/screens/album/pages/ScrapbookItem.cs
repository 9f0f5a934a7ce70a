/*
 * Shows one row of an item page: a picture for each colour and a single name for them all.
 * SetItems cuts the row's share out of the page, decides per picture how it looks, and hands the
 * name to SetText. That method can be overridden to add more text, and the debug panel makes it
 * show plain names with their ids.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>An item in its colours. Until one of them is found, its name is written in cipher.</summary>
public class ScrapbookItem : Component
{
    const int CipherLine = 20, CipherBreaks = 5;

    static readonly Color greyedOut = new(0, 0, 0, 0.1f);

    [Bound] KestroText itemText = null!;
    [Bound] List<Image> itemImages = [];

    /// <summary>False if the page ends before this row.</summary>
    public bool SetItems(ItemPage page, int index)
    {
        // With five pictures, row 2 starts at item 10 and needs 15 items on the page; a row that
        // could only be partly filled is refused.
        int first = index * itemImages.Count;
        if (page.Items.Count < first + itemImages.Count) return false;
        bool hasUnknown = false, hasFound = false;
        foreach (var (place, image) in itemImages.Index())
        {
            var item = page.Items[first + place];
            bool isFound = page.Found[first + place];
            bool isUnknown = !isFound && item.Type == ItemType.None;
            hasUnknown |= isUnknown;
            hasFound |= isFound;
            image.Sprite = isUnknown ? AlbumScreen.OverlaySprites.Unknown : SpriteProvider.DefaultSprite;
            image.Color = isFound || hasUnknown ? Color.White : greyedOut;
            if (!isUnknown) ItemSprites.LoadItem(image, item);
        }
        // One found colour, or one unknown item, is enough for a readable text. The row is named
        // after its first item.
        SetText(page, first, obfuscateText: !hasFound && !hasUnknown, hasUnknown ? "item_unknown" : ItemLocaHelper.ItemNameTextID(page.Items[first]));
        return true;
    }

    protected virtual void SetText(ItemPage page, int startIndex, bool obfuscateText, string itemId)
    {
        string name = LocaProvider.Localize(itemId, LocaSettings.FirstPart);
        ScrapbookViewHelper.SetItemFont(itemText, showEncoded: obfuscateText && !DebugPanel.IsEnabled);
        itemText.Text = DebugPanel.IsEnabled ? $"{DebugName(page, startIndex).MakeRed()} {name}" : obfuscateText ? Encipher(name) : name;
    }

    /// <summary>The same letters in every run, which the runtime's own hash would not give.</summary>
    static string Encipher(string name) =>
        RandomStringGenerator.GetRandomString(name.Aggregate(0, (hash, letter) => unchecked(hash * 31 + letter)), name.Length, CipherLine, CipherBreaks);

    /// <summary>
    /// Colour variants share one name: "Hat12_3" becomes "Hat1[1-5]_3", the character before the
    /// last underscore giving way to the range. An id without an underscore past its start stays
    /// whole.
    /// </summary>
    static string DebugName(ItemPage page, int startIndex)
    {
        string id = page.Items[startIndex].ToString();
        return page.HasColorVariants && id.LastIndexOf('_') is > 0 and var end ? $"{id[..(end - 1)]}[1-5]{id[end..]}" : id;
    }
}
