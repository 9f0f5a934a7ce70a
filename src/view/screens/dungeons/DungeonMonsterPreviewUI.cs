namespace KestroGames.Varnquist.View.Screens;

/// <summary>An enemy in the queue, with marks for the epic item or the key that he carries.</summary>
public sealed class DungeonMonsterPreviewUI : DungeonEnemyPicture
{
    [Bound] ToolTip epicTooltip = null!;
    [Bound] Image keyIcon = null!;

    /// <param name="keyIndex">0 for no key.</param>
    /// <param name="epicLevel">0 where it is not known.</param>
    public void UpdateData(GameModel model, int keyIndex, bool hasEpic, int epicLevel)
    {
        UpdateEpicHint(hasEpic, epicLevel);
        UpdateKeyHint(model, keyIndex);
    }

    void UpdateEpicHint(bool hasEpic, int epicLevel)
    {
        epicTooltip.GetText = () => LocaProvider.Localize("epic_item")
            + (epicLevel > 0 ? " " + LocaProvider.Localize("rune_max_value", TextIcons.ItemLevel + epicLevel.ToNumberString()) : "");
        epicTooltip.Object.Active = hasEpic;
    }

    void UpdateKeyHint(GameModel model, int keyIndex)
    {
        keyIcon.Object.Active = keyIndex > 0;
        if (keyIndex <= 0) return;
        var key = new Item(new ItemIdentifier(ItemType.Key, keyIndex));
        ItemSprites.LoadItem(keyIcon, key.Identifier);
        ItemToolTipHelper.SetRewardToolTip(keyIcon.Get<ToolTip>()!, model, key);
    }
}
