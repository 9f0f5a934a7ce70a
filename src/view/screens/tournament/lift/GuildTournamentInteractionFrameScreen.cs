/*
 * Frames the tournament as a lift cabin, which hosts the floor screens and decides what stands
 * behind its doors. currentState is the floor chosen, DueSight works out from the tournament and
 * the guild what belongs there, and sight holds what was last drawn. UpdateState brings the three
 * together and rebuilds signs, notice, floor and doors; it runs on arrival, after a ride, and from
 * OnUpdate when the due sight has changed. While a fight runs, nothing is refreshed until its
 * replay has been shown.
 */
using static KestroGames.Varnquist.View.Screens.GuildTournamentScreenState;

namespace KestroGames.Varnquist.View.Screens;

/// <summary>The lift. Its doors open on the snack shop, the next monster or the raids, and after the end on the final reward.</summary>
public sealed partial class GuildTournamentInteractionFrameScreen : AVQScreen<GuildTournamentScreenProperties>
{
    /// <summary>What the lift has to show where it stands.</summary>
    enum Sight { Floor, NoGuild, NoMonster, FightInProgress, End }

    /// <summary>From the first floor to the last.</summary>
    const float NeedleDegrees = 180;

    /// <summary>Since the login.</summary>
    static bool wasDailyDialogOpened;

    [Bound] Image cabinImage = null!;
    [Bound] RectTransform needle = null!;
    [Bound] SceneObject liftBoy = null!;
    [Bound] LocaText componentBannerText = null!;
    [Bound] LiftCounters counters = null!;
    [Bound] SceneObject tutorialButton = null!;
    [Bound] LiftDeadline bottomInfoBox = null!;
    [Bound] LiftNotice notice = null!;
    [Bound] GuildTournamentRewardsComponent finalRewards = null!;

    GuildTournamentScreenState currentState;
    /// <summary>
    /// Written only by UpdateState; the doors and the signs go by it, not by DueSight.
    /// </summary>
    Sight sight;
    /// <summary>
    /// isAboutToArrive is raised once the screen has opened and used up by the first Arrive that
    /// finds it visible.
    /// </summary>
    bool wasTutorialDialogOpened, isAboutToArrive;

    public override ScreenType Type => ScreenType.GuildTournamentInteractionFrame;
    public override string AmbientSound => LiftHelper.Ambient;
    public override float AmbientVolumeFactor => LiftHelper.AmbientVolume;
    protected override ReturnKey ReturnKey => ReturnKey.Pressed;

    /// <summary>
    /// Any state other than the shop and the raids counts as the monster floor.
    /// </summary>
    public override NavigationSection NavigationSection => currentState switch
    {
        Shop => NavigationSection.GuildTournamentShop,
        GuildTournamentScreenState.Guild => NavigationSection.GuildTournamentRaid,
        _ => NavigationSection.GuildTournamentMonster,
    };

    /// <summary>With all that the floors need, so that the doors never open on nothing.</summary>
    public override ContentIdentifier[] PreloadList =>
    [
        GTMonsterScreenBackground.GetContentIdentifier(), ContentIdentifierHelper.GetGTInteractionFrameSprites(), ContentIdentifierHelper.GetGTSnackSprites(),
        ContentIdentifierHelper.GetGTLocationSprites(), ContentIdentifierHelper.GetGTLocationIconsSprites(), ElementalSprites.GetContentIdentifier(),
        GuildTournamentRewardsComponent.ChestId, ChestEffects.LootRumbleId,
        .. Tournament.NextMonsterFace == 0 ? [] : new[] { MonsterSprites.GetIdentifier((int)Math.Abs(Tournament.NextMonsterFace)) },
    ];

    GuildTournament Tournament => GameModel.GuildTournament;
    bool ShowAnimationOnNewLevel => Properties.ReachedNewLevel && CanShowDoorAnimation;
    GuildTournamentMonsterScreen? MonsterScreen => GetSubScreen<GuildTournamentMonsterScreen>(ScreenType.GuildTournamentMonster);

