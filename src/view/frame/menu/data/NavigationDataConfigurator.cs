/*
 * Keeps one shared data object per menu section, holding the model parts and events it is given,
 * its conditions and its timers. The first look-up on an empty dictionary builds the whole set
 * from the current game model; later ones read it, or add plain data for a section without rules.
 * AssignNavigationButtonData passes these objects to the menu's elements, and UpdateTimers checks
 * their timers. NavigationConfig has to be set before the look-up that builds, because the
 * categories are read from it only then. ResetNavigationData empties the dictionary, which makes
 * the next look-up build again.
 */
namespace KestroGames.Varnquist.View.Panels;

/// <summary>Knows the state of every entry of the menu, and what each depends on.</summary>
public static class NavigationDataConfigurator
{
    const double TickSeconds = 1;

    /// <summary>
    /// Being empty is the sign that nothing is built yet. The key is the data's own
    /// NavigationSection, so two entries cannot share a section.
    /// </summary>
    static readonly Dictionary<NavigationSection, ANavigationButtonData> navigationButtonData = [];
    static double lastTimerTick;

    /// <summary>The menu that is built next; its groups get data of their own.</summary>
    public static NavigationConfig? NavigationConfig { get; set; }

    /// <summary>What has no rules of its own gets plain data: open, without marks.</summary>
    public static ANavigationButtonData GetNavigationButtonData(NavigationSection section)
    {
        // AddCategories calls this method while the set is still being built. That does not start
        // a second build, because the features are in the dictionary by then.
        if (navigationButtonData.Count == 0) Initialize(GameModelManager.CurrentGameModel);
        // The plain data is stored too, so a later look-up of the same section returns the same
        // object, and a reset discards it with the rest.
        if (!navigationButtonData.TryGetValue(section, out var data)) AddData(data = new NavigationButtonData(section));
        return data;
    }

    public static void AssignNavigationButtonData(IEnumerable<ANavigationElement> elements)
    {
        foreach (var element in elements) element.AssignNewButtonData(GetNavigationButtonData(element.NavigationSection));
    }

    /// <summary>Everything is made anew on the next look-up.</summary>
    public static void ResetNavigationData()
    {
        // Discard has to come before Clear, which drops the references. It runs while the
        // dictionary is being enumerated, so it must not lead to a look-up that adds a section.
        foreach (var data in navigationButtonData.Values) data.Discard();
        navigationButtonData.Clear();
    }

    /// <summary>Called every frame; acts once a second.</summary>
    public static void UpdateTimers()
    {
        // With a last tick of 100, a frame at 100.98 returns here and one at 101.02 goes on. The
        // next check is then due at 102.02.
        if (Time.Now - lastTimerTick < TickSeconds) return;
        // Taking the present time instead of adding a second means that a long pause is followed
        // by one check, not by a row of them.
        lastTimerTick = Time.Now;
        // A listener may ask for a section that nobody asked for before.
        foreach (var data in navigationButtonData.Values.ToArray()) data.CheckTimers();
    }

    /// <summary>
    /// A second entry for a section replaces the first instead of throwing; AddCategories can do
    /// this to a feature that has the same section as a category.
    /// </summary>
    static void AddData(ANavigationButtonData data) => navigationButtonData[data.NavigationSection] = data;

    /// <summary>
    /// The order matters: AddCategories comes last because it gathers entries that the steps before
    /// it have stored, and it reads Events and Chat without a fallback.
    /// </summary>
    static void Initialize(GameModel model)
    {
        // Rounding down puts the first check on the next full second: built at 100.7, the tick
        // counts as 100 and the check is due at 101.
        lastTimerTick = Math.Floor(Time.Now);
        AddFeatures(model, new(model));
        AddEventPlaces(model, new(model));
        AddPassingEntries(model);
        AddData(MakePortal(model, new(model)));
        AddCategories();
    }

