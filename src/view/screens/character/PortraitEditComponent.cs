/*
 * Turns clicks into changes of the bound portrait, whose setters wrap the numbers and draw. Which
 * features are offered and how they are labelled depends on the portrait's race and gender, so
 * UpdateButtons must run after either changes; SetGender does so itself, while a change of race
 * from outside needs a call. Apart from that, Visible is only a goal: OnUpdate moves the alpha
 * towards it, and ShowFeatures derives position and activity from the alpha.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>
/// The mirror in which a face is made: gender, a face by lot, and one button for each feature. In portrait there is room
/// for one feature at a time; a click on its name leads to the next.
/// </summary>
public sealed class PortraitEditComponent : Component
{
    const float FadeSpeed = 5, SlideDistance = 100, GlintSeconds = 0.4f;

    /// <summary>Fewer features than these stand further apart.</summary>
    const int FullColumn = 5;
    const float WideGap = 38, NarrowGap = 18;

    [Bound] PortraitComponent portrait = null!;
    [Bound] List<FeatureButton> featureButtons = null!;
    [Bound] CanvasGroup leftGroup = null!;
    [Bound] CanvasGroup rightGroup = null!;
    [Bound] FeatureButton singleFeature = null!;
    [Bound] LocaText singleFeatureName = null!;
    [Bound] KestroButton maleButton = null!;
    [Bound] KestroButton femaleButton = null!;
    [Bound] RectTransform glint = null!;

    /// <summary>
    /// The resting places of both groups, read once on waking. Positions are reckoned from these
    /// and not from the current ones, so repeated fades do not drift.
    /// </summary>
    float leftX, rightX;

    public PortraitComponent Portrait => portrait;

    public Action<Gender>? OnGenderChanged { get; set; }
    public Action? OnPortraitChanged { get; set; }

    /// <summary>The features are on offer; they fade in and out.</summary>
    public bool Visible { get; set; }

    /// <summary>How much of the features is seen.</summary>
    public float Alpha => leftGroup.Alpha;

    /// <summary>In portrait: the feature that can be changed now.</summary>
    public FaceFeature FeatureToEdit
    {
        get => singleFeature.Feature;
        set
        {
            // A feature that this face lacks is replaced by that of the first button, as when
            // HairColor was chosen and the face becomes a male goblin.
            var feature = IsOffered(value) ? value : featureButtons[0].Feature;
            singleFeature.Feature = feature;
            singleFeatureName.TextID = LabelOf(feature);
        }
    }

    protected override void OnWake()
    {
        // Must be read before UpdateVisibilityInstantly, which moves the groups.
        leftX = leftGroup.Rect.AnchoredPosition.X;
        rightX = rightGroup.Rect.AnchoredPosition.X;
        Visible = ScreenManager.IsLandscape;
        UpdateVisibilityInstantly();
    }

    // ---- which features there are

    bool IsOffered(FaceFeature feature)
    {
        // A male goblin gets no hair colour, a female demon does get a beard button, and Special2
        // is hers alone.
        var race = portrait.Race;
        bool isFemale = portrait.Gender == Gender.Female;
        return feature switch
        {
            FaceFeature.Special2 => race == Race.Demon && isFemale,
            FaceFeature.HairColor => race != Race.Goblin || isFemale,
            FaceFeature.Beard => race == Race.Demon || !isFemale,
            _ => true,
        };
    }

    /// <summary>
    /// For a male demon the portrait keeps the Special2 number in Hair, so the hair button bears
    /// the Special2 label.
    /// </summary>
    string LabelOf(FaceFeature feature)
    {
        var race = portrait.Race;
        bool isMaleDemon = race == Race.Demon && portrait.Gender != Gender.Female;
        return feature switch
        {
            FaceFeature.Hair when isMaleDemon => TextOf(FaceFeature.Special2),
            FaceFeature.HairColor when isMaleDemon => TextOf(feature) + "_alternative",
            FaceFeature.Beard when race is Race.Goblin or Race.Demon => TextOf(feature) + "_alternative",
            _ => TextOf(feature),
        };

        static string TextOf(FaceFeature feature) => $"face_feature_{(int)feature}";
    }

    /// <summary>After every change of race or gender.</summary>
    public void UpdateButtons()
    {
        foreach (var button in featureButtons)
        {
            button.Object.Active = IsOffered(button.Feature);
            button.Label.TextID = LabelOf(button.Feature);
        }
        // Counts the active rows, so it has to follow the loop above. Four rows get a gap of 38,
        // five get 18.
        foreach (var group in (CanvasGroup[])[leftGroup, rightGroup])
            if (group.Get<Column>() is { } column) column.Gap = group.Rect.Children.Count(row => row.Object.Active) < FullColumn ? WideGap : NarrowGap;
        Choose(maleButton, portrait.Gender != Gender.Female);
        Choose(femaleButton, portrait.Gender == Gender.Female);
        // Runs the setter again, which replaces a feature that is no longer offered and renews the
        // label.
        FeatureToEdit = FeatureToEdit;

        static void Choose(KestroButton button, bool chosen) => button.SetFace(chosen ? "panel/round/main" : "panel/round/neutral");
    }

    // ---- changes

    public void OnPreviousClicked(FaceFeature feature) => Change(feature, -1);
    public void OnNextClicked(FaceFeature feature) => Change(feature, 1);
    public void OnPreviousOfOneClicked() => Change(FeatureToEdit, -1);
    public void OnNextOfOneClicked() => Change(FeatureToEdit, 1);

    /// <summary>
    /// No bounds are checked here, because the portrait's setters wrap: with 10 mouths, a step on
    /// from 10 gives 1, and a step back from 1 gives 0, which becomes 10.
    /// </summary>
    void Change(FaceFeature feature, int step)
    {
        switch (feature)
        {
            case FaceFeature.Mouth: portrait.Mouth += step; break;
            case FaceFeature.Hair: portrait.Hair += step; break;
            case FaceFeature.Brows: portrait.Brows += step; break;
            case FaceFeature.Eyes: portrait.Eyes += step; break;
            case FaceFeature.Beard: portrait.Beard += step; break;
            case FaceFeature.Nose: portrait.Nose += step; break;
            case FaceFeature.Ears: portrait.Ears += step; break;
            case FaceFeature.Special: portrait.Special += step; break;
            case FaceFeature.Special2: portrait.Special2 += step; break;
            case FaceFeature.HairColor: portrait.HairColor += step; break;
        }
        OnPortraitChanged?.Invoke();
    }

    public void OnSelectFeatureClicked()
    {
        var offered = featureButtons.Select(button => button.Feature).Where(IsOffered).ToList();
        // The remainder leads from the last feature back to the first. A feature missing from the
        // list has index -1 and so leads to the first as well.
        FeatureToEdit = offered[(offered.IndexOf(FeatureToEdit) + 1) % offered.Count];
    }

    public void OnSetMaleClicked() => SetGender(Gender.Male);
    public void OnSetFemaleClicked() => SetGender(Gender.Female);

    void SetGender(Gender gender)
    {
        // A click on the gender already chosen must not reach the listener, which may draw a new
        // face by lot.
        if (portrait.Gender == gender) return;
        portrait.Gender = gender;
        UpdateButtons();
        OnGenderChanged?.Invoke(gender);
    }

    public void OnRandomizeFaceClicked()
    {
        Randomize();
        OnPortraitChanged?.Invoke();
    }

    /// <summary>Another face looks out of the mirror, and light runs over the glass.</summary>
    public void Randomize()
    {
        // OnPortraitChanged is not raised here, only by the click handler, so a caller from
        // outside gets no notice of its own change.
        portrait.Randomize();
        float way = portrait.Rect.Size.X;
        // A sweep still under way would otherwise compete with the new one for the position and
        // hide the glint too early.
        Tween.KillAll(glint);
        glint.Object.Active = true;
        glint.AnchoredPosition = new(-way, 0);
        glint.MoveAnchoredTo(new(way, 0), GlintSeconds).OnComplete(() => glint.Object.Active = false);
    }

    // ---- showing and hiding the features

    public void OnToggleEditModeClicked() => Visible = !Visible;

    public void UpdateVisibilityInstantly() => ShowFeatures(Visible ? 1 : 0);

    protected override void OnUpdate()
    {
        float goal = Visible ? 1 : 0;
        // At a speed of 5 a full fade takes 0.2 seconds. The clamp makes the alpha end at exactly
        // 0 or 1, and only then does the comparison with the goal stop the updates.
        if (Alpha != goal) ShowFeatures(Math.Clamp(Alpha + (Visible ? 1 : -1) * FadeSpeed * Time.Delta, 0, 1));
    }

    void ShowFeatures(float alpha)
    {
        // At alpha 0 the left group stands 100 to the right of its resting place and the right
        // group 100 to the left; at 0.5 it is 50, at 1 nothing.
        float offset = (1 - alpha) * SlideDistance;
        foreach (var (group, x) in new[] { (leftGroup, leftX + offset), (rightGroup, rightX - offset) })
        {
            group.Alpha = alpha;
            // In portrait the groups stay off whatever the alpha, which still runs, so that Alpha
            // can be read there too.
            group.Object.Active = alpha > 0 && ScreenManager.IsLandscape;
            group.Rect.SetX(x);
        }
    }
}
