/*
 * Decides where the player goes after a fight and whether a victory calls for an album poll.
 * GetAfterCloseAction looks first at whether it was a replay, then at where the fight was started,
 * and only then at its type. The helpers below it turn the result and the player's progress into
 * the command that opens the right screen. A null result leaves the choice to the caller, and
 * FightScreen then opens the town.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>What follows a fight.</summary>
public static class FightScreenHelper
{
    /// <summary>
    /// The pet picture number is one below the first pet, so 800 is pet 1.
    /// </summary>
    const int FirstPetPicture = 799, LastTournamentLevel = 500, LastTravelingLevel = 10;

    /// <summary>A victory may have brought something for the album.</summary>
    public static bool PollScrapbookForFight(FightType fightType) => fightType is FightType.PVP or FightType.Quest or FightType.ClassicDungeon
        or FightType.Tower
        or FightType.PlayerPortal or FightType.GuildPortal or FightType.DungeonOfTerror or FightType.Shadow;

    /// <summary>The command that leads back to the feature which the fight belongs to, or null when there is none.</summary>
    /// <param name="hasPendingLevelUp">A new level still waits to be celebrated.</param>
    public static ACommand? GetAfterCloseAction(GameModel model, FightScreenProperties fight, bool hasPendingLevelUp)
    {
        var type = fight.FightType;
        // A replay ignores origin and result. It returns to the battle messages, except for a
        // guild tournament raid, which returns to the tournament.
        if (fight.IsReplay)
            return type == FightType.GuildTournamentRaid ? new StartGuildTournamentCommand(false, null, 1) : new OpenInboxCommand(InboxScreenMode.Battles);
        // A known origin outranks the type: an arena fight started from the friends list goes back
        // to the list, not to the arena.
        return fight.FightOrigin == FightOrigin.None
            ? ByType(model, fight.Battle, type, fight.DungeonType, fight.IsShadow, hasPendingLevelUp)
            : ByOrigin(model, fight.Battle, fight.FightOrigin);
    }

    /// <summary>
    /// The rankings open at the name of the hero, guild or opponent. If the battle or the name is
    /// missing or empty, the plain ranking opens instead. FightAmount is checked before the guild
    /// names are read.
    /// </summary>
    static ACommand? ByOrigin(GameModel model, Battle? battle, FightOrigin origin) => origin switch
    {
        FightOrigin.Tavern => PollThenOpenTavern(),
        FightOrigin.TimeMachine => new OpenUnderworldCommand(openLureDialog: false, openTimeMachine: true),
        FightOrigin.GlobalHallOfFameHeroes => battle?.GetFight(0)?.Combatants[0]?.Name is { Length: > 0 } hero
            ? new OpenRankingForPlayerCommand(hero, RankingType.GlobalHeroes, openIfPlayerNotFound: true)
            : new OpenGlobalRankingCommand(RankingType.GlobalHeroes, null, showLureButton: false),
        FightOrigin.GlobalHallOfFameGuilds => battle is { FightAmount: > 0 } && battle.GuildNames[0] is { Length: > 0 } guild
            ? new OpenRankingForGuildCommand(guild, RankingType.GlobalGuilds, openIfGuildNotFound: true)
            : new OpenGlobalRankingCommand(RankingType.GlobalGuilds, null, showLureButton: false),
        FightOrigin.HallOfFameHeroes => OpponentOf(battle?.GetFight(0), model.Players.Own.ID) is { Length: > 0 } opponent
            ? new OpenRankingForPlayerCommand(opponent, RankingType.Heroes, openIfPlayerNotFound: true)
            : new OpenRankingCommand(RankingType.Heroes, null, showLureButton: false),
        FightOrigin.FriendsList => new OpenInboxCommand(InboxScreenMode.Friends),
        FightOrigin.BattleLog => new OpenInboxCommand(InboxScreenMode.Battles),
        _ => null,
    };

    /// <summary>
    /// The player may stand on either side. If the right one has his id, the left one is the
    /// opponent, otherwise the right one. Without a fight the name is null.
    /// </summary>
    static string? OpponentOf(Fight? fight, long ownID) => (fight?.RightCombatant?.ID == ownID ? fight.LeftCombatant : fight?.RightCombatant)?.Name;

    static ACommand? ByType(GameModel model, Battle? battle, FightType type, DungeonType dungeonType, bool isShadow, bool hasPendingLevelUp)
    {
        // A missing battle counts as not won, so no way back below assumes progress.
        bool won = battle?.Won == true;
        // The first CircusTrash case needs a victory and a current enemy of rank 1, and must stand
        // before the general one. Types not listed return null.
        return type switch
        {
            FightType.PVP => new OpenArenaCommand(),
            FightType.Quest => PollThenOpenTavern(),
            FightType.Battle or FightType.Raid or FightType.GuildPortal or FightType.GuildPet => new OpenOwnGuildCommand { OpenGuildActions = true },
            FightType.ClassicDungeon or FightType.Tower or FightType.Shadow or FightType.TrainingCampDungeon =>
                BackToDungeon(model, won, dungeonType, isShadow),
            FightType.PlayerPortal => new OpenDungeonsOverviewCommand(DungeonCardType.SinglePortal, isUnlock: false, playSound: false),
            FightType.FortAttack or FightType.FortDefend or FightType.FortDefendNoRevenge => new OpenFortressCommand(),
            FightType.DungeonOfTerror => new EnterDungeonAction(isRespawn: false, openedFromInteraction: false),
            FightType.PetsDungeon => new OpenPetsCommand(PetOf(model, battle), showPortraitAttackOverlay: true),
            FightType.PetsAttack or FightType.PetsDefend => new OpenPetsCommand(null, showPortraitAttackOverlay: true),
            FightType.Underworld => new OpenUnderworldCommand(openLureDialog: true, openTimeMachine: false),
            FightType.GuildTournament => BackToTournament(model.GuildTournament.Level, won),
            FightType.Expeditions => model.Expeditions.IsLastCrossroad ? new OpenExpeditionsResultAction(hasPendingLevelUp) : new EnterExpeditionsAction(),
            FightType.TravelingDungeon => BackToTravelingDungeon(model, won),
            FightType.CircusBoss => new OpenCircusBossRewardScreenCommand(model.Circus.BossLastEnemyLife, hasPendingLevelUp),
            FightType.CircusTrash when won && model.Circus.CurrentCircusTrashEnemy?.EnemyCurrentRank == 1 =>
                new OpenCircusSelectionModeScreenCommand(CircusScreenState.Trash),
            FightType.CircusTrash => new ExecuteActionAction(() => CircusHelper.OpenCircus(CircusScreenState.Trash)),
            _ => null,
        };
    }

    /// <summary>
    /// Shared by quests and fights started from the tavern, so both poll before the tavern opens.
    /// </summary>
    static PollAction PollThenOpenTavern() => new(new OpenTavernCommand(forceOpenTavern: true).IfStillHere(), clearPostponements: true);

    /// <summary>
    /// Finds the pet from the picture number of the first combatant, sign ignored: 803 - 799 = 4
    /// asks for pet 4. At 799 or below it is no pet, and null is returned, as it is without a
    /// battle or own pets.
    /// </summary>
    static Pet? PetOf(GameModel model, Battle? battle) =>
        battle?.GetFight(0)?.Combatants[0] is { } fighter && Math.Abs(fighter.Portrait.Mouth) - FirstPetPicture is > 0 and var number
            ? model.Pets.Own?.GetPet(number)
            : null;

    /// <summary>
    /// After a victory the level is taken as the one now reached, so it is compared with the level
    /// before. If the two lie in different areas, the area switch is shown first. Level 501 is left
    /// out: it comes after the last level, and no new area follows.
    /// </summary>
    static ACommand BackToTournament(long level, bool won) =>
        won && level != LastTournamentLevel + 1 && GuildTournamentTools.GetArea(level) != GuildTournamentTools.GetArea(level - 1)
            ? new OpenScreenAction<NullScreenProperties>(ScreenType.GuildTournamentAreaSwitch, NullScreenProperties.Properties)
            : new StartGuildTournamentCommand(reachedNewLevel: won, null, 0);

    static ACommand BackToTravelingDungeon(GameModel model, bool won)
    {
        // Done is tested first, so a victory that brings the progress to 10 shows the end and not
        // a next enemy. Below 10, a victory leads to the next enemy and a defeat to the default
        // view.
        var mode = model.TravelingDungeon.TravelingDungeonProgressLevel == LastTravelingLevel ? TravelingDungeonScreenMode.Done
            : won ? TravelingDungeonScreenMode.NextEnemy : TravelingDungeonScreenMode.Default;
        return ScreenManager.IsPortrait ? new OpenTravelingDungeonScreenCommand(mode) : new OpenPreTravelingDungeonScreenCommand(mode);
    }

    /// <summary>
    /// Chooses first what the dungeon screen should show, then which screen suits the layout and
    /// the dungeon. A defeat keeps the default mode.
    /// </summary>
    static ACommand BackToDungeon(GameModel model, bool won, DungeonType type, bool isShadow)
    {
        var mode = DungeonScreenMode.Default;
        if (won)
        {
            var card = type.ToCardType(isShadow);
            // The whole world is checked before the single dungeon. Once it is done there is no
            // next dungeon to point to, so the overview opens instead.
            if (DungeonHelper.GetWorldState(model, card) == DungeonState.Done) return new OpenDungeonsOverviewCommand(card, isUnlock: false, playSound: false);
            // A finished dungeon leads on to the next one, an unfinished one to its next enemy.
            mode = DungeonHelper.GetDungeonState(model, type, isShadow) == DungeonState.Done ? DungeonScreenMode.NextDungeon : DungeonScreenMode.NextEnemy;
        }
        // Upright, one command serves all dungeon types. Otherwise those on the light and shadow
        // map return to that map, the training camp to its own card, and the rest to the screen
        // before the dungeon.
        if (ScreenManager.IsPortrait) return new OpenDungeonCommand(type, isShadow, mode);
        if (type.IsOnLightShadowMap()) return new OpenDungeonsCommand(isShadow, type, mode);
        return type == DungeonType.TrainingCamp
            ? new OpenDungeonsCommand(DungeonCardType.TrainingCamp, type, mode)
            : new OpenPreDungeonScreenCommand(type, isShadow, mode);
    }
}
