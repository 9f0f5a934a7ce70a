/*
 * Decides which actions a sheet offers and carries them out, as extension methods on its
 * properties. The tabs ask the checks when they lay out their buttons. Attack, Lure and
 * ChangeAppearance ask again before they execute anything, so a call from elsewhere, or one that
 * comes late, does nothing where the action does not apply.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>What can be done with the character on a sheet.</summary>
public static class CharacterScreenHelper
{
    static GameModel GameModel => GameModelManager.CurrentGameModel;

    /// <summary>Another player of the own world: he can be attacked, written to, befriended, ignored and invited.</summary>
    public static bool IsWithinReach(this CharacterScreenProperties sheet) =>
        sheet is { Player.World: "", IsOwnPlayer: false, SourceScreenInfo: not { SourceScreenType: ScreenType.GlobalHallOfFame } };

    /// <summary>
    /// Says only that the button belongs on the sheet. Whether a lure is possible right now is
    /// asked by Lure.
    /// </summary>
    public static bool CheckIfUnderworldIsOpenable(this CharacterScreenProperties sheet) => sheet.IsWithinReach() && Restrictions.HasUnderworld(GameModel);

    /// <summary>
    /// The player has to be checked as well, because IsOwnPlayer is also false when there is none.
    /// </summary>
    public static bool CheckIfCompareIsOpenable(this CharacterScreenProperties sheet) => sheet is { Player: not null, IsOwnPlayer: false };

    /// <summary>
    /// Both the screen the sheet came from and the one open now count; either being a hall of fame
    /// keeps the doll away.
    /// </summary>
    public static bool CheckIfDollIsOpenable(this CharacterScreenProperties sheet) =>
        sheet.IsOwnPlayer && Restrictions.HasDoll(GameModel)
        && !IsHallOfFame(sheet.SourceScreenInfo?.SourceScreenType) && !IsHallOfFame(ScreenManager.Instance!.CurrentScreenType);

    /// <summary>
    /// A sheet without a source does not match.
    /// </summary>
    public static bool CheckIfWatchFightIsOpenable(this CharacterScreenProperties sheet) => sheet is
    {
        IsOwnPlayer: false,
        SourceScreenInfo: { SourceScreenType: ScreenType.GlobalHallOfFame, Ranking: RankingType.GlobalHeroes or RankingType.GlobalGuilds },
    };

    /// <summary>
    /// Null gives false, so a sheet with no known source does not count as coming from a ranking.
    /// </summary>
    public static bool IsHallOfFame(ScreenType? screen) => screen is ScreenType.HallOfFame or ScreenType.GlobalHallOfFame;

    /// <summary>Whose values the sheet shows: the doll's, a companion's or the player's.</summary>
    public static IAttributeHolder? GetSubject(this CharacterScreenProperties sheet) => sheet.Companion switch
    {
        CompanionType.None => sheet.Player,
        CompanionType.Doll => PlayerHelper.GetDoll(GameModel),
        var companion => PlayerHelper.GetCompanion(GameModel, companion),
    };

    public static void Attack(this CharacterScreenProperties sheet)
    {
        if (sheet.IsWithinReach()) new AttackPlayerCommand(sheet.Player, FightOrigin.HallOfFameHeroes).Execute();
    }

    public static void Lure(this CharacterScreenProperties sheet)
    {
        // CanLure is read at the click, as it may have changed since the button was shown.
        if (sheet.CheckIfUnderworldIsOpenable() && GameModel.Underworld.CanLure) new UnderworldLureHeroCommand(sheet.Player!).Execute();
    }

    public static void WatchLastFight(this CharacterScreenProperties sheet)
    {
        // The fight is found by rank, not by player, so without a rank there is only a log entry.
        if (sheet.SourceScreenInfo?.Rank is { } rank) new ShowLastPlayerFightCommand(rank).Execute();
        else Log.Error("CharacterScreenProperties.SourceScreenInfo.Rank has no value");
    }

    public static void ChangeAppearance(this CharacterScreenProperties sheet)
    {
        if (sheet.IsOwnPlayer) new OpenScreenAction<NullScreenProperties>(ScreenType.CharacterEdit, new()).Execute();
    }
}