    /// <summary>
    /// The arguments after the section are the model parts the entry is given. Timers are those
    /// meant for display, HiddenTimers those that only news depend on. Conditions that an entry
    /// lacks are simply left unset.
    /// </summary>
    static void AddFeatures(GameModel model, NavigationTimers timers)
    {
        // Both are read once, so the entries keep the objects that were Own during the build.
        // Another Own object reaches them only after a reset, whereas the timers read
        // model.Fortresses.Own afresh.
        var own = model.Players.Own;
        var fortress = model.Fortresses.Own;
        // Needs both model parts because its two timers read both: one counts during expeditions,
        // the other during quests.
        AddData(new NavigationButtonData(NavigationSection.Adventure, model.GameStateMachine, model.Expeditions) { Timers = timers.Adventure });
        AddData(new NavigationButtonData(NavigationSection.Arena, model.Arena) { Timers = timers.Arena });
        AddData(OnUnlocks(new NavigationButtonData(NavigationSection.Blacksmith, fortress, own, model.Pets, model.Ressources)
        {
            UnlockConditions = Rulesets.BlacksmithUnlock,
            UpgradeConditions = Rulesets.BlacksmithUpgrade
        }));
        // The news concern the other characters, so the hidden timer follows the lowest action
        // timer among the other accounts.
        AddData(new NavigationButtonData(NavigationSection.CharacterSelect, own, model.Server)
        {
            NewsConditions = Rulesets.CharacterSelectNews,
            HiddenTimers = timers.OtherCharacters
        }
            .AddEventSubscription(EventBus.Instance.SubscribeToPostLogout, EventBus.Instance.UnsubscribeFromPostLogout));
        // OnChatOpened may return the data without its subscription; the logout subscription is
        // added in either case.
        AddData(OnChatOpened(new NavigationButtonData(NavigationSection.Chat, model.Chat, model.Server, own) { NewsConditions = Rulesets.ChatNews })
            .AddEventSubscription(EventBus.Instance.SubscribeToPostLogout, EventBus.Instance.UnsubscribeFromPostLogout));
        AddData(new NavigationButtonData(NavigationSection.CityGuards, model.GameStateMachine)
        {
            NewsConditions = Rulesets.CityGuardNews,
            Timers = timers.CityGuards
        });
        AddData(new NavigationButtonData(NavigationSection.DailyTasks, model.DailyTasks, model.DailyLogin)
        {
            UnlockConditions = Rulesets.DailyTaskUnlock,
            NewsConditions = Rulesets.DailyTaskNews,
            HiddenTimers = timers.DailyLogin
        });
        // This entry serves its own button only: AddCategories leaves it out of the children of a
        // category.
        AddData(new NavigationButtonData(NavigationSection.Dealer, model.Tavern) { NewsConditions = Rulesets.DealerNews });
        AddData(OnUnlocks(new NavigationButtonData(NavigationSection.Dungeons, model.Dungeons, own)
        {
            UnlockConditions = Rulesets.DungeonUnlock,
            NewsConditions = Rulesets.DungeonNews,
            Timers = timers.Dungeons
        }));
        // The gem mine is the timer to show; the ends of building and production are hidden ones.
        AddData(OnUnlocks(new NavigationButtonData(NavigationSection.Fortress, fortress, own, model.Ressources)
        {
            UnlockConditions = Rulesets.FortressUnlock, NewsConditions = Rulesets.FortressNews, UpgradeConditions = Rulesets.FortressUpgrade,
            Timers = timers.Fortress, HiddenTimers = timers.FortressWork,
        }));
        AddData(new NavigationButtonData(NavigationSection.Gambler, model.RerollTimes, model.Tavern) { Timers = timers.Gambler });
        AddData(new NavigationButtonData(NavigationSection.Guild, model.Guilds, own) { NewsConditions = Rulesets.GuildHasNews });
        AddData(OnUnlocks(new NavigationButtonData(NavigationSection.IdleGame, own) { UnlockConditions = Rulesets.ArenaManagerUnlock }));
        AddData(new NavigationButtonData(NavigationSection.Mail, model.Messages, model.PendingRewards) { NewsConditions = Rulesets.MailNews });
        // The dungeons are passed as well because the wait for the pet dungeon is kept there and
        // not with the pets.
        AddData(OnUnlocks(new NavigationButtonData(NavigationSection.Pets, model.Dungeons, own, model.Pets)
        {
            UnlockConditions = Rulesets.PetsUnlock,
            NewsConditions = Rulesets.PetsNews,
            Timers = timers.Pets
        }));
        AddData(OnUnlocks(new NavigationButtonData(NavigationSection.ScrapbookLibrary, own) { UnlockConditions = Rulesets.ScrapbookLibraryUnlock }));
        AddData(new NavigationButtonData(NavigationSection.Stable, own, model.Ressources) { UpgradeConditions = Rulesets.StableUpgrade });
        AddData(OnUnlocks(new NavigationButtonData(NavigationSection.Toilet, own, model.Tavern)
        {
            UnlockConditions = Rulesets.ToiletUnlock,
            NewsConditions = Rulesets.ToiletNews
        }));
        AddData(OnUnlocks(new NavigationButtonData(NavigationSection.Underworld, own, model.Ressources, model.Underworld, model.Towers.Own)
        {
            UnlockConditions = Rulesets.UnderworldUnlock, NewsConditions = Rulesets.UnderworldNews, UpgradeConditions = Rulesets.UnderworldUpgrade,
            HiddenTimers = timers.UnderworldWork,
        }));
        AddData(new NavigationButtonData(NavigationSection.VQHome, own) { UnlockConditions = Rulesets.VQHomeUnlock, HideWhenNotInteractable = true });
        AddData(OnUnlocks(new NavigationButtonData(NavigationSection.Wheel, own, model.Wheel) { NewsConditions = Rulesets.WheelNews }));
        AddData(OnUnlocks(new NavigationButtonData(NavigationSection.Witch, model.MagicShop, own, model.Ressources)
        {
            UnlockConditions = Rulesets.WitchUnlock,
            UpgradeConditions = Rulesets.WitchUpgrade
        }));
    }

