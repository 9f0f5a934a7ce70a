namespace KestroGames.Varnquist.Models;

/// <summary>The client's copy of the game state. Lives as long as the application; logout resets its parts in place.</summary>
public sealed class GameModel : AUpdatableModel<GameModel>, IGameModel
{
    public GameModel() : base(null) => InitModel();

    /// <summary>The remote configuration, empty until the start-up has parsed one. No reset touches it.</summary>
    public Config Config { get; set; } = null!;

    public ErrorHandlers ErrorHandlers { get; set; } = null!;
    public DailyTasks DailyTasks { get; set; } = null!;
    public VacationMode VacationMode { get; set; } = null!;
    public PendingRewards PendingRewards { get; set; } = null!;
    public PostponedResponses PostponedResponses { get; set; } = null!;
    public Server Server { get; set; } = null!;
    public GameStateMachine GameStateMachine { get; set; } = null!;
    public Achievements Achievements { get; set; } = null!;
    public Scrapbooks Scrapbooks { get; set; } = null!;
    public Tracking Tracking { get; set; } = null!;
    public Players Players { get; set; } = null!;
    public Resources Ressources { get; set; } = null!;
    public Guilds Guilds { get; set; } = null!;
    public Blacksmith Blacksmith { get; set; } = null!;
    public Pets Pets { get; set; } = null!;
    public Settings Settings { get; set; } = null!;
    public UserSettings UserSettings { get; set; } = null!;
    public Messages Messages { get; set; } = null!;
    public Chat Chat { get; set; } = null!;
    public Friends Friends { get; set; } = null!;
    public CombatLog CombatLog { get; set; } = null!;
    public Tavern Tavern { get; set; } = null!;
    public Fortresses Fortresses { get; set; } = null!;
    public Underworld Underworld { get; set; } = null!;
    public Production Production { get; set; } = null!;
    public Dungeons Dungeons { get; set; } = null!;
    public Towers Towers { get; set; } = null!;
    public Arena Arena { get; set; } = null!;
    public DailyLogin DailyLogin { get; set; } = null!;
    public MagicShop MagicShop { get; set; } = null!;
    public WeaponShop WeaponShop { get; set; } = null!;
    public RerollTimes RerollTimes { get; set; } = null!;
    public Wheel Wheel { get; set; } = null!;
    public Battles Battles { get; set; } = null!;
    public Ranking Ranking { get; set; } = null!;
    public TV TV { get; set; } = null!;
    public Payment Payment { get; set; } = null!;
    public ArenaManager ArenaManager { get; set; } = null!;
    public GuildTournament GuildTournament { get; set; } = null!;
    public Expeditions Expeditions { get; set; } = null!;
    public TravelingDungeon TravelingDungeon { get; set; } = null!;
    public Circus Circus { get; set; } = null!;
    public AdventsCalendar AdventsCalendar { get; set; } = null!;
    public WorldBoss WorldBoss { get; set; } = null!;
    public LiveStreamState LiveStreamState { get; set; } = null!;
    public FeatureFlags FeatureFlags { get; set; } = null!;

    /// <summary>The user id given to outside services.</summary>
    public string PlayerIDString => FormattableString.Invariant(
        $"{Players.Own.ID}_{Server.PaymentID}_{Config.GetServerID(Server.CurrentServerDomain)}_1");

