/*
 * Shows the character sheet in its many conditions, and the comparison and frame selector that are
 * reached from elsewhere. A state enters as a new hero or as a collector with equipment, changes
 * what it needs, and then opens a sheet with OpenSheet or LookAt. The TurnTo and ClickOnSheet
 * calls work on the sheet opened last, so they have to come after that.
 */
using static KestroGames.Varnquist.Stage.ItemPlay;
using static KestroGames.Varnquist.Stage.SheetPlay;

namespace KestroGames.Varnquist.Stage;

/// <summary>The character sheet: the own one, those of companions and strangers, and the choice of a frame.</summary>
static class SheetStates
{
    const int LargeStrengthPotion = 11;

    /// <summary>
    /// Several buttons share this name, and the first one is hovered.
    /// </summary>
    [State("CharacterPortrait", "new hero")]
    static void NewHero(PlayedClient client) => client.Enter().OpenSheet().Host.Hover(OnSheet<KestroButton>("increaseButtons").First().Object);

    /// <summary>
    /// One method serves both screens, since OpenSheet awaits the upright or the wide sheet
    /// according to ScreenManager.IsPortrait.
    /// </summary>
    [State("Character", "fullest")]
    [State("CharacterPortrait", "fullest")]
    static void Fullest(PlayedClient client)
    {
        client.Collector(Class.Assassin, equipment: 12).Bless("frame", (long)FrameType.Gold);
        client.Bless("level", 400);
        client.Bless("gold", 987_654_300);
        client.Bless("potion", LargeStrengthPotion);
        // Puts on the frame that was blessed above, so the blessing has to come first.
        client.Do(new PlayerSetActiveFrameRequest(FrameType.Gold));
        // Index runs before Where, so a potion in sixth position keeps index 5 however few potions
        // there are. ToArray finishes the search before the moves below change the backpack.
        foreach (var (index, item) in Packed.Index().Where(packed => packed.Item.IsPotion).ToArray())
        {
            var (area, place) = OwnInventory.GetPositionFromBackpackIndex(index);
            client.Do(new PlayerItemMoveRequest(area, place, DragDropArea.Inventory, 0, item));
        }
        client.CloseDialogs().OpenSheet();
    }

    /// <summary>A winner of the guild tournament. The small portrait at the edge shows it too.</summary>
    [State("CharacterPortrait", "with a medal")]
    static void Medal(PlayedClient client)
    {
        client.Enter(level: 30).CloseDialogs();
        var own = PlayedClient.Model.Players.Own;
        // Adds the medal to the flags and leaves the others as they are.
        own.SpecialFlags |= PlayerSpecialFlags.GuildTournamentGold;
        own.Changed();
        client.OpenSheet();
    }

    [State("CharacterPortrait", "description")]
    static void Description(PlayedClient client) => client.Enter(Class.Mage, Race.Elf, Gender.Female).OpenSheet().TurnTo(CharacterTab.Description);

    [State("CharacterPortrait", "info of a beginner")]
    static void LockedInfo(PlayedClient client) => client.Enter(Class.Scout).OpenSheet().TurnTo(CharacterTab.Info);

    /// <summary>
    /// Single expects exactly one "rankInfo" on the sheet and throws otherwise.
    /// </summary>
    [State("CharacterPortrait", "info")]
    static void Info(PlayedClient client) =>
        client.Collector(equipment: 3).OpenSheet().TurnTo(CharacterTab.Info).Host.Hover(OnSheet<CharacterInfoIcon>("rankInfo").Single().Object);

    [State("CharacterPortrait", "own actions")]
    static void OwnActions(PlayedClient client) => client.Enter(Class.Berserker, Race.Orc).OpenSheet().TurnTo(CharacterTab.Interactions);

    [State("CharacterPortrait", "doll")]
    static void Doll(PlayedClient client) => client.Collector(equipment: 3).OpenSheet().TurnTo(CompanionType.Doll);

    /// <summary>
    /// The first TurnTo changes whose sheet is shown, the second clicks a tab on it.
    /// </summary>
    [State("CharacterPortrait", "companion")]
    static void Companion(PlayedClient client) => client.Collector(equipment: 3).OpenSheet().TurnTo(CompanionType.Mark).TurnTo(CharacterTab.Description);

    [State("CharacterPortrait", "stranger")]
    static void Stranger(PlayedClient client) => client.Enter(level: 30).CloseDialogs().LookAt(rank: 2);

    [State("CharacterPortrait", "actions with a stranger")]
    static void Actions(PlayedClient client) => client.Enter(level: 30).CloseDialogs().LookAt(rank: 40).TurnTo(CharacterTab.Interactions);

    [State("CharacterPortrait", "nobody")]
    static void Nobody(PlayedClient client)
    {
        client.Enter().CloseDialogs();
        // Goes to the command directly with null for a name, because LookAt takes its name from a
        // ranked hero.
        new ShowPlayerCommand(null, ScreenPosition.Right, CharacterScreenMode.None).Execute();
        client.Settle();
    }

    /// <summary>
    /// The buttons count from 0, so 3 is the fourth. They are looked for once the interactions tab
    /// is showing.
    /// </summary>
    [State("CharacterCompare", "usual")]
    static void Compare(PlayedClient client) =>
        client.Enter(level: 30).CloseDialogs().LookAt(rank: 2).TurnTo(CharacterTab.Interactions).ClickOnSheet("interactionButtons", 3);

    [State("FrameSelector", "two grids")]
    static void Frames(PlayedClient client)
    {
        client.Enter();
        // The frames are handed out before the options open, so the selector finds them owned.
        foreach (var frame in (FrameType[])[FrameType.Gold, FrameType.Zen, FrameType.WorldBossGold]) client.Bless("frame", (long)frame);
        client.OpenOptions(SettingsTab.Character).Reach("frameButton");
        client.Settle();
    }
}
