/*
 * Plays a level 20 hero through the arena: he gets three different opponents, looks at one, fights
 * him and has to wait 600 seconds before the next fight.
 */
namespace KestroGames.Tests;

public class ArenaTests : WorldClient
{
    static OwnPlayer Own => Model.Players.Own;

    [Fact]
    public void The_arena_gives_three_opponents_and_a_fight_every_ten_minutes()
    {
        Enter();
        World.Control.Bless("level", 20);
        Do(new PlayerArenaEnemyRequest());
        Assert.Equal(3, Model.Arena.Enemies.Distinct().Count());
        Do(new PlayerLookAtRequest(Model.Arena.Enemies[0].ToString(CultureInfo.InvariantCulture)));
        var enemy = Model.Players.CurrentPlayer!;
        Assert.InRange(enemy.Level, 15, 25);
        Assert.Equal(enemy.Stats.Life, enemy.LifeBarValue);

        long honor = Own.Honor;
        Do(new PlayerArenaFightRequest(enemy.Name, SkipFlag.None));
        var battle = Model.Battles.CurrentBattle!;
        // Own.Honor is read after the fight and must equal the old honor plus the change that the
        // battle reports, whoever has won.
        Assert.Equal((FightType.PVP, honor + battle.Honor), (battle.FightType, Own.Honor));
        Assert.Equal(battle.Won ? Own.ID : enemy.ID, battle.LastFight!.WinnerID);
        Assert.Equal("not possible now", Refusal(new PlayerArenaFightRequest(enemy.Name, SkipFlag.None)));
        Wait(600);
        Do(new PlayerArenaFightRequest(enemy.Name, SkipFlag.None));
    }
}
