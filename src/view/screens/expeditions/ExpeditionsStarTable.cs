namespace KestroGames.Varnquist.View.Components;

/// <summary>In the help: the heroism that no, one, two and three stars take.</summary>
public sealed class ExpeditionsStarTable : AComplexInfoScreenContent
{
    [Bound] List<LocaText> heroism = [];

    /// <summary>The first row tells what is too little.</summary>
    public override void UpdateValues(GameModel gameModel, IAttributeHolder attributeHolder, Player player)
    {
        foreach (var (stars, text) in heroism.Index()) text.SetValues(Expeditions.MinHeroPointsPerStar[Math.Max(1, stars)].ToNumberString());
    }

    public override void SetTextFontSize(float fontSize) { }
}
