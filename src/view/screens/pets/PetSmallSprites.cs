namespace KestroGames.Varnquist.View.Components;

/// <summary>All pets, small. Each is found by the monster number in its picture's name.</summary>
[LiesIn("petsmallsprites", HasTwin = false)]
public class PetSmallSprites
{
    Dictionary<int, Sprite>? mapping;

    /// <summary>The set in use, while a screen keeps one.</summary>
    public static PetSmallSprites? SmallInstance { get; set; }

    public string FileNamePrefix { get; set; } = "monster";
    public List<Sprite> PetSmall { get; set; } = [];

    public Sprite? GetPet(int id) => (mapping ??= Map()).GetValueOrDefault(id);

    Dictionary<int, Sprite> Map()
    {
        var map = new Dictionary<int, Sprite>(PetSmall.Count);
        foreach (var sprite in PetSmall)
            if (sprite.Name.Length > FileNamePrefix.Length && int.TryParse(sprite.Name[FileNamePrefix.Length..], out int id)) map[id] = sprite;
        return map;
    }

    static void Forget() => SmallInstance = null;
}
