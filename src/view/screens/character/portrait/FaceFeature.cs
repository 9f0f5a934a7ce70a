namespace KestroGames.Varnquist.View.Components;

/// <summary>What can be changed about a face. The numbers are those of the features' texts.</summary>
public enum FaceFeature
{
    Mouth = 1,
    Hair = 2,
    Brows = 3,
    Eyes = 4,
    Beard = 5,
    Nose = 6,
    Ears = 7,
    Special = 8,
    Special2 = 9,
    HairColor = 10,
}
