/*
 * Checks how players and pets are requested and cached, and what the own character knows about
 * itself. WithServer collects requests in sent and replies with whatever answer returns; nothing
 * is delivered until Run is called. The request tests therefore ask first, then run, then look at
 * the callbacks. The remaining tests set the own character, stored characters or pets directly and
 * compare the results.
 */
namespace KestroGames.Tests;

public class PlayerTests : WithServer
{
    [Fact]
    public void A_player_is_asked_for_once_and_again_when_it_is_old()
    {
        var players = Model.Players;
        // The own player is given out at once, without a request, so it does not count towards the
        // single one expected below.
        players.Own.ID = 3;
        Assert.True(players.TryGetPlayer(3, null, out var player) && player == players.Own);

        var heard = new List<Player?>();
        // The second question finds the first still open and must join it instead of sending
        // another. Both callbacks still have to hear the answer.
        Assert.False(players.TryGetPlayer(5, heard.Add, out player));
        Assert.False(players.TryGetPlayer(5, heard.Add, out player));
        var ann = new Player(Model) { ID = 5, TimeStamp = Now, Character = { Name = "Ann" } };
        players.AddPlayer(new(5, "Ann", ""), ann);
        Run();
        Assert.Single(sent);
        Assert.Equal([ann, ann], heard);

        // Data is fresh for up to 5 seconds. At 6 the result is false, but the out parameter still
        // carries the old player so that a caller has something to show; switching off
        // useUpToDatePlayerData accepts that player as a full result.
        Clock.Advance(TimeSpan.FromSeconds(5));
        Assert.True(players.TryGetPlayer("Ann", null, out player) && player == ann);
        Clock.Advance(TimeSpan.FromSeconds(1));
        Assert.False(players.TryGetPlayer("Ann", null, out player));
        Assert.Equal(ann, player);
        Assert.True(players.TryGetPlayer(5, null, out _, useUpToDatePlayerData: false));
    }

    [Fact]
    public void An_answer_that_broke_off_has_brought_nobody()
    {
        // The data stops after four fields. The callback is told null, and no half-read player may
        // stay in the cache, which the second question proves.
        answer = () => WebAnswer.Of("otherplayer.playerlookat:5/0/1/0");
        var heard = new List<Player?>();
        Model.Players.TryGetPlayer(5, heard.Add, out _);
        Run();
        Assert.Null(Assert.Single(heard));
        Assert.False(Model.Players.TryGetPlayer(5, heard.Add, out var player));
        Assert.Null(player);
    }

    [Fact]
    public void A_lost_question_can_be_asked_again()
    {
        // A failure must clear the open question, or the second one would wait forever and sent
        // would stay at 1. Only the first caller asked to be told null on errors, so one callback
        // is heard for two requests.
        var heard = new List<Player?>();
        answer = () => WebAnswer.Failed("no connection");
        Model.Players.TryGetPlayer(5, heard.Add, out _, invokeWithNullOnError: true);
        Run();
        Model.Players.TryGetPlayer(5, heard.Add, out _);
        Run();
        Assert.Equal((2, 1), (sent.Count, heard.Count));

        // Two of the 4 requests belong to the player above, so the three pet questions add just
        // two.
        var pets = new PetsData(Model);
        PetsHelper.TryGetPet(pets, 20, null, out _);
        PetsHelper.TryGetPet(pets, 21, null, out _);
        Run();
        // This answer succeeds without bringing any pet data, and the callback still receives pet
        // 21.
        answer = () => WebAnswer.Of($"Success:&timestamp:{Now}");
        int told = 0;
        Assert.False(PetsHelper.TryGetPet(pets, 21, pet => told = pet.ID, out _));
        Run();
        Assert.Equal((4, 21), (sent.Count, told));
    }

    [Fact]
    public void A_character_is_named_by_id_or_by_name()
    {
        // Equal ids or equal names are enough, provided the server text matches too. An identity
        // with only an id and one with only a name never match, although a full identity can equal
        // either of them.
        Assert.Equal(new WorldIdentity(5, ""), new WorldIdentity(5, "Ann", ""));
        Assert.Equal(new WorldIdentity("Ann", ""), new WorldIdentity(7, "Ann", ""));
        Assert.NotEqual(new WorldIdentity(5, "w1"), new WorldIdentity(5, ""));
        Assert.NotEqual(new WorldIdentity(5, ""), new WorldIdentity("Ann", ""));
    }

    [Fact]
    public void A_new_level_is_told_when_it_is_a_rise()
    {
        string told = "";
        EventBus.Instance.OnPlayerLevelUpEvent += () => told += Model.Players.Own.Level;
        // The first level of 5 is no rise, nor is a repeated 6 or the drop to 4. The handler reads
        // the level from the model, so the new value must be set before the event is raised.
        foreach (int level in new[] { 5, 6, 6, 4 }) Model.Players.Own.SetLevel(level);
        Assert.Equal("6", told);
    }

