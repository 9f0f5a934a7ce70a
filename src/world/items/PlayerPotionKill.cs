namespace KestroGames.PracticeWorld;

sealed class PlayerPotionKill : Command
{
    public override void Run(Call call)
    {
        var potions = call.Me.Character.Potions;
        call.Refuse(call.Int(0) < 1 || call.Int(0) > potions.Count);
        potions.RemoveAt(call.Int(0) - 1);
    }
}
