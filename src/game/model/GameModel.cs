/*
 * Builds the client's game state as one root object with many parts, each made with this root as
 * its argument. Reflection collects the parts once from the property declarations, so a new AModel
 * property is made and reset without further code. The constructor runs InitModel, which registers
 * the root with GameModelManager, then makes the parts in order and the Config last. ResetModel
 * later clears the same part objects, so references to them stay valid.
 */
using System.Reflection;

namespace KestroGames.Varnquist.Models;

/// <summary>The client's copy of the game state. Lives as long as the application; logout resets its parts in place.</summary>
public sealed class GameModel : AUpdatableModel<GameModel>, IGameModel
{
    /// <summary>All that are declared below, in the order in which they are made. Part ids follow it.</summary>
    static readonly PropertyInfo[] parts =
        [.. typeof(GameModel).GetProperties(BindingFlags.Instance | BindingFlags.Public | BindingFlags.DeclaredOnly)
            .Where(part => part.PropertyType.IsAssignableTo(typeof(AModel<GameModel>)) && part.Name != nameof(Config)).OrderBy(part => part.MetadataToken)];

    /// <summary>
    /// The root passes null because no model stands above it. GameModelManager.CurrentGameModel
    /// relies on this constructor: its getter returns a new GameModel without storing it, and only
    /// the Adopt call inside InitModel makes that instance the current one.
    /// </summary>
    public GameModel() : base(null) => InitModel();

    /// <summary>The remote configuration, empty until the start-up has parsed one. No reset touches it.</summary>
    public Config Config { get; set; } = null!;

    /// <summary>
    /// The order of these declarations matters. While a part's constructor runs, the parts declared
    /// below it and Config are still null, so a part that needs another one during construction
    /// must stand after it.
    /// </summary>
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

    /// <summary>
    /// Running this again on a living model puts new objects in place of all parts and the Config,
    /// so references held elsewhere would point to the old ones. ResetModel avoids that.
    /// </summary>
    public void InitModel()
    {
        // Must come before the parts are made: a part that asks for the current model while none
        // is adopted would start a second GameModel, whose parts would ask again.
        GameModelManager.Adopt(this);
        foreach (var part in parts) part.SetValue(this, Make(part));
        Config = new(this);
    }

    /// <summary>Resets the parts in place; makes a new one where there is none.</summary>
    public override void ResetModel()
    {
        // Resetting in place also drops what parts hold for others: ErrorHandlers forgets its
        // callbacks and GameStateMachine its ActionEndedEvent subscribers, so these must be
        // registered again afterwards.
        foreach (var part in parts)
            if (part.GetValue(this) is AModel<GameModel> made) made.ResetModel();
            else part.SetValue(this, Make(part));
    }

    /// <summary>
    /// The part is null until InitModel has reached it, and an update before that does nothing.
    /// </summary>
    public override void DoUpdate() => GameStateMachine?.Update();

    /// <summary>
    /// Each part type needs a public constructor that takes the root alone. The compiler does not
    /// check this; a part without one throws here when the model is made.
    /// </summary>
    object Make(PropertyInfo part) => Activator.CreateInstance(part.PropertyType, this)!;
}
