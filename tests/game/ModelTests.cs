/*
 * Checks the root model and the parts that hang from it: reset, creation, timed actions, periodic
 * updates and error handlers. The later tests turn server numbers and reward data into
 * enumerations, cards and sums. WithModel supplies Model, Now and a clock that moves only when a
 * test advances it or plays a frame, so times can be compared exactly.
 */
namespace KestroGames.Tests;

public class ModelTests : WithModel
{
    /// <summary>
    /// Reads the parts through reflection, so a part added to GameModel as a property is covered
    /// without a change here. Root is left out because it leads back up to the model instead of
    /// down to a part.
    /// </summary>
    static AModel<GameModel>[] Parts(GameModel model) =>
        [.. typeof(GameModel).GetProperties().Where(p => p.PropertyType.IsAssignableTo(typeof(AModel<GameModel>)) && p.Name != "Root")
            .Select(p => (AModel<GameModel>)p.GetValue(model)!)];

    [Fact]
    public void Logout_resets_the_parts_in_place()
    {
        // The instances are kept from before the reset, because the last check compares them by
        // reference with those found afterwards.
        var before = Parts(Model);
        Assert.All(before, part => Assert.Same(Model, part.Root));
        // Config and Chat are swapped out on purpose. The reset has to keep the new Config with
        // its server 5 and has to make a new Chat tied to the model, so the two old instances are
        // the ones missing at the end; the other parts must survive as the same objects.
        Model.Config = new() { initial_server_id = 5 };
        Model.Ressources.Coins = 12_345;
        Model.Chat = null!;

        Model.ResetModel();

        Assert.Equal(0, Model.Ressources.Coins);
        Assert.Equal(5, Model.Config.initial_server_id);
        Assert.Same(Model, Model.Chat.Root);
        Assert.Equal(["Chat", "Config"], before.Except(Parts(Model)).Select(part => part.GetType().Name).Order());
    }

    [Fact]
    public void A_part_that_asks_for_the_model_while_it_is_made_finds_it()
    {
        // The old model must be gone first, or reading Model inside the action would just return
        // the finished one.
        GameModelManager.Forget();
        Preferences.SetText(Settings.LANGUAGE, "fr");
        GameModel? seen = null;
        LocaProvider.RequestLanguageAction = _ => seen = Model;
        // Arguments are evaluated from left to right: reading Model makes the new model, which
        // runs the action and fills seen before seen is read as the second argument.
        Assert.Same(Model, seen);
    }

    [Fact]
    public void The_end_of_an_action_is_told_once_for_each_end_time()
    {
        var action = Model.GameStateMachine;
        int told = 0;
        action.ActionEndedEvent += () => told++;
        // The meaning of ActionIndex depends on the status: while questing, 2 is the quest and the
        // working hours stay 0. Start and end lie 10 seconds to either side of now, which gives 20
        // in total and 10 left.
        action.ActionStatus = ActionStatus.Questing;
        action.ActionIndex = 2;
        action.ActionStartTime = Now - 10;
        action.ActionEndTime = Now + 10;

        Assert.Equal((10.0, 20L, (short)2, (short)0), (action.ActionSecondsLeft, action.TotalActionDuration, action.CurrentQuest, action.WorkingHours));
        action.DoUpdate();
        Assert.Equal(0, told);
        Clock.Advance(TimeSpan.FromSeconds(11));
        // Two updates after the end must raise the event once, since DoUpdate runs again and again
        // while the end time stays in the past.
        action.DoUpdate();
        action.DoUpdate();
        Assert.Equal(1, told);
        // Assigning the end time arms the event again, so the next update tells it a second time.
        // ResetModel disarms it, and the update after that stays silent.
        action.ActionEndTime = Now + 10;
        action.DoUpdate();
        Assert.Equal(2, told);
        action.ResetModel();
        action.DoUpdate();
        Assert.Equal(2, told);
    }

    [Fact]
    public void A_part_ticks_when_more_than_a_second_has_passed()
    {
        // Eleven frames make 0.99 seconds, which is not enough, and twelve make 1.08. The surplus
        // of 0.08 is not carried over: if it were, the second tick would come at frame 23 instead
        // of 24.
        var ticks = new List<int>();
        var part = new Ticking(Model, () => ticks.Add(Time.Frame));
        for (int frame = 1; frame <= 24; frame++)
        {
            Main.Frame(0.09);
            part.Update();
        }
        Assert.Equal([12, 24], ticks);
    }

    /// <summary>
    /// Smallest part that can be updated: Update of the base class decides when DoUpdate runs, and
    /// the callback records it.
    /// </summary>
    sealed class Ticking(GameModel root, Action tick) : AUpdatableModel<GameModel>(root)
    {
        public override void DoUpdate() => tick();
        public override void ResetModel() { }
    }

    [Fact]
    public void An_error_goes_to_those_who_asked_for_its_exact_text()
    {
        // Each handler appends its digit, so the string shows who ran and in which order. The
        // first error reaches both and gives "12"; the second finds only Second and adds "2". The
        // handler under the capitalised text stays registered but must not count as a match at the
        // end.
        string calls = "";
        void First(GameModel model, Response response) => calls += "1";
        void Second(GameModel model, Response response) => calls += "2";
        var error = Response.CreateErrorResponse("character exists", null);

        Model.ErrorHandlers.Register("character exists", First);
        Model.ErrorHandlers.Register("character exists", Second);
        Model.ErrorHandlers.Register("Character exists", First);
        Assert.True(Model.ErrorHandlers.HandleError(Model, error));
        Model.ErrorHandlers.Unregister("character exists", First);
        Assert.True(Model.ErrorHandlers.HandleError(Model, error));
        Model.ErrorHandlers.Unregister("character exists", Second);
        Assert.False(Model.ErrorHandlers.HandleError(Model, error));
        Assert.Equal("122", calls);
    }

