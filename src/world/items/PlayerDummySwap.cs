namespace KestroGames.PracticeWorld;

/// <summary>The character and the doll exchange clothes.</summary>
sealed class PlayerDummySwap : Command
{
    public override void Run(Call call)
    {
        var bags = call.Me.Bags;
        call.Refuse(bags.Doll == null);
        (bags.Worn, bags.Doll) = (bags.Doll, bags.Worn);
    }
}
