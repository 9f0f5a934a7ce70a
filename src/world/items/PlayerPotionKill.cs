namespace KestroGames.PracticeWorld;

/// <summary>Ends a potion's effect, which makes room for another.</summary>
sealed class PlayerPotionKill : Command
{
    public override void Run(Call call)
    {
        var potions = call.Me.Character.Potions;
        int place = call.Index(0, potions.Count);
        potions.RemoveAt(place);
    }
}
