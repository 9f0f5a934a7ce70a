using KestroGames.PracticeWorld;

namespace KestroGames.Tests;

/// <summary>Gives each free fight to the weakest enemy that any open dungeon has.</summary>
sealed class DungeonHabit(DailyPlayer player) : Habit(player)
{
    public override void Visit()
    {
        var own = Me.Dungeons;
        if (own.NextFight > Now) return;
        var open = DungeonKeys.All.Select(key => key.Opens).Where(dungeon => dungeon != Dungeon.Portal && own.HasEnemy(dungeon));
        if (open.MinBy(Danger) is not { } easiest) return;
        if (easiest == Dungeon.Tower) Send<PlayerTowerBattle>(own.FloorsWon(easiest) + 1);
        else if (easiest.HasCompanions) Send<PlayerShadowBattle>(easiest.Type + 1);
        else Send<PlayerDungeonBattle>(easiest.Type + 1);
    }

    /// <summary>He has learnt that an enemy who faces the companions too is the harder one.</summary>
    double Danger(Dungeon dungeon)
    {
        const double WithCompanions = 1.2;
        int floor = Me.Dungeons.FloorsWon(dungeon);
        return dungeon.LevelOn(floor) * Math.Sqrt(Dungeon.StrengthOn(floor)) * (dungeon.HasCompanions ? WithCompanions : 1);
    }
}
