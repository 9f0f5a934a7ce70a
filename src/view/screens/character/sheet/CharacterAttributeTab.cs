/*
 * Fills the tab from the sheet's properties: Setup shows the stats of the subject, then the
 * player's potions, then chooses the buttons. It can be called again for another subject, as each
 * call sets both buttons anew. TellIfProlonged compares with the potions of the last Setup, so it
 * has to run before the tab is filled with the new ones.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The first tab of a sheet: attributes, potions, and up to two buttons for what is done most often.</summary>
public sealed class CharacterAttributeTab : Component
{
    public enum Actions { Default = 0, WatchFight = 1 }

    [Bound] StatsView statsView = null!;
    [Bound] List<CharacterPotionInfo> potionInfos = null!;
    [Bound] SheetActionButton actionButton1 = null!;
    [Bound] SheetActionButton actionButton2 = null!;

    public void Setup(CharacterScreenProperties sheet)
    {
        // The sheet must have a player, also when a companion or the doll is shown, because the
        // potions are his.
        var player = sheet.Player!;
        statsView.ShowAttributeLevelButtons = !sheet.ReadonlyView;
        switch (sheet.GetSubject())
        {
            case Doll doll: statsView.SetStatsDoll(doll, player); break;
            case Companion companion: statsView.SetStats(companion); break;
            default: statsView.SetStats(player); break;
        }
        // With fewer potions than places the remaining places get null; potions beyond the last
        // place are not shown.
        for (int i = 0; i < potionInfos.Count; i++) potionInfos[i].Show(player.Potions.ElementAtOrDefault(i), interactable: !sheet.ReadonlyView);
        SetupActions(sheet);
    }

    /// <summary>For a potion that has just been drunk, while the tab still shows those from before.</summary>
    /// <param name="otherPlace">Where to tell it while another tab is open.</param>
    public void TellIfProlonged(Item potion, RectTransform otherPlace)
    {
        // No match means that the potion is a new one, and nothing is said.
        if (potionInfos.Find(info => info.Potion?.RawType == potion.Index) is not { } same) return;
        bool isForLife = same.Potion!.Type == AttributeType.Life;
        FloatingTextManager.CreateLocalized(Running ? same.Rect : otherPlace,
            isForLife ? "floating_text_life_potion_prolonged" : "floating_text_potion_prolonged");
    }

    void SetupActions(CharacterScreenProperties sheet)
    {
        // The order decides: watching a fight goes before the doll, and the doll before arena and
        // underworld, which are checked independently of each other.
        if (sheet.AttributeTabActions == Actions.WatchFight)
        {
            actionButton1.ShowWatchFight(sheet);
            actionButton2.Hide();
        }
        else if (sheet.CheckIfDollIsOpenable() && !sheet.Companion.IsTowerCompanion()) ShowDollActions(isDollShown: sheet.Companion == CompanionType.Doll);
        else
        {
            if (sheet.IsWithinReach()) actionButton1.ShowArenaFight(sheet);
            else actionButton1.Hide();
            if (sheet.CheckIfUnderworldIsOpenable()) actionButton2.ShowUnderworldLure(sheet);
            else actionButton2.Hide();
        }
    }

    void ShowDollActions(bool isDollShown)
    {
        actionButton1.Show(IconProvider.SwapItemIcon, "", () => actionButton1.Button.Send(new SwapItemsAction(DragDropArea.Doll)), "item_swap_tooltip");
        // While the doll is shown the button leads to None, the hero; from the hero or another
        // companion it leads to the doll.
        actionButton2.Show(isDollShown ? IconProvider.CharacterIcon : IconProvider.DollIcon, "",
            () => new ShowCompanionCommand(isDollShown ? CompanionType.None : CompanionType.Doll).Execute(), "toggle_doll");
    }
}