    /// <summary>The entries that the upright menu has inside an event.</summary>
    static void AddEventPlaces(GameModel model, NavigationTimers timers)
    {
        AddData(new NavigationButtonData(NavigationSection.LegendaryDungeonStatistics, model.Dungeons) { UnlockConditions = Rulesets.LegendaryDungeonPlayed });
        AddData(new NavigationButtonData(NavigationSection.LegendaryDungeonMap, model.Dungeons) { UnlockConditions = Rulesets.LegendaryDungeonStarted });
        // The hidden timers cover the end of the event and the catapult, two moments that pass
        // without the player doing anything.
        AddData(new NavigationButtonData(NavigationSection.WorldBossShop, model.WorldBoss)
        {
            UnlockConditions = Rulesets.WorldBossActive,
            UpgradeConditions = Rulesets.WorldBossImprovements,
            HiddenTimers = timers.WorldBossShop
        });
    }

    /// <summary>The entries that are only there while they have something to offer.</summary>
    static void AddPassingEntries(GameModel model)
    {
        // The account is read once per build, and the login subscription below is bound to this
        // very object.
        var account = SsoManager.CurrentVQAccount;
        // AddUpdated works out the states before the entry is stored, so an entry that may be
        // hidden does not start with states nobody has computed.
        AddUpdated(new NavigationButtonData(NavigationSection.Survey, account.Surveys)
        {
            UnlockConditions = Rulesets.SurveyAvailable,
            HideWhenNotInteractable = true
        }
            .AddEventSubscription(account.SubscribeToLoginStateChanged, account.UnsubscribeToLoginStateChanged));
        AddUpdated(new NavigationButtonData(NavigationSection.Twitch, model.LiveStreamState)
        {
            UnlockConditions = Rulesets.IsStreamLive,
            HideWhenNotInteractable = true
        });
    }

