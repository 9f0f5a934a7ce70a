namespace KestroGames.Varnquist.View.Components;

/// <summary>All pets, in medium size.</summary>
public sealed class PetMediumSprites : PetSmallSprites
{
    public static PetMediumSprites? MediumInstance { get; set; }

    static void Forget() => MediumInstance = null;
}
