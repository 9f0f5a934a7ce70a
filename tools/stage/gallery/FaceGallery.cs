/*
 * Lays out portraits in a grid, either as a mix drawn by lot or as a table of one feature. A state
 * stores its setter in style through Vary; OnStart sets up the asset bundles and runs Fill, which
 * waits for them and then reads style once. Without a style it adds four rows of random faces,
 * otherwise one row per style number with both genders of each race. Add makes every portrait by
 * copying the bound face.
 */
namespace KestroGames.Varnquist.Stage;

/// <summary>Players' faces: a man and a woman of each race, and their features by lot; or, as a state, every style of one feature on all of them.</summary>
public sealed class FaceGallery : Component
{
    /// <summary>
    /// Rows of the table; styles are numbered from 1 to 12.
    /// </summary>
    const int MostStyles = 12;

    [Bound] PortraitComponent face = null!;

    /// <summary>What differs from row to row.</summary>
    Action<PortraitComponent, int>? style;

    [State("gallery/faces", "hair")] static void Hair(SceneObject gallery) => Vary(gallery, (face, style) => face.Hair = style);
    [State("gallery/faces", "hair colours")] static void HairColours(SceneObject gallery) => Vary(gallery, (face, style) => face.HairColor = style);
    [State("gallery/faces", "eyes")] static void Eyes(SceneObject gallery) => Vary(gallery, (face, style) => face.Eyes = style);
    [State("gallery/faces", "brows")] static void Brows(SceneObject gallery) => Vary(gallery, (face, style) => face.Brows = style);
    [State("gallery/faces", "noses")] static void Noses(SceneObject gallery) => Vary(gallery, (face, style) => face.Nose = style);
    [State("gallery/faces", "mouths")] static void Mouths(SceneObject gallery) => Vary(gallery, (face, style) => face.Mouth = style);
    [State("gallery/faces", "beards")] static void Beards(SceneObject gallery) => Vary(gallery, (face, style) => face.Beard = style);
    [State("gallery/faces", "ears")] static void Ears(SceneObject gallery) => Vary(gallery, (face, style) => face.Ears = style);
    [State("gallery/faces", "specials")] static void Specials(SceneObject gallery) => Vary(gallery, (face, style) => face.Special = style);
    /// <summary>
    /// Math.Min stops at Paladin, so any rows beyond its number repeat that class instead of asking
    /// for one that does not exist.
    /// </summary>
    [State("gallery/faces", "classes")]
    static void Classes(SceneObject gallery) =>
        Vary(gallery, (face, style) => face.Class = (Class)Math.Min(style, (int)Class.Paladin));

    [State("gallery/faces", "frames")]
    static void Frames(SceneObject gallery) => Vary(gallery, (face, style) =>
    {
        var frames = Enum.GetValues<FrameType>();
        // The remainder keeps the index within the array however many frames there are. With 10
        // frames, row 9 shows frames[9], row 10 shows frames[0] and row 11 frames[1].
        face.Decoration.SelectedFrame = (int)frames[style % frames.Length];
    });

    /// <summary>
    /// Only stores the setter; Fill applies it. It has to be called before Fill is past its waits,
    /// as style is not looked at again afterwards.
    /// </summary>
    static void Vary(SceneObject gallery, Action<PortraitComponent, int> style) => gallery.GetBelow<FaceGallery>()!.style = style;

    protected override void OnStart()
    {
        // The address must be set before Initialize, which starts the loading that Fill waits for.
        AssetBundleManager.SetSourceAssetBundleURL($"https://{BuildSettings.ContentHost}/res/vqgame3/assets/{AppInfo.VersionFolder}");
        AssetBundleManager.Initialize();
        Run(Fill());
    }

    IEnumerable<Wait> Fill()
    {
        yield return Wait.Until(() => AssetBundleManager.IsManifestLoaded);
        PortraitComponent.PreloadAssetBundles();
        // Numbers drawn by lot depend on what there is to choose from.
        yield return Wait.Seconds(0.2f);
        // A fixed seed gives the same faces on every run, so that two pictures of the page can be
        // compared.
        Rand.Seed(4);
        var races = Enum.GetValues<Race>().Where(race => race != Race.None).ToList();
        if (style == null)
        {
            // Even rows are men, odd rows women. The class stays within 1 to 9 and goes back by
            // one per row, because 8 is one less than 9: race number 1 gets the classes 2, 1, 9
            // and 8.
            for (int row = 0; row < 4; row++)
                foreach (var race in races) Add(race, row % 2 == 0 ? Gender.Male : Gender.Female, (Class)(1 + ((int)race + row * 8) % 9)).Randomize();
            yield break;
        }
        var grid = Get<Grid>()!;
        // One column for each gender of each race, which is just what one pass of the row loop
        // below adds.
        grid.Columns = races.Count * 2;
        grid.Cell = new(113);
        grid.Gap = new(40, 4);
        for (int row = 1; row <= MostStyles; row++)
            foreach (var race in races)
                foreach (var gender in (Gender[])[Gender.Male, Gender.Female])
                    style(Add(race, gender, Class.Warrior), row);
    }

    PortraitComponent Add(Race race, Gender gender, Class characterClass)
    {
        var portrait = Templates.Instantiate(face, face.Rect.Parent);
        portrait.Object.Active = true;
        // Every feature starts at 1, so in a table the faces of a column differ only in what the
        // style sets.
        var plain = new FaceData { Mouth = 1, Hair = 1, Brows = 1, Eyes = 1, Beard = 1, Nose = 1, Ears = 1, Special = 1, Special2 = 1, HairColor = 1 };
        portrait.Character = new Character { Race = race, Gender = gender, Class = characterClass, Portrait = plain };
        return portrait;
    }
}
