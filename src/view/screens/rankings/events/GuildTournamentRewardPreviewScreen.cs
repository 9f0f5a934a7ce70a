/*
 * Builds one row for each bracket on opening, stacks the rows by hand and scrolls to the player's
 * own. Rows are copied from the template of the properties or else from the bound one, and all
 * distances come from that template's height.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>Lists what each bracket of an event's ranking wins, with the own one in the middle.</summary>
public sealed class GuildTournamentRewardPreviewScreen : AVQScreen<RewardPreviewScreenProperties>
{
    [Bound] GuildTournamentRewardPreviewItem rewardPreviewItemTemplate = null!;
    [Bound] ScrollRect scrollRect = null!;
    [Bound] LocaText title = null!;
    [Bound] LocaText infoText = null!;

    readonly List<GuildTournamentRewardPreviewItem> items = [];

    public override ScreenType Type => ScreenType.GuildTournamentRewardPreview;

    public override void OnOpenScreen()
    {
        title.TextID = Properties.TitleLocalizeID;
        infoText.TextID = Properties.InfoTextLocalizeID;
        var template = Properties.RewardPreviewTemplateOverride ?? rewardPreviewItemTemplate;
        float height = template.Rect.Size.Y;
        // Number counts from 1 and the index from 0, so bracket 3 is row 2. Without an own bracket
        // the index is -1 and no row is highlighted.
        int ownIndex = Properties.OwnBracket?.Number - 1 ?? -1;
        // The screen can be opened more than once; rows of the last time would lie under the new
        // ones.
        foreach (var row in items) row.Object.Destroy();
        items.Clear();
        foreach (var (index, bracket) in Properties.Brackets.Index())
        {
            var row = Templates.Instantiate(template, scrollRect.Content);
            items.Add(row);
            row.Setup(bracket, Properties.RankingSprites, Properties.BracketSprites, isHighlighted: index == ownIndex);
            row.Rect.SetY(-index * height);
            row.Object.Active = true;
        }
        // Must precede ScrollTo, which takes its limit from the content's height.
        scrollRect.Content.SetHeight(height * Properties.Brackets.Count);
        // With rows of 100 and own index 2 the middle is 250; a viewport of 300 then scrolls to
        // 100. Without an own bracket the first row is aimed at.
        ScrollTo(height * (Math.Max(ownIndex, 0) + 0.5f));
    }

    void ScrollTo(float middle)
    {
        float seen = scrollRect.Viewport.Size.Y;
        // The inner Max matters when the content is shorter than the viewport: Math.Clamp throws
        // if its upper bound is below the lower one.
        scrollRect.Content.SetY(Math.Clamp(middle - seen / 2, 0, MathF.Max(0, scrollRect.Content.Size.Y - seen)));
    }
}