    /// <summary>The events are known to the portal alone.</summary>
    static NavigationButtonEventData MakePortal(GameModel model, NavigationTimers timers)
    {
        // The events below do not enter the dictionary. Looking up WorldBoss, for instance, yields
        // plain data without these conditions; they are reached through the portal. Timers hold
        // the waits within an event, SpecialTimers its phases.
        var own = model.Players.Own;
        return new NavigationButtonEventData()
            .AddEventData(new(NavigationSection.GuildTournament, model.GuildTournament, own)
            {
                UnlockConditions = Rulesets.GuildTournamentUnlock, NewsConditions = Rulesets.GuildTournamentNews, Timers = timers.GuildTournament,
                SpecialTimers = timers.GuildTournamentPhases,
            })
            .AddEventData(new(NavigationSection.LegendaryDungeon, model.Dungeons, own)
            {
                UnlockConditions = Rulesets.DotUnlock, NewsConditions = Rulesets.DotNews, Timers = timers.LegendaryDungeon,
                SpecialTimers = timers.LegendaryDungeonPhases,
            })
            .AddEventData(new(NavigationSection.TravelingDungeon, model.TravelingDungeon, model.Dungeons, own)
            {
                UnlockConditions = Rulesets.TravelingDungeonUnlock, Timers = timers.TravelingDungeon, SpecialTimers = timers.TravelingDungeonPhases,
            })
            .AddEventData(new(NavigationSection.Circus, model.Circus, own) { UnlockConditions = Rulesets.CircusUnlock, SpecialTimers = timers.CircusPhases })
            .AddEventData(new(NavigationSection.WorldBoss, model.WorldBoss, own)
            {
                UnlockConditions = Rulesets.WorldBossUnlock, UpgradeConditions = Rulesets.WorldBossImprovements, Timers = timers.WorldBoss,
                SpecialTimers = timers.WorldBossPhases, HiddenTimers = timers.Catapult,
            });
    }

    /// <summary>
    /// Builds two levels: a category over the entries of its sub-buttons, and Root over the
    /// categories, the portal and the chat. Without a NavigationConfig, Root still exists and has
    /// just the last two.
    /// </summary>
    static void AddCategories()
    {
        var rootChildren = new List<ANavigationButtonData>();
        foreach (var category in NavigationConfig == null ? [] : NavigationConfig.MenuCategories.Concat(NavigationConfig.OtherCategories))
        {
            // A category without sub-buttons gets no data here, so its section keeps the entry it
            // may already have, and Root does not count it.
            if (category.SubButtonNavigationSections.Count == 0) continue;
            // A section without rules gets its plain data during this look-up. ToList makes that
            // happen now; a lazy query would repeat the look-ups whenever the children are
            // enumerated.
            var children = category.SubButtonNavigationSections.Where(section => section != NavigationSection.Dealer).Select(GetNavigationButtonData).ToList();
            var data = new NavigationButtonCategoryData(category.NavigationSection, children);
            AddData(data);
            rootChildren.Add(data);
        }
        // The indexer throws when the section is missing, so the portal has to be stored before
        // this line.
        rootChildren.Add(navigationButtonData[NavigationSection.Events]);
        // Upright its button lies inside the menu, where nobody would see that somebody whispers.
        rootChildren.Add(navigationButtonData[NavigationSection.Chat]);
        AddData(new NavigationButtonCategoryData(NavigationSection.Root, rootChildren));
    }

    /// <summary>
    /// Subscribing and unsubscribing are handed over as a pair, so the data can undo what it has
    /// joined. Both must name the same event.
    /// </summary>
    static ANavigationButtonData OnUnlocks(NavigationButtonData data) =>
        data.AddEventSubscription(EventBus.Instance.SubscribeToFeatureUnlocks, EventBus.Instance.UnsubscribeFromFeatureUnlocks);

    /// <summary>
    /// Without a console at build time the subscription is left out, and it is not made up for
    /// until the set is built again.
    /// </summary>
    static ANavigationButtonData OnChatOpened(NavigationButtonData data) => ConsoleController.Instance is { } console
        ? data.AddEventSubscription(console.SubscribeToChatOpened, console.UnsubscribeToChatOpened)
        : data;

    static void AddUpdated(ANavigationButtonData data)
    {
        data.UpdateStates();
        AddData(data);
    }

    /// <summary>
    /// Goes further than a reset: the menu's configuration is dropped too, so a look-up before a
    /// new one is set builds a Root without categories.
    /// </summary>
    public static void Forget()
    {
        ResetNavigationData();
        NavigationConfig = null;
        lastTimerTick = 0;
    }
}
