namespace KestroGames.PracticeWorld;

/// <summary>Tells the stats of any pet, also of one that has yet to be found.</summary>
class PetsGetStats : Command
{
    public override void Run(Call call)
    {
        call.Refuse(!call.Me.Pets.IsOpen);
        call.Me.Pets.Shown = call.Int(0, 1, Breed.Count);
        call.Send(PetSheets.Stats);
    }
}