    /// <summary>Creates the parts. Part ids follow this order.</summary>
    public void InitModel()
    {
        GameModelManager.Adopt(this);
        ErrorHandlers = new(this);
        DailyTasks = new(this);
        VacationMode = new(this);
        PendingRewards = new(this);
        PostponedResponses = new(this);
        Server = new(this);
        GameStateMachine = new(this);
        Achievements = new(this);
        Scrapbooks = new(this);
        Tracking = new(this);
        Players = new(this);
        Ressources = new(this);
        Guilds = new(this);
        Blacksmith = new(this);
        Pets = new(this);
        Settings = new(this);
        UserSettings = new(this);
        Messages = new(this);
        Chat = new(this);
        Friends = new(this);
        CombatLog = new(this);
        Tavern = new(this);
        Fortresses = new(this);
        Underworld = new(this);
        Production = new(this);
        Dungeons = new(this);
        Towers = new(this);
        Arena = new(this);
        DailyLogin = new(this);
        MagicShop = new(this);
        WeaponShop = new(this);
        RerollTimes = new(this);
        Wheel = new(this);
        Battles = new(this);
        Ranking = new(this);
        TV = new(this);
        Payment = new(this);
        ArenaManager = new(this);
        GuildTournament = new(this);
        Expeditions = new(this);
        TravelingDungeon = new(this);
        Circus = new(this);
        AdventsCalendar = new(this);
        WorldBoss = new(this);
        LiveStreamState = new(this);
        FeatureFlags = new(this);
        Config = new(this);
    }

    public override void ResetModel()
    {
        ErrorHandlers = Reset(ErrorHandlers, r => new(r));
        DailyTasks = Reset(DailyTasks, r => new(r));
        VacationMode = Reset(VacationMode, r => new(r));
        PendingRewards = Reset(PendingRewards, r => new(r));
        PostponedResponses = Reset(PostponedResponses, r => new(r));
        Server = Reset(Server, r => new(r));
        GameStateMachine = Reset(GameStateMachine, r => new(r));
        Achievements = Reset(Achievements, r => new(r));
        Scrapbooks = Reset(Scrapbooks, r => new(r));
        Tracking = Reset(Tracking, r => new(r));
        Players = Reset(Players, r => new(r));
        Ressources = Reset(Ressources, r => new(r));
        Guilds = Reset(Guilds, r => new(r));
        Blacksmith = Reset(Blacksmith, r => new(r));
        Pets = Reset(Pets, r => new(r));
        Settings = Reset(Settings, r => new(r));
        UserSettings = Reset(UserSettings, r => new(r));
        Chat = Reset(Chat, r => new(r));
        Messages = Reset(Messages, r => new(r));
        Friends = Reset(Friends, r => new(r));
        CombatLog = Reset(CombatLog, r => new(r));
        Tavern = Reset(Tavern, r => new(r));
        Fortresses = Reset(Fortresses, r => new(r));
        Underworld = Reset(Underworld, r => new(r));
        Production = Reset(Production, r => new(r));
        Dungeons = Reset(Dungeons, r => new(r));
        Towers = Reset(Towers, r => new(r));
        Arena = Reset(Arena, r => new(r));
        DailyLogin = Reset(DailyLogin, r => new(r));
        MagicShop = Reset(MagicShop, r => new(r));
        WeaponShop = Reset(WeaponShop, r => new(r));
        RerollTimes = Reset(RerollTimes, r => new(r));
        Wheel = Reset(Wheel, r => new(r));
        Battles = Reset(Battles, r => new(r));
        Ranking = Reset(Ranking, r => new(r));
        Payment = Reset(Payment, r => new(r));
        TV = Reset(TV, r => new(r));
        ArenaManager = Reset(ArenaManager, r => new(r));
        GuildTournament = Reset(GuildTournament, r => new(r));
        Expeditions = Reset(Expeditions, r => new(r));
        TravelingDungeon = Reset(TravelingDungeon, r => new(r));
        Circus = Reset(Circus, r => new(r));
        AdventsCalendar = Reset(AdventsCalendar, r => new(r));
        LiveStreamState = Reset(LiveStreamState, r => new(r));
        WorldBoss = Reset(WorldBoss, r => new(r));
        FeatureFlags = Reset(FeatureFlags, r => new(r));
    }

    public override void DoUpdate() => GameStateMachine?.Update();

    /// <summary>Resets a part in place; makes a new one where there is none.</summary>
    T Reset<T>(T? part, Func<GameModel, T> create) where T : AModel<GameModel>
    {
        if (part == null) return create(this);
        part.ResetModel();
        return part;
    }
}
