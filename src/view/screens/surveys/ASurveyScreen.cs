/*
 * Holds the opening of a survey screen back until its first picture has been settled, besides the
 * content that the base class loads. DoPreloadAssets starts both, and their callbacks meet in
 * CheckPreloadAssets, which passes on to the base only when the picture is done with. Account and
 * structure are read afresh at each use, so a structure must be loaded before such a screen opens.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>Base of the two screens of a survey. They open once the picture that they begin with is there, or cannot be had.</summary>
public abstract class ASurveyScreen : AVQScreen<NullScreenProperties>
{
    const float PortraitScreenScale = 1.32f;

    [Bound] Image backgroundImage = null!;

    bool isLoadingPicture;

    public override NavigationSection NavigationSection => NavigationSection.Clear;
    public override bool ScaleUpInPortraitMode => true;
    public override Vector2 ScaleUpInPortraitModeTo => new(1000, 1400);
    public override Vector3 ScaleUpPortraitFactor => new(PortraitScreenScale, PortraitScreenScale, 1);

    protected static Surveys Surveys => SsoManager.CurrentVQAccount.Surveys;
    protected static SurveyStructure Structure => Surveys.Structure!;

    static ContentIdentifier Background => ContentIdentifierHelper.GetIdentifier(BackgroundType.Registration, 0);

    public override ContentIdentifier[] PreloadList => ScreenManager.IsLandscape ? [Background] : [];

    protected abstract string FirstPicture { get; }

    public override void DoPreloadAssets()
    {
        // Set before the call, since an empty path or a known picture calls back at once and the
        // flag would otherwise stay true.
        isLoadingPicture = true;
        LoadPicture(FirstPicture, () =>
        {
            isLoadingPicture = false;
            CheckPreloadAssets();
        });
        if (PreloadList is { Length: > 0 } list) ContentManager.LoadContent(list, CheckPreloadAssets);
    }

    public override void CheckPreloadAssets()
    {
        if (!isLoadingPicture) base.CheckPreloadAssets();
    }

    /// <summary>A picture that cannot be had is left out.</summary>
    protected static void LoadPicture(string path, Action then)
    {
        if (path == "") then();
        else SurveyImageHelper.LoadSprite(path, then, then);
    }

    public override void OnOpenScreen()
    {
        // The background is in the preload list only in landscape, so it is fetched under the same
        // condition.
        if (ScreenManager.IsLandscape) backgroundImage.Sprite = ContentManager.GetContent<Sprite>(Background);
    }
}
