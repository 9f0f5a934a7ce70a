namespace KestroGames.PracticeWorld;

/// <summary>A knock at no dungeon in particular. The sheets answer it.</summary>
sealed class PlayerDungeonOpen : Command
{
    public override void Run(Call call) { }
}