    /// <summary>
    /// Out-of-range numbers mostly become None, yet some values without a name, such as 7 or 12,
    /// are passed on as they are. Pet types are shifted down by one without a lower limit, so -1
    /// becomes -2.
    /// </summary>
    [Fact]
    public void Numbers_of_the_server_become_enumerations()
    {
        Assert.Equal(
            [AttributeType.None, (AttributeType)7, AttributeType.Luck],
            new long[] { 15, 7, 4 }.Select(v => v.ToAttributeType()));
        Assert.Equal([PetType.None, PetType.Shadow, (PetType)(-2), PetType.Water], new long[] { 0, 1, -1, 5 }.Select(v => v.ToPetType()));
        Assert.Equal([FightType.FortDefendNoRevenge, FightType.None, FightType.Idol], new long[] { 109, 100, 27 }.Select(v => v.ToFightType()));
        Assert.Equal([Class.Bert, (Class)12, Class.None, Class.None], new long[] { 10001, 12, 13, -5 }.Select(v => v.ToClass()));
        Assert.Equal([ItemType.None, ItemType.Scroll, ItemType.PaladinRay], new long[] { 13, 14, -1002 }.Select(v => v.ToItemType()));
        // Potions come in fives for each size. For 7, (7 - 1) / 5 = 1 means medium and (7 - 1) % 5
        // = 1 means the second attribute. 0 has no attribute but still counts as small, while 16
        // stands alone for life and has no size.
        Assert.Equal(
            [
                (AttributeType.None, PotionSize.Small), (AttributeType.Dexterity, PotionSize.Medium), (AttributeType.Luck, PotionSize.Big),
                (AttributeType.Life, PotionSize.None)
            ],
            new long[] { 0, 7, 15, 16 }.Select(v => (v.ToPotionAttributeType(), v.ToPotionSize())));
        // The return value tells whether the number is known, not whether something is unlocked: 0
        // is known and means None, 9 is unknown.
        Assert.Equal(
            [(false, UnlockType.None), (true, UnlockType.Companions), (true, UnlockType.None)],
            new long[] { 9, 1005, 0 }.Select(v => (v.ToUnlockType(out var type), type)));
        Assert.Equal(Gender.None, ((byte)200).ToGender());
        // Two frame flags set together match no single frame.
        Assert.Equal(FrameType.None, (PlayerSpecialFlags.HasGoldFrame | PlayerSpecialFlags.GuildTournamentGold).ToFrameType());
    }

    [Fact]
    public void A_face_is_written_as_requests_send_it()
    {
        // Three of the numbers join colour and shape as colour * 100 + shape: hair 5 in colour 3
        // is 305, and the two parts that share the colour become 301. The special portrait is
        // added as a tenth number only when it is set.
        Assert.Equal("1,101,101,1,101,1,1,1,1", new FaceData().ToString());
        Assert.Equal("1,305,301,1,301,1,1,1,1,7", new FaceData { Hair = 5, HairColor = 3, SpecialPortrait = 7 }.ToString());
    }

    /// <summary>
    /// Opening a card and being a reward are independent: shadow dungeon 18 is both, dungeon 17 is
    /// only a reward, and dungeon 15 only opens a card.
    /// </summary>
    [Theory]
    [InlineData(UnlockType.Dungeon, 15, DungeonCardType.Tower, false, false)]
    [InlineData(UnlockType.Dungeon, 1, DungeonCardType.Light, true, false)]
    [InlineData(UnlockType.Dungeon, 17, DungeonCardType.None, false, true)]
    [InlineData(UnlockType.ShadowDungeon, 18, DungeonCardType.YTDungeon, false, true)]
    [InlineData(UnlockType.ShadowDungeon, 2, DungeonCardType.None, false, true)]
    [InlineData(UnlockType.SandstormDungeon, 1, DungeonCardType.Sandstorm, false, false)]
    public void An_unlock_opens_a_card(UnlockType type, int id, DungeonCardType card, bool hasElement, bool isReward)
    {
        var unlock = new Unlock(type, id);
        Assert.Equal(card != DungeonCardType.None, UnlockHelper.TryGetDungeonCardTypeToUnlock(unlock, out var found, out bool element));
        Assert.Equal((card, hasElement, isReward), (found, element, UnlockHelper.IsFightOrExpeditionRewardUnlock(unlock)));
    }

    [Fact]
    public void Rewards_of_a_message_are_summed()
    {
        // After the first number the data is read in pairs of type and amount. The two pairs of
        // type 4 add up to 20 + 30 = 50 gold, type 23 gives its 5 to each of the five fruits, and
        // neither the pair 0, 10 nor the unpaired 3 at the end adds anything.
        Model.VacationMode.ParseRewardData([4, 0, 10, 4, 20, 4, 30, 23, 5, 3]);
        Assert.Equal(
            "Gold 50, Fruit1 5, Fruit2 5, Fruit3 5, Fruit4 5, Fruit5 5",
            string.Join(", ", Model.VacationMode.Rewards.Select(r => $"{r.Key} {r.Value}")));
    }
}