    /// <summary>From the click until the replay opens; the lift must not give the outcome away.</summary>
    bool IsFighting => MonsterScreen is { IsFighting: true };

    /// <summary>
    /// The first match wins, so the order matters. After the end, the shop and the monster floor
    /// give way to End even without a guild, while the raids can still be visited by a guild
    /// member. A level above MaxLevels closes only the monster floor.
    /// </summary>
    Sight DueSight => currentState switch
    {
        not GuildTournamentScreenState.Guild when !Tournament.IsActive => Sight.End,
        _ when !GameModel.Guilds.HasOwnGuild => Sight.NoGuild,
        Monster when Tournament.Level > GuildTournament.MaxLevels => Sight.NoMonster,
        GuildTournamentScreenState.Guild when Tournament is { IsActive: true, CanSignUpForGuildFight: false } => Sight.FightInProgress,
        _ => Sight.Floor,
    };

    // ---- opening and closing

    public override void RegisterEvents()
    {
        Follow(Tournament, UpdateData);
        Arrive();
    }

    public override void OnOpenScreen()
    {
        // Must come before SetupElevator, which lights the button of currentState.
        currentState = Properties.State;
        cabinImage.Sprite = ElevatorSprites.Elevator;
        SetupElevator();
        finalRewards.LoadAssets();
    }

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        isAboutToArrive = true;
        Arrive();
    }

    /// <summary>Once it is both opened and seen: beside the ranking, either may come first.</summary>
    void Arrive()
    {
        if (!isAboutToArrive || !Visible) return;
        // Besides EndRide, only this lowers isSwitchBlocked. A ride whose closing never finished
        // would otherwise leave the floor buttons dead on the next visit.
        isAboutToArrive = isSwitchBlocked = false;
        counters.Show(countUp: ShowAnimationOnNewLevel);
        // Must precede the test of CurrentDialog below, so that a dialog opened here counts as
        // well.
        Greet();
        UpdateState();
        // For the final reward UpdateState has already put the doors where they belong, and no
        // opening is played.
        if (KeepsDoorsClosed || sight == Sight.End) return;
        if (ShowAnimationOnNewLevel || screenManager.CurrentDialog != null) OpenDoors(fromShut: true);
    }

    /// <summary>With the help on the first visit, and later with the morning's report.</summary>
    void Greet()
    {
        // One dialog at most for each arrival, and the help goes first. Chests left to claim bring
        // up the report every time; without them it comes once per login, and only if there are
        // points from before but none from today.
        if (!wasTutorialDialogOpened && Tournament is { IsActive: true, Joined: true, LevelStartToday: 0, Points: 0 })
        {
            wasTutorialDialogOpened = true;
            new OpenInfoCommand(InfoType.GuildTournament, PopupType.Automatic, expandedTab: 0).Execute();
        }
        else if (Tournament.CanClaimDailyRewardYesterday
            || (!wasDailyDialogOpened && Tournament is { IsActive: true, Joined: true, PointsToday: 0, Points: > 0 }))
        {
            wasDailyDialogOpened = true;
            new OpenDialogAction<NullScreenProperties>(ScreenType.GuildTournamentDailyDialog, NullScreenProperties.Properties, PopupType.Automatic).Execute();
        }
    }

    public override void OnPlayerLogout() => wasDailyDialogOpened = wasTutorialDialogOpened = false;

    public override void UpdateNavigation()
    {
        if (ScreenManager.IsPortrait) base.UpdateNavigation();
    }

    static void Forget() => wasDailyDialogOpened = false;

    // ---- what is shown

    void UpdateData()
    {
        // The counters would otherwise betray the result before the replay.
        if (IsFighting) return;
        // The next tournament has begun meanwhile, and starts at its intro.
        if (Tournament is { IsActive: true, Joined: false }) Features.Open(NavigationSection.GuildTournament);
        counters.Show(countUp: CanShowDoorAnimation);
        // During a ride currentState is already the next floor, so the signs wait for the
        // UpdateState at its end.
        if (!isSwitchBlocked) ShowSigns();
    }

    void UpdateState()
    {
        // Comes first, because the lift boy, the signs, the notice and KeepsDoorsClosed all read
        // it.
        sight = DueSight;
        liftBoy.Active = !ScreenManager.IsPortrait && sight != Sight.End && (sight, currentState) != (Sight.Floor, Shop);
        ShowSigns();
        ShowNotice();
        // The old floor goes before the new one opens, so there is never more than one behind the
        // doors.
        CloseSubscreens();
        if (sight == Sight.End) finalRewards.Setup();
        else finalRewards.Hide();
        // Sights other than Floor open no subscreen, nor does a state that ScreenOf does not know.
        if (sight == Sight.Floor && ScreenOf(currentState) is { } floor) OpenSubscreen(floor, Properties, ScreenPosition.Inner);
        // At the end of a ride to an open floor the doors are left shut, for EndRide to open them
        // with the animation. In all other cases they are set at once.
        if (KeepsDoorsClosed || !isSwitchBlocked) PlaceDoors();
    }

    static ScreenType? ScreenOf(GuildTournamentScreenState state) => state switch
    {
        Shop => ScreenType.GuildTournamentShop,
        Monster => ScreenType.GuildTournamentMonster,
        GuildTournamentScreenState.Guild => ScreenType.GuildTournamentGuildFight,
        _ => null,
    };

    /// <summary>The counters, the dial and the banner above the doors, and the countdown below them.</summary>
    void ShowSigns()
    {
        counters.Object.Active = tutorialButton.Active = Tournament.IsActive;
        // Beyond the last floor the level exceeds MaxLevels; the cap keeps the needle on the dial
        // and the banner within its total.
        long floor = Math.Min(Tournament.Level, GuildTournament.MaxLevels);
        // Runs from 90 degrees at floor 0 through 0 halfway up to -90 at the last. The cast keeps
        // the division from dropping its fraction.
        needle.LocalAngles = new(0, 0, NeedleDegrees * (0.5f - (float)floor / GuildTournament.MaxLevels));
        componentBannerText.ShowAsItIs((sight, currentState) switch
        {
            (Sight.End, _) => LocaProvider.Localize("gt_end_dialog_title"),
            (Sight.Floor, Shop) => LocaProvider.Localize("gt_shop_title"),
            (Sight.Floor, GuildTournamentScreenState.Guild) => LocaProvider.Localize("gt_guild_fight"),
            _ => LocaProvider.Localize("gt_floor", floor.ToNumberString(), GuildTournament.MaxLevels.ToNumberString()),
        });
        // The countdown belongs to a running tournament, so it is also absent from the raids after
        // the end.
        bottomInfoBox.Show(Tournament.IsActive && sight is Sight.Floor or Sight.NoMonster ? currentState : None);
    }

    void ShowNotice()
    {
        switch (sight)
        {
            case Sight.NoGuild: notice.Show("gt_enter_no_guild", "gt_enter_no_guild_info", IconProvider.GuildIcon, leadsToFinder: true); break;
            case Sight.NoMonster: notice.Show("gt_no_monster_title", "gt_no_monster", IconProvider.GTRanking); break;
            case Sight.FightInProgress: notice.Show("fight_in_progress", "return_later", IconProvider.GuildFightIcon); break;
            default: notice.Object.Active = false; break;
        }
    }

    protected override void OnUpdate()
    {
        GlintHelper.UpdateGlint(MaterialProvider.Glint);
        HandleInput();
        ShowRide();
        // Catches what changes without a click, such as the tournament's end or the loss of the
        // guild. It compares in each update but rebuilds only on a difference, and never in the
        // middle of a ride or a fight.
        if (Visible && !isSwitchBlocked && !IsFighting && sight != DueSight) UpdateState();
    }

    protected override void OnReturn()
    {
        // The key means the fight button. Without a monster floor it does nothing, and the other
        // conditions are tested by OnFightButtonClicked itself.
        if (!isSwitchBlocked) MonsterScreen?.OnFightButtonClicked();
    }
}
