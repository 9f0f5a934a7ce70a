namespace KestroGames.Varnquist.View.Components;

/// <summary>The head of a bracket of ranks. Once its place has scrolled out, it stays at the list's upper edge.</summary>
public sealed class EventBracketItem : Component
{
    /// <summary>The place of a head that stands in no list.</summary>
    public const float OutsideList = -1;

    const float NoRewardScale = 0.58f;

    [Bound] Image background = null!;
    [Bound] Image icon = null!;
    [Bound] LocaText rankTitleText = null!;

    /// <summary>From the list's beginning.</summary>
    float place = OutsideList;

    public Image Background => background;
    public Image Icon => icon;
    public LocaText RankTitleText => rankTitleText;

    public void Setup(EventBracket bracket, float y, EventBracketSprites bracketSprites, EventRankingSprites rankingSprites)
    {
        string ranks = bracket.Size == 1 ? $" {bracket.RankStart}" : $" {bracket.RankStart} - {bracket.RankEnd}";
        rankTitleText.ShowAsItIs(LocaProvider.Localize("gt_bracket") + ranks.MakeYellow());
        SetupInternal(y, rankingSprites.GetBracketBg(bracket.Number), bracketSprites.GetBracketIcon(bracket.Number), iconScale: 1);
    }

    /// <summary>Above the ranks that win nothing.</summary>
    public void SetupEnd(float y, EventBracketSprites bracketSprites, EventRankingSprites rankingSprites)
    {
        rankTitleText.TextID = "gt_no_bracket";
        SetupInternal(y, rankingSprites.GetBracketBg(int.MaxValue), bracketSprites.GetBracketIcon(0), NoRewardScale);
    }

    void SetupInternal(float y, Sprite band, Sprite cup, float iconScale)
    {
        background.Sprite = band;
        icon.Sprite = cup;
        icon.Rect.LocalScale = new(iconScale);
        place = y;
        if (y <= OutsideList) return;
        Object.Active = true;
        Rect.SetAsLast();
        Pin();
    }

    protected override void OnLateUpdate()
    {
        if (place > OutsideList) Pin();
    }

    void Pin() => Rect.AnchoredPosition = new(0, -MathF.Max(place, Rect.Parent!.AnchoredPosition.Y));
}
