/*
 * Keeps the numbers of a character's features and draws them through FaceLayers, with
 * PortraitDecoration for frame and background. Assigning Character or a feature stores the number
 * and draws it at once if the sprite set of the race and gender is loaded. If not, GetSpriteSet
 * requests the set, the numbers stay as given, and UpdatePortrait assigns them again when it
 * arrives, which wraps them to the styles that exist. HairColor has to be set before hair, brows
 * and beard, which read it. A negative SpecialPortrait takes the place of the layers.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>A character's face, put together from the features of his race and gender. They count from 1.</summary>
public sealed class PortraitComponent : Component
{
    public const int HairColors = 5;

    const float FemaleDwarfHairCanvas = 300;

    /// <summary>Features drawn by lot before their number is known; they are wrapped once it is.</summary>
    const int AssumedStyles = 14;

    [Bound] FaceLayers face = null!;
    [Bound] Image frameObject = null!;
    [Bound] Image background = null!;
    [Bound] RichText? nameText;

    Race race;
    Gender gender;
    Class characterClass;
    int specialPortrait;
    string name = "";

    /// <summary>The set that is on its way to this portrait.</summary>
    (Race, Gender)? requestedSet;

    public ScreenType ParentScreenType { get; set; }
    public int Level { get; set; }
    public PortraitDecoration Decoration => field ??= new(frameObject, background, face);

    public static void PreloadAssetBundles() => PortraitSets.Preload();

    // ---- who is shown

    public ICharacter? Character
    {
        // Builds a new object at each call, so changing it does not change the portrait. A male
        // demon's Hair is also given out as Special2, since the setter reads his hair from there.
        get => new Character
        {
            Gender = gender,
            Race = race,
            Name = name,
            Level = Level,
            Class = characterClass,
            Portrait = new()
            {
                Mouth = Mouth, Hair = Hair, Brows = Brows, Eyes = Eyes, Beard = Beard, Nose = Nose, Ears = Ears, Special = Special,
                Special2 = IsMaleDemon ? Hair : Special2, SpecialPortrait = specialPortrait, HairColor = HairColor,
            },
        };
        set
        {
            // Race, gender and features stay as they were, so the getter still returns a character
            // afterwards.
            if (value == null)
            {
                Name = "";
                ImagesEnabled = false;
                Decoration.SelectedFrame = 0;
                return;
            }
            Name = value.Name;
            Level = value.Level;
            // The fields are written directly, because the Gender and Race properties would redraw
            // with half of the new values.
            gender = value.Gender;
            race = value.Race;
            var look = value.Portrait;
            if (look.SpecialPortrait < 0)
            {
                // Class comes first: it draws on the same body image and would afterwards replace
                // or hide the painted portrait.
                Class = value.Class;
                SpecialPortrait = look.SpecialPortrait;
                return;
            }
            // Must be 0 before HairColor is set, whose redraw would otherwise bring back the last
            // painted portrait.
            SpecialPortrait = 0;
            face.SetOrder(race, gender);
            bool isLoaded = GetSpriteSet() != null;
            Class = value.Class;
            HairColor = look.HairColor;
            Hair = IsMaleDemon ? look.Special2 : look.Hair;
            Brows = look.Brows;
            Beard = look.Beard;
            Eyes = look.Eyes;
            Nose = look.Nose;
            Ears = look.Ears;
            Mouth = look.Mouth;
            Special = look.Special;
            Special2 = look.Special2;
            // Comes last because Class switches the body image on or off by itself. Without the
            // set the face stays hidden until UpdatePortrait runs.
            ImagesEnabled = isLoaded;
        }
    }

    public void SetPlayer(Player? player, ScreenType parentScreen)
    {
        ParentScreenType = parentScreen;
        Character = player?.Character;
        Decoration.SetFrameAndBg(player);
    }

    public string Name
    {
        get => name;
        set
        {
            name = value;
            if (nameText != null) nameText.Markup = RichText.Escape(value);
        }
    }

    public Gender Gender
    {
        get => gender;
        set
        {
            gender = value;
            UpdatePortrait();
        }
    }

    public Race Race
    {
        get => race;
        set
        {
            race = value;
            UpdatePortrait();
        }
    }

    public Class Class
    {
        get => characterClass;
        set
        {
            characterClass = value;
            face.ShowBody(GetSpriteSet()?.GetBody(value));
        }
    }

    /// <summary>Below 0, the number of a portrait that is painted in one piece.</summary>
    public int SpecialPortrait
    {
        get => specialPortrait;
        set
        {
            specialPortrait = value;
            // The sign is only a mark: -12 shows the portrait with number 12. Assigning 0 draws
            // nothing, so the layers have to be drawn by the caller.
            if (value < 0) face.ShowSpecialPortrait(-value);
        }
    }

    bool IsMaleDemon => race == Race.Demon && gender == Gender.Male;
    bool IsFemaleDemon => race == Race.Demon && gender == Gender.Female;

    // ---- features

    public int HairColor
    {
        get;
        set
        {
            // With 5 colours, 6 becomes 1 and 0 becomes 5.
            int shown = GetSpriteSet() is { } set ? FaceLayers.Wrap(value, set.HairColorCount) : value;
            // Ends the recursion: UpdatePortrait assigns the wrapped colour again, which wraps to
            // itself and stops here.
            if (field == shown) return;
            field = shown;
            UpdatePortrait();
        }
    }

    public int Hair
    {
        get;
        set => field = face.ShowColored(PortraitLayer.Hair, GetSpriteSet()?.HairSprites, HairColor, value,
            race == Race.Dwarf && gender == Gender.Female ? FemaleDwarfHairCanvas : FaceLayers.Canvas);
    }

    /// <summary>
    /// Where the set has no colours for this layer, -1 is stored and the layer's object is switched
    /// off. A later set that has them wraps -1 to its last style.
    /// </summary>
    public int Brows { get; set => field = face.ShowColored(PortraitLayer.Brows, GetSpriteSet()?.BrowsSprites, HairColor, value); }
    public int Beard { get; set => field = face.ShowColored(PortraitLayer.Beard, GetSpriteSet()?.BeardSprites, HairColor, value); }
    public int Eyes { get; set => field = face.Show(PortraitLayer.Eyes, GetSpriteSet()?.EyesSprites, value, field); }
    public int Nose { get; set => field = face.Show(PortraitLayer.Nose, GetSpriteSet()?.NoseSprites, value, field); }
    public int Ears { get; set => field = face.Show(PortraitLayer.Ears, GetSpriteSet()?.EarsSprites, value, field); }
    public int Mouth { get; set => field = face.Show(PortraitLayer.Mouth, GetSpriteSet()?.MouthSprites, value, field); }
    public int Special { get; set => field = face.Show(PortraitLayer.Special, GetSpriteSet()?.SpecialSprites, value, field); }
    public int Special2 { get; set => field = face.Show(PortraitLayer.Special2, GetSpriteSet()?.Special2Sprites, value, field); }

    /// <summary>Picks a look by lot.</summary>
    public void Randomize()
    {
        // May be null. Each feature is then drawn as if there were 14 styles, and a 13 becomes 1
        // once a set with 6 styles wraps it.
        var set = GetSpriteSet();
        HairColor = Rand.Shared.Range(1, HairColors);
        Hair = Pick(Colored(set?.HairSprites));
        Brows = Pick(set?.BrowsSprites.Count);
        Beard = Pick(Colored(set?.BeardSprites));
        Eyes = Pick(set?.EyesSprites.Count);
        Nose = Pick(set?.NoseSprites.Count);
        Ears = Pick(set?.EarsSprites.Count);
        Mouth = Pick(set?.MouthSprites.Count);
        Special = Pick(set?.SpecialSprites.Count);
        Special2 = Pick(set?.Special2Sprites.Count);

        static int? Colored(List<HairColorSprites>? colors) => colors?.Count == 1 ? colors[0].Sprites.Count : colors?.Count;
        static int Pick(int? count) => Rand.Shared.Range(1, (count ?? AssumedStyles) + 1);
    }

    // ---- drawing

    /// <summary>Asks for the layers if they are not there; the portrait is drawn again when they have come.</summary>
    PortraitSprites? GetSpriteSet()
    {
        if (race == Race.None) return null;
        if (PortraitSets.Get(race, gender) is { } set) return set;
        // The setters call this one after another; without the check each would add a callback of
        // its own.
        if (requestedSet == (race, gender)) return null;
        requestedSet = (race, gender);
        PortraitSets.Request(race, gender, () =>
        {
            requestedSet = null;
            // Race and gender are read when the callback runs, so after a change of race an older
            // request redraws only if the present set is loaded too.
            if (this.IsAlive() && PortraitSets.Get(race, gender) != null) UpdatePortrait();
        });
        return null;
    }

    public void UpdatePortrait()
    {
        if (specialPortrait != 0)
        {
            SpecialPortrait = specialPortrait;
            return;
        }
        if (GetSpriteSet() == null) return;
        // Both are 0 until a look has been given, and assigning 0 would draw the last style of
        // each feature.
        bool hasFace = HairColor != 0 || Mouth != 0;
        if (hasFace)
        {
            // Each setter draws what it is given, also the same again.
            int hairColor = HairColor;
            Class = characterClass;
            HairColor = hairColor;
            Hair = Hair;
            Brows = Brows;
            Beard = Beard;
            Eyes = Eyes;
            Nose = Nose;
            Ears = Ears;
            Mouth = Mouth;
            Special = Special;
        }
        if (IsFemaleDemon) Special2 = Special2;
        face.SetOrder(race, gender);
        // Needed after a painted portrait, which switches the other layers off. A beard without
        // styles stays hidden, as its object is inactive.
        ImagesEnabled = true;
    }

    public bool ImagesEnabled { get => face.AreEnabled; set => face.Enable(value, withSpecial2: IsFemaleDemon); }

    public void SetColor(Color color) => face.SetColor(color);
}
