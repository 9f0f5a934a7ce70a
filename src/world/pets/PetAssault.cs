namespace KestroGames.PracticeWorld;

/// <summary>A stranger sets his pets on the hero's strongest element, for honour only.</summary>
sealed class PetAssault : Assault
{
    public override int Interval => Balance.Day;
    public override int MostAtOnce => 3;

    public override bool Threatens(Hero me) => me.Pets.Count > 0;

    public override void Strike(Hero me, long time)
    {
        var defenders = Breed.AllElements.Select(me.PetDuels.Own).MaxBy(team => team.Levels.Sum())!;
        me.Mail.Log(me.PetDuels.Fight(me.PetDuels.FindRival(), defenders), time);
    }
}
