namespace KestroGames.Varnquist.Network.Actions;

/// <summary>Makes a pet the active one.</summary>
public sealed class SelectPetCommand(int petID) : AGameAction
{
    protected override void DoExecute() => Send(new PetsSelectRequest(petID));
}
