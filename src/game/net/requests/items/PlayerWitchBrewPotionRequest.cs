namespace KestroGames.Varnquist.Network.Requests;

public sealed class PlayerWitchBrewPotionRequest(PetType fruit) : ARequest("PlayerWitchBrewPotion", fruit);
