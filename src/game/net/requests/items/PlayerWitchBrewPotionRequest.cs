namespace KestroGames.Varnquist.Network.Requests;

public sealed class PlayerWitchBrewPotionRequest(PetType fruitType) : ARequest("PlayerWitchBrewPotion", fruitType);
