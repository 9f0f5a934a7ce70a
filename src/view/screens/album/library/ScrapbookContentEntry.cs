/*
 * Shows one chapter as a row of the contents. UpdateContent fills the row and decides whether it
 * is locked or done; since rows are reused for other chapters, it sets each part anew. Glint is
 * then called with a running time to move the shine over a finished row's icon, and a click on the
 * arrow goes to whoever set Clicked.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>A chapter in the table of contents. A locked one lists below it what it waits for.</summary>
public sealed class ScrapbookContentEntry : Component
{
    const float GlintWidth = 0.03f, GlintSpeed = 0.2f, GlintReach = 1.5f, BeforeIcon = -0.25f;

    [Bound] Image icon = null!;
    [Bound] Image statusIcon = null!;
    [Bound] Image background = null!;
    [Bound] KestroText title = null!;
    [Bound] ScrapbookConditionsView conditions = null!;

    Material? glint;

    public Sprite? NormalBackground { get; set; }
    public Sprite? DoneBackground { get; set; }
    public Sprite? DoneIcon { get; set; }
    public Action? Clicked { get; set; }
    public ScrapbookChapterType Chapter { get; private set; }

    /// <summary>A chapter of achievements that are all finished.</summary>
    public bool IsDone { get; private set; }

    public void UpdateContent(ScrapbookVolumeType volume, ScrapbookChapterType chapter)
    {
        var (found, total) = ScrapbookHelper.GetFoundAndTotal(chapter);
        var rules = ScrapbookViewHelper.LockOf(chapter);
        Chapter = chapter;
        // Other volumes never count as done, however full; a chapter with 0 of 0 does, as long as
        // it is of achievements.
        IsDone = volume == ScrapbookVolumeType.Achievement && found >= total;
        title.Text = ScrapbookLocaHelper.GetChapterTitleAndAmounts(chapter, found, total);
        ScrapbookViewHelper.SetCategoryIcon(icon, chapter);
        icon.Color = rules != null ? ScrapbookViewHelper.ClosedChapterColor : Color.White;
        // The row's own copy lets it glint at its own time. It is made at the first finished
        // chapter and kept for later ones.
        icon.Material = IsDone ? glint ??= MaterialProvider.GlintAlternativeUVs.Copy() : MaterialProvider.DefaultUI;
        GlintHelper.UpdateGlintWidth(glint, GlintWidth);
        background.Sprite = IsDone ? DoneBackground : NormalBackground;
        statusIcon.Sprite = rules != null ? IconProvider.LockClosedIcon : DoneIcon;
        statusIcon.Object.Active = IsDone || rules != null;
        conditions.ShowConditions(rules);
    }

    /// <param name="seconds">Since its turn came; less than 0 before that.</param>
    public void Glint(float seconds) => GlintHelper.UpdateGlintByPercentage(glint, MathF.Max(0, seconds) * GlintSpeed, GlintReach, BeforeIcon);

    public void OnArrowClicked() => Clicked?.Invoke();
}
