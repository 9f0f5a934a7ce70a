/*
 * Loads a stored hero from a text fixture into the world's database, logs in, and compares first
 * the client's Model and then the server's hero with the known values. The quest that was under
 * way in the save is finished at the end, which shows that the hero can also be played on.
 */
using KestroGames.PracticeWorld;

namespace KestroGames.Tests;

/// <summary>The fixture is what an early version stored of one hero: a line for each part. It is never brought up to date.</summary>
public class OldSaveTests() : WorldClient(isStored: true)
{
    [Fact]
    public void A_hero_of_an_early_version_opens_with_all_she_had()
    {
        Reopen(() =>
        {
            // Each line holds three fields parted by tabs: the first two form the key, the third
            // is the value. ReadLines is lazy, so the file is read while ToDictionary runs, and a
            // repeated key would throw there.
            var parts = File.ReadLines(Path.Combine(AppContext.BaseDirectory, "world", "old-save.txt")).Select(line => line.Split('\t'));
            using var file = new Database(WorldFile);
            file.Save(parts.ToDictionary(part => (part[0], part[1]), string? (part) => part[2]), saves: 1);
        });
        LoginAgain();
        Do(new PlayerPollScrapbookRequest());

        var own = Model.Players.Own;
        var purse = Model.Ressources;
        Assert.Equal(DataTrouble.None, World.Trouble);
        Assert.Equal((Class.Scout, 100, 7376L, 506, 3), (own.Class, own.Level, own.XP, own.AttributeBought[1], (int)own.Mount));
        Assert.Equal((899_785_022, 1013, 88_460, 7), (purse.Coins, purse.Mushrooms, purse.Metal, purse.Wood));
        Assert.Equal([2051, 2052, 2053, 2053, 56, 2064, 66, 57, 2062], own.Inventory.ItemsEquipped.Take(9).Select(item => item.RawPicIndex));
        Assert.Equal((2, 351), (own.Inventory.GetWeapon(false)!.UpgradeLevel, own.Inventory.GetWeapon(false)!.MaxDamage));
        Assert.Equal(2007, own.OwnInventory.Backpack[1].RawPicIndex);
        Assert.Equal((2, 5370, 3L), ((int)Model.GameStateMachine.CurrentQuest, Model.Tavern.AdventureTime, own.GuildID));
        // The filter keeps types up to Doll and the training camp, so unlocks of other types do
        // not disturb the comparison.
        Assert.Equal([new Unlock(UnlockType.TrainingCampDungeon, 1)],
            own.FeatureUnlocks.Where(unlock => unlock.Type <= UnlockType.Doll || unlock.Type == UnlockType.TrainingCampDungeon));
        Assert.True(Model.Scrapbooks.FoundCollectionThings![95]);
        // These values are read from the server's hero instead of the client's Model.
        Change(me =>
        {
            Assert.Equal((1, 25, 12, FrameType.Gold), (me.Toilet.Aura, me.Toilet.Mana, me.Vacation.Mushrooms, me.Settings.Frame));
            Assert.Equal((2, FriendStatus.Friend), (Assert.Single(me.Character.Potions).Kind, me.Talk.StatusOf(17)));
            Assert.NotNull(me.Bags.Doll);
        });

        Wait(315);
        Do(new PlayerAdventureFinishedRequest(SkipFlag.None));
        // The purse was fetched before the quest ended, so this relies on the model updating that
        // same object. At least 88,377 coins must have been added to the 899,785,022.
        Assert.True(purse.Coins >= 899_785_022 + 88_377);
    }
}
