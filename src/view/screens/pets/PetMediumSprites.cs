/*
 * Gives the medium pictures their own instance, which is null until one is set.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>All pets, in medium size.</summary>
[LiesIn("petmediumsprites", HasTwin = false)]
public sealed class PetMediumSprites : PetSmallSprites
{
    public static PetMediumSprites? MediumInstance { get; set; }

    static void Forget() => MediumInstance = null;
}
