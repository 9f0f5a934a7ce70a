/*
 * Opens the screens that celebrate something: a new level, an achievement, an unlocked feature or
 * element. The states are mostly single calls into Reach, Unlock or Element, which enter the game,
 * clear its dialogs, cause the event and wait for its screen. Clearing comes first so that a
 * greeting dialog doesn't stand before the celebration. If the expected screen doesn't come, the
 * Await is where the state gets stuck.
 */
namespace KestroGames.Varnquist.Stage;

static class CelebrationStates
{
    [State("LevelUp", "level 12")] static void NewLevel(PlayedClient client) => Reach(client, 12);
    [State("LevelUp", "three digits, longest text")] static void HighLevel(PlayedClient client) => Reach(client, 119);

    /// <summary>
    /// Enters one level too low and then raises it, because the celebration answers a rise: for 12
    /// the hero enters at 11, for 119 at 118. Entering at the wanted level would leave nothing to
    /// celebrate.
    /// </summary>
    static void Reach(PlayedClient client, int level)
    {
        client.Enter(level: level - 1).CloseDialogs();
        client.Bless("level", level);
        client.Await(ScreenType.LevelUp);
    }

    [State("Achievement", "medal")]
    static void Medal(PlayedClient client)
    {
        client.Enter().CloseDialogs();
        // Raised by hand, as if the game had just reported the achievement, so no deed has to be
        // done for it.
        EventBus.Instance.OnAchievementUnlocked((int)AchievementType.Globetrotter);
        // Asks for the waiting popup at once, whatever the current screen prefers about popups.
        ScreenManager.Instance!.TryOpenNextPopup(overrideScreenPreference: true);
        client.Await(ScreenType.Achievement);
    }

    [State("FeatureUnlock", "fortress")] static void Fortress(PlayedClient client) => Unlock(client, UnlockType.Fortress);
    [State("FeatureUnlock", "witch")] static void Witch(PlayedClient client) => Unlock(client, UnlockType.Witch);
    [State("FeatureUnlock", "blacksmith")] static void Blacksmith(PlayedClient client) => Unlock(client, UnlockType.Blacksmith);
    [State("FeatureUnlock", "manager")] static void IdleGame(PlayedClient client) => Unlock(client, UnlockType.IdleGame);
    [State("FeatureUnlock", "companions")] static void Companions(PlayedClient client) => Unlock(client, UnlockType.Companions);
    [State("FeatureUnlock", "dice")] static void Dice(PlayedClient client) => Unlock(client, UnlockType.DiceGame);
    [State("FeatureUnlock", "wheel")] static void Wheel(PlayedClient client) => Unlock(client, UnlockType.WheelOfFortune, 1);
    [State("FeatureUnlock", "privy")] static void Toilet(PlayedClient client) => Unlock(client, UnlockType.Toilet, 1);
    [State("FeatureUnlock", "underworld")] static void Underworld(PlayedClient client) => Unlock(client, UnlockType.Underworld, 1);
    [State("FeatureUnlock", "library")] static void Library(PlayedClient client) => Unlock(client, UnlockType.ScrapbookLibrary, 1);
    [State("FeatureUnlock", "grail")] static void Grail(PlayedClient client) => Unlock(client, UnlockType.HolyGrail, 1);
    [State("FeatureUnlock", "doll")] static void Doll(PlayedClient client) => Unlock(client, UnlockType.Doll, 1);
    [State("FeatureUnlock", "nest")] static void Nest(PlayedClient client) => Unlock(client, UnlockType.PetNest, 1);
    [State("FeatureUnlock", "dungeons")] static void Dungeons(PlayedClient client) => Unlock(client, UnlockType.TrainingCampDungeon, 1);
    [State("FeatureUnlock", "tasks")] static void Tasks(PlayedClient client) => Unlock(client, UnlockType.DailyTasks, 1);
    /// <summary>
    /// For frames the index says which one, so it is a FrameType cast to a number.
    /// </summary>
    [State("FeatureUnlock", "gold frame")] static void GoldFrame(PlayedClient client) => Unlock(client, UnlockType.Frame, (int)FrameType.Gold);
    [State("FeatureUnlock", "stream frame")] static void StreamFrame(PlayedClient client) => Unlock(client, UnlockType.Frame, (int)FrameType.Stream);
    [State("FeatureUnlock", "zen frame")] static void ZenFrame(PlayedClient client) => Unlock(client, UnlockType.Frame, (int)FrameType.Zen);
    [State("FeatureUnlock", "unknown")] static void Unknown(PlayedClient client) => Unlock(client, UnlockType.FirstBeerFree, 1);

    /// <summary>
    /// Without an index the command gets its own NoIndex, as for the fortress or the witch; a type
    /// that needs one must pass it.
    /// </summary>
    static void Unlock(PlayedClient client, UnlockType type, int index = OpenFeatureUnlockedCommand.NoIndex)
    {
        client.Enter().CloseDialogs();
        new OpenFeatureUnlockedCommand(type, index, PopupType.Automatic).Execute();
        client.Await(ScreenType.FeatureUnlock);
    }

    [State("ElementUnlock", "key")] static void Key(PlayedClient client) => Element(client, new(UnlockType.Dungeon, 1), 1);
    /// <summary>
    /// Differs from Key in the dungeon's number alone, 15 instead of 1.
    /// </summary>
    [State("ElementUnlock", "no key")] static void NoKey(PlayedClient client) => Element(client, new(UnlockType.Dungeon, 15), 1);
    [State("ElementUnlock", "egg")] static void Egg(PlayedClient client) => Element(client, new(UnlockType.Pet, 23), 1);

    /// <summary>
    /// Goes on from Egg, whose screen has stood for a second. The click starts the hatching and
    /// 0.68 seconds later it is held as a moment, so a change to either time shows another part of
    /// it.
    /// </summary>
    [State("ElementUnlock", "hatching")]
    static void Hatching(PlayedClient client)
    {
        Egg(client);
        client.Host.Click(ScreenManager.Instance!.CurrentDialog!.Object.Find("continueButton")!);
        client.Host.Run(seconds: 0.68);
        client.IsMoment = true;
    }

    /// <summary>
    /// The seconds count from the arrival of the screen, not from the command, so loading doesn't
    /// eat into them.
    /// </summary>
    static void Element(PlayedClient client, Unlock unlock, double seconds)
    {
        client.Enter(level: 80).CloseDialogs();
        new OpenElementUnlockScreenCommand(unlock, null, null, null).Execute();
        client.Await(ScreenType.ElementUnlock);
        client.Host.Run(seconds);
    }
}