    [Fact]
    public void Logout_leaves_nothing_of_the_character()
    {
        var own = Model.Players.Own;
        own.CharacterInvoiceMail = "a@example.invalid";
        own.Character.Name = "Ann";
        // The eggs are the sum of the two Pet unlocks, 3 + 4 = 7; the PetNest unlock does not
        // count.
        own.FeatureUnlocks = [new(UnlockType.PetNest, 1), new(UnlockType.Pet, 3), new(UnlockType.Pet, 4)];
        own.OwnInventory.Backpack = [new(ItemType.Ring, 1, 1, Class.Mage)];
        own.PortraitFrames.TryAddFrame(FrameType.Gold, -1);
        Assert.Equal((7, true), (own.NumberOfPetEggs, own.HasGoldFrame));

        Model.ResetModel();

        // The own player is reset in place, so references held elsewhere stay valid. Without any
        // frame it still reports having FrameType.None.
        Assert.Same(own, Model.Players.Own);
        Assert.Equal(("", "", 0, 0, false, true, "int"), (own.CharacterInvoiceMail, own.Name, own.NumberOfPetEggs, own.OwnInventory.StorageSize,
            own.HasGoldFrame, own.HasFrame(FrameType.None), own.GuildLanguage));
    }

    [Fact]
    public void Potions_give_way_to_bigger_ones()
    {
        var own = Model.Players.Own;
        // All three slots are taken, by attributes 2, 1 and 3. Potion 2 is a small one for the
        // attribute of the medium 7 and is refused, while 7 and 12 may take over that slot. Potion
        // 4 has an attribute not in use: no slot is open to it, yet it can be drunk.
        own.Potions = [new(7, 0, 15), new(1, 0, 10), new(3, 0, 10)]; // a medium one for dexterity
        Assert.Equal([(false, false), (true, true), (true, true), (false, true)],
            new long[] { 2, 7, 12, 4 }.Select(index => (own.HasEmptyPotionSlot(index), own.CanDrinkPotion(index))));
    }

    /// <summary>
    /// Bert has a class of his own but wears items for a warrior. The player and the doll follow
    /// the class of the own character, set to Bard here.
    /// </summary>
    [Theory]
    [InlineData(CompanionType.Player, Class.Bard, DragDropArea.Inventory, Class.Bard)]
    [InlineData(CompanionType.Bert, Class.Bert, DragDropArea.TowerCompanion1, Class.Warrior)]
    [InlineData(CompanionType.Kunigunde, Class.Scout, DragDropArea.TowerCompanion3, Class.Scout)]
    [InlineData(CompanionType.Doll, Class.Bard, DragDropArea.Doll, Class.Bard)]
    public void Companions_have_classes_and_places(CompanionType type, Class @class, DragDropArea area, Class classForItems)
    {
        Model.Players.Own.Character.Class = Class.Bard;
        Assert.Equal((@class, area, classForItems), (PlayerHelper.GetCompanionClass(type, Model.Players.Own), PlayerHelper.GetDragDropArea(type),
            PlayerHelper.GetClassForArea(Model, area)));
    }

    [Fact]
    public void The_next_of_the_other_characters_is_waited_for()
    {
        PlayerPrefHandling.Init();
        // -1 means that no other character is busy; 0 could be mistaken for an action that is just
        // ending.
        Assert.Equal(-1, PlayerHelper.GetLowestOtherAccountActionTimer(Model));
        foreach (var (id, seconds) in new[] { (1, 10), (2, 90), (3, 60), (4, 0) })
        {
            PlayerPrefHandling.Local.ImportFromKestroStorage(new() { PlayerID = id, Name = $"p{id}", Server = "w1", Class = 1, Race = 1 }, save: true);
            var stored = PlayerPrefHandling.Local.GetCharacters()[^1];
            if (seconds > 0)
            {
                stored.ActionType = PlayerAction.Adventure;
                stored.ActionTimestamp = UnixTimestamp.UtcSeconds + seconds;
            }
            // Character 1 has the shortest wait, 10 seconds, but is the current one and must be
            // left out. Character 4 has no action, so the lowest of 90 and 60 remains.
            if (id == 1) ACharacterPlayerPrefHandling.CurrentCharacterData = stored;
        }
        Assert.Equal(60, PlayerHelper.GetLowestOtherAccountActionTimer(Model));
    }

    [Fact]
    public void Pets_are_walked_through_and_fed()
    {
        var pets = Model.Pets.Own!;
        // Only pets with a level are walked through, and the walk wraps around: after 100 comes 3,
        // and before 3 comes 100. GetFirstPet returns 60 even though the test gave that pet no
        // level.
        pets.GetPet(3).Level = 99;
        pets.GetPet(100).Level = 100;
        Assert.Equal((3, 100, 60), (pets.GetNextPet(pets.GetPet(100)).ID, pets.GetPrevIndex(pets.GetPet(3)).ID, pets.GetFirstPet(2).ID));
        Assert.Equal((100, -1, 1), (pets.GetHighestPetId(PetType.Water), pets.GetHighestPetId(PetType.Earth), pets.CaughtPets(PetType.Shadow)));

        Model.Ressources.Fruits = [10, 0, 0, 0, 0];
        pets.GetPet(3).Status = 1;
        Assert.Equal(1, pets.GetCountFruitsToFeed(3));
        // The setting alone does not raise the count; feeding 2 at once also takes the progress
        // set in Dungeon below. The result stays well under the ten fruits in stock, so the stock
        // is not what limits it.
        Model.Settings.PetsMultiFeedActive = true;
        Assert.Equal(1, pets.GetCountFruitsToFeed(3));
        pets.Dungeon = [20, 20, 20, 20, 20];
        Assert.Equal(2, pets.GetCountFruitsToFeed(3));
        Assert.Equal([PetType.Fire, PetType.Earth, PetType.None],
            new[] { 14, 23, 10 }.Select(index => PetHelper.GetPetTypeFromFruit(new(ItemType.Egg, index, 0, Class.Warrior))));
    }
}
