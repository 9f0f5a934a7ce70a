/*
 * Keeps a face as race, gender and one number per feature, and draws it from the sprite set for
 * that race and gender. A feature's setter asks GetSpriteSet, wraps the number, fits the sprite
 * and stores what was shown; while the set is loading, the number is stored as given, and
 * UpdatePortrait assigns it again once the set has come. A special portrait below 0 replaces the
 * layers with a single picture in the body image. Frame and background load on their own, and
 * their callbacks check that the choice still holds.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>
/// A character's face, put together from layers, with its frame and background. Features count from 1 and wrap:
/// what lies beyond the last is the first again, 0 is the last.
/// </summary>
public class PortraitComponent : Component
{
    public const int HairColors = 5;

    const float Canvas = 512, FemaleDwarfHairCanvas = 300;
    const float HighResWidth = 250;

    /// <summary>The share of a portrait's side that lies under the outer half of a frame. Nothing looks out behind it.</summary>
    const float FrameEdge = 0.06f;

    /// <summary>Features drawn by lot before their number is known; they are wrapped once it is.</summary>
    const int AssumedStyles = 14;

    [Bound] Image bodyImage = null!;
    [Bound] Image browsImage = null!;
    [Bound] Image earsImage = null!;
    [Bound] Image eyesImage = null!;
    [Bound] Image hairImage = null!;
    [Bound] Image mouthImage = null!;
    [Bound] Image noseImage = null!;
    [Bound] Image specialImage = null!;
    [Bound] Image special2Image = null!;
    [Bound] Image beardImage = null!;
    [Bound] RichText? nameText;
    [Bound] RectTransform faceWindow = null!;
    [Bound] RectTransform faceCanvas = null!;
    [Bound] Image? frameObject;
    [Bound] Image? background;
    [Bound] Image? backgroundGlow;

    Race race;
    Gender gender;
    Class characterClass;
    int specialPortrait, selectedFrame;
    string name = "";

    /// <summary>The set that is on its way to this portrait.</summary>
    (Race, Gender)? requestedSet;

    /// <summary>Only medal holders have a background.</summary>
    public bool HideBackgroundIfNotSpecial { get; set; }

    public ScreenType ParentScreenType { get; set; }
    public int Level { get; set; }
    public RectTransform? FrameRect => frameObject?.Rect;

    public static void PreloadAssetBundles() => PortraitSets.Preload();

    // ---- who is shown

    public virtual ICharacter? Character
    {
        // Built anew at each read, so changing the result does not change the portrait. A male
        // demon's Hair number goes out as Special2 too, because the setter reads it back from
        // there.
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
            // Race, gender and feature numbers stay as they were; only the name, the layers and
            // the frame are cleared.
            if (value == null)
            {
                Name = "";
                ImagesEnabled = false;
                SelectedFrame = 0;
                return;
            }
            (Name, Level, gender, race) = (value.Name, value.Level, value.Gender, value.Race);
            var face = value.Portrait;
            // Class comes first because its setter may put a body into the same image that the
            // special portrait then takes over. The feature numbers are not read at all.
            if (face.SpecialPortrait < 0)
            {
                Class = value.Class;
                SpecialPortrait = face.SpecialPortrait;
                return;
            }
            // Must be 0 before the features are set, or UpdatePortrait would go on drawing the
            // former special portrait.
            SpecialPortrait = 0;
            SetOrder();
            // This also asks for a missing set. The setters below then only store their numbers,
            // the layers stay off, and the callback in GetSpriteSet draws the face later.
            bool isLoaded = GetSpriteSet() != null;
            Class = value.Class;
            // Goes before hair, brows and beard, since ShowColored picks their sprite list by
            // HairColor.
            HairColor = face.HairColor;
            Hair = IsMaleDemon ? face.Special2 : face.Hair;
            (Brows, Beard, Eyes, Nose) = (face.Brows, face.Beard, face.Eyes, face.Nose);
            (Ears, Mouth, Special, Special2) = (face.Ears, face.Mouth, face.Special, face.Special2);
            ImagesEnabled = isLoaded;
        }
    }

    public void SetPlayer(Player? player, ScreenType parentScreen)
    {
        ParentScreenType = parentScreen;
        Character = player?.Character;
        SetFrameAndBg(player);
    }

    public void SetPlayerFrame(Player? player)
    {
        if (player != null) SelectedFrame = (int)player.ActiveFrame;
    }

    public void SetFrameAndBg(Player? player)
    {
        SetPlayerFrame(player);
        SetBackground(player);
    }

    /// <summary>Frame and background of a player who may have to be looked up first.</summary>
    public void TrySetFrameAndBgAsync(GameModel model, long playerID, bool useUpToDatePlayerData)
    {
        // When the player is not at hand, the plain background is shown for now and SetIfAlive
        // fills in frame and background later, unless the component is gone by then.
        bool isThere = model.Players.TryGetPlayer(playerID, SetIfAlive, out var player, dontShowErrors: true, useUpToDatePlayerData: useUpToDatePlayerData);
        if (isThere) SetFrameAndBg(player);
        else SetBackground(null);

        void SetIfAlive(Player? found)
        {
            if (this.IsAlive()) SetFrameAndBg(found);
        }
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

    public virtual Class Class
    {
        get => characterClass;
        set
        {
            characterClass = value;
            var body = GetSpriteSet()?.GetBody(value);
            if (body == null) bodyImage.Sprite = null;
            else Fit(bodyImage, body);
            bodyImage.Enabled = body != null;
        }
    }

    /// <summary>Below 0, the number of a portrait that is painted in one piece.</summary>
    public virtual int SpecialPortrait
    {
        get => specialPortrait;
        set
        {
            specialPortrait = value;
            if (value >= 0) return;
            SpecialPortraitSprites.Load(bodyImage, -value);
            // Switches off the body as well, which is why the next line has to come after it.
            ImagesEnabled = false;
            bodyImage.Enabled = true;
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
            int shown = GetSpriteSet() is { } set ? Wrap(value, set.HairColorCount) : value;
            // Ends the recursion: UpdatePortrait assigns HairColor to itself, and without this
            // return the two would call each other endlessly.
            if (field == shown) return;
            field = shown;
            UpdatePortrait();
        }
    }

    public int Hair
    {
        get;
        set => field = ShowColored(hairImage, GetSpriteSet()?.HairSprites, value,
            race == Race.Dwarf && gender == Gender.Female ? FemaleDwarfHairCanvas : Canvas);
    }

    public int Brows { get; set => field = ShowColored(browsImage, GetSpriteSet()?.BrowsSprites, value); }

    public int Beard
    {
        get;
        set
        {
            // While the set is loading, the object's active state is left alone. A loaded set
            // without beards hides it.
            var beards = GetSpriteSet()?.BeardSprites;
            field = ShowColored(beardImage, beards, value);
            if (beards != null) beardImage.Object.Active = beards.Count > 0;
        }
    }

    public int Eyes { get; set => field = Show(eyesImage, GetSpriteSet()?.EyesSprites, value, field); }
    public int Nose { get; set => field = Show(noseImage, GetSpriteSet()?.NoseSprites, value, field); }
    public int Ears { get; set => field = Show(earsImage, GetSpriteSet()?.EarsSprites, value, field); }
    public int Mouth { get; set => field = Show(mouthImage, GetSpriteSet()?.MouthSprites, value, field); }
    public int Special { get; set => field = Show(specialImage, GetSpriteSet()?.SpecialSprites, value, field); }
    public int Special2 { get; set => field = Show(special2Image, GetSpriteSet()?.Special2Sprites, value, field); }

    /// <summary>
    /// With 10 styles, 11 becomes 1, 10 stays 10, and 0 or anything below becomes 10. So one step
    /// back from the first leads to the last.
    /// </summary>
    static int Wrap(int value, int count) => value > 0 ? (value - 1) % count + 1 : count;

    /// <returns>What was shown. Without a set it is as asked; where a face has no such feature, what there was.</returns>
    static int Show(Image image, List<Sprite>? styles, int value, int kept, float canvas = Canvas)
    {
        if (styles == null) return value;
        // The number kept here survives a race without the feature and counts again on the next
        // race that has it.
        if (styles.Count == 0) return kept;
        int shown = Wrap(value, styles.Count);
        Fit(image, styles[shown - 1], canvas);
        return shown;
    }

    int ShowColored(Image image, List<HairColorSprites>? colors, int value, float canvas = Canvas)
    {
        if (colors == null) return value;
        // The clamp lets a set with a single colour list serve every hair colour, and takes the
        // first list for colour 0. The -1 is what is stored if the chosen list is empty.
        if (colors.Count > 0) return Show(image, colors[Math.Clamp(HairColor, 1, colors.Count) - 1].Sprites, value, -1, canvas);
        image.Sprite = null;
        return -1;
    }

    static void Fit(Image image, Sprite sprite, float canvas = Canvas) => image.AdjustToFitRect(sprite, canvas, canvas, autoScale: true, 1);

    /// <summary>Picks a look by lot.</summary>
    public void Randomize()
    {
        // Without a set the numbers are drawn up to AssumedStyles and stored unwrapped. If 13 is
        // drawn for the eyes and the set turns out to have 10, the redraw makes it 3.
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
        // Each feature setter comes through here, so one redraw would otherwise send many requests
        // for the same set.
        if (requestedSet == (race, gender)) return null;
        requestedSet = (race, gender);
        PortraitSets.Request(race, gender, () =>
        {
            // Cleared first, so that a set that failed to load can be asked for again. The next
            // line reads race and gender as they are now, not as they were when asked: if they
            // have changed, it draws only when the present set is there too.
            requestedSet = null;
            if (this.IsAlive() && PortraitSets.Get(race, gender) != null) UpdatePortrait();
        });
        return null;
    }

    public virtual void UpdatePortrait()
    {
        if (specialPortrait != 0)
        {
            SpecialPortrait = specialPortrait;
            return;
        }
        if (GetSpriteSet() == null) return;
        // Both are 0 as long as no face was given. Assigning the features then would wrap each 0
        // to the last style and show a face nobody chose.
        bool hasFace = HairColor != 0 || Mouth != 0;
        if (hasFace)
        {
            // Each setter draws what it is given, also the same again.
            (Class, HairColor) = (characterClass, HairColor);
            (Hair, Brows, Beard, Eyes) = (Hair, Brows, Beard, Eyes);
            (Nose, Ears, Mouth, Special) = (Nose, Ears, Mouth, Special);
        }
        // The other faces do not show this layer, so their stored number is left unwrapped.
        if (IsFemaleDemon) Special2 = Special2;
        SetOrder();
        ImagesEnabled = true;
    }

    public virtual bool ImagesEnabled
    {
        get => bodyImage.Enabled;
        set
        {
            foreach (var image in Layers) image.Enabled = value && (image != special2Image || IsFemaleDemon);
        }
    }

    public void SetColor(Color color)
    {
        foreach (var image in Layers) image.Color = color;
    }

    /// <summary>
    /// SetOrder uses a layer's numeric value as an index here, so the order of this array must
    /// match that enum. It is built on first use, as the bound images are not there yet at
    /// construction.
    /// </summary>
    Image[] Layers => field ??= [bodyImage, hairImage, browsImage, beardImage, eyesImage, noseImage, earsImage, mouthImage, specialImage, special2Image];

    void SetOrder()
    {
        // Each layer is moved to the end in turn, so the one listed first ends up last among its
        // siblings. Without a listing nothing moves.
        foreach (var layer in PortraitLayers.Of(race, gender)?.Reverse() ?? []) Layers[(int)layer].Rect.SetAsLast();
    }

    // ---- frame and background

    public int SelectedFrame
    {
        get => selectedFrame;
        set
        {
            selectedFrame = value;
            if (frameObject is not { } frame) return;
            frame.Object.Active = value != 0;
            FitWindow(value != 0 ? FrameEdge : 0);
            if (value > 0) FrameSpriteHelper.GetFrameSprite(value, sprite =>
            {
                // Another frame may have been chosen while this one was loading.
                if (frame.IsAlive() && selectedFrame == value) frame.Sprite = sprite;
            });
        }
    }

    /// <summary>Shows less of the face, which keeps its size.</summary>
    void FitWindow(float edge)
    {
        (faceWindow.AnchorMin, faceWindow.AnchorMax) = (new(edge), new(1 - edge));
        // The canvas is anchored in shares of the window, so it must reach beyond it to keep its
        // size. With an edge of 0.06 the window is 0.88 wide, beyond is about 0.068, and 0.88
        // times 1.136 gives 1 again.
        float beyond = edge / (1 - 2 * edge);
        (faceCanvas.AnchorMin, faceCanvas.AnchorMax) = (new(-beyond), new(1 + beyond));
    }

    PlayerSpecialFlags backgroundFlags;

    public void SetBackground(Player? player)
    {
        if (background == null) return;
        var flags = backgroundFlags = player?.SpecialFlags ?? PlayerSpecialFlags.None;
        // Comes before the early return and the loading, so that the former player's background
        // does not linger.
        DisableSpecialBackground();
        if (!PortraitBgSprites.HasSpecial(flags)) return;
        // The width decides first; the SdGraphics setting counts only for portraits at least
        // HighResWidth wide.
        string suffix = Rect.Size.X < HighResWidth ? "_small" : GameModelManager.CurrentGameModel.Settings.SdGraphics ? "_sd" : "";
        var identifier = new ContentIdentifier(typeof(PortraitBgSprites), "portraits/bg/portraitbg" + suffix, "portraitbg" + suffix);
        ContentManager.LoadContent(identifier, () =>
        {
            // A later call may have set other flags meanwhile; its own callback then does the
            // work.
            if (this.IsAlive() && backgroundFlags == flags) SetSpecialBackground(ContentManager.GetContent<PortraitBgSprites>(identifier)?.GetFromFlags(flags));
        });
    }

    void SetSpecialBackground(Sprite? sprite)
    {
        if (background == null || sprite == null) return;
        background.OverrideSprite = sprite;
        background.Enabled = true;
        if (backgroundGlow != null) backgroundGlow.Object.Active = false;
    }

    public void DisableSpecialBackground()
    {
        if (background == null) return;
        background.OverrideSprite = null;
        background.Enabled = !HideBackgroundIfNotSpecial;
        if (backgroundGlow != null) backgroundGlow.Object.Active = !HideBackgroundIfNotSpecial;
    }
}
