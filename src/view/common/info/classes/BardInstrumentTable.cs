/*
 * Fills a table for the three qualities of a bard's play: the name of each, how many rounds its
 * effect lasts and how strong it is. UpdateValues does it all for one attribute holder, and sets
 * three tool tips whose bodies are built here and passed as finished text. A quality is an index
 * from 0 to 2 throughout.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>What the songs of a bard do: the better one plays, the longer and the stronger.</summary>
public sealed class BardInstrumentTable : AComplexInfoScreenContent
{
    /// <summary>
    /// The three bound text arrays, the notes and BardHelper's tables must each hold at least this
    /// many entries, or the loops run out of range.
    /// </summary>
    const int Qualities = 3;
    const string Lines = "<br>";

    static readonly string[] notes = [TextIcons.IconBardNoteBad, TextIcons.IconBardNoteMedium, TextIcons.IconBardNoteGood];

    [Bound] KestroText[] qualityTexts = null!;
    [Bound] KestroText[] durationTexts = null!;
    [Bound] KestroText[] effectTexts = null!;
    [Bound] LocaText effectHeader = null!;
    [Bound] ToolTip qualityTooltip = null!;
    [Bound] ToolTip durationTooltip = null!;
    [Bound] ToolTip effectTooltip = null!;

    /// <summary>Where the second and the third column of the tool tip begin.</summary>
    static (int Second, int Third) TabStops => ScreenManager.IsLandscape ? (337, 675) : (427, 855);

    public override void UpdateValues(GameModel gameModel, IAttributeHolder attributeHolder, Player player)
    {
        effectHeader.TextID = "damage";
        int intelligence = attributeHolder.Stats.TotalIntelligence;
        int bonus = BardHelper.GetDurationBonus(attributeHolder.Stats.TotalConstitution, intelligence);
        for (int quality = 0; quality < Qualities; quality++)
        {
            qualityTexts[quality].Text = Quality(quality);
            // The sum of bonus and base, so that a bonus of 2 and a base of 1 show as 3 rounds;
            // the tool tip shows the two apart.
            durationTexts[quality].Text = Rounds(bonus + BardHelper.BaseDurations[quality], highlight: false);
            effectTexts[quality].Text = BardHelper.EffectValues[quality].ToPercentStringOptionalDecimals();
        }
        // Joined from two localized texts, so it has to go in as a text; the two headers below are
        // IDs.
        InfoScreenHelper.SetTooltip(qualityTooltip, $"{LocaProvider.Localize("bard_quality")} ({LocaProvider.Localize("chance")})", useTextHeader: true,
            EachQuality(quality => $"{Quality(quality)} ({BardHelper.QualityLevelChances[quality].ToPercentString(signed: false).ApplyTooltipStylePlain4()})"),
            useText: true, player);
        InfoScreenHelper.SetTooltip(durationTooltip, "bard_duration_tooltip", useTextHeader: false,
            ExplainDuration(bonus, intelligence), useText: true, player);
        InfoScreenHelper.SetTooltip(effectTooltip, "damage", useTextHeader: false,
            EachQuality(quality => $"{Quality(quality)} {BardHelper.EffectValues[quality].ToPercentStringOptionalDecimals().ApplyTooltipStylePlain4()}"),
            useText: true, player);
    }

    public override void SetTextFontSize(float fontSize) { }

    /// <summary>
    /// Builds three columns, quality, base and bonus, by repeating the pos tags in every line, and
    /// puts the explanation of the bonus under them.
    /// </summary>
    static string ExplainDuration(int bonus, int intelligence)
    {
        string second = $"<pos={TabStops.Second}>", third = $"<pos={TabStops.Third}>";
        // Passed by position to bard_duration_bonus_info: the two limits, then for each of two
        // steps the constitution that goes with this intelligence, the percentage and the bonus.
        // Another order would put figures in the wrong places of the text.
        int[] values =
        [
            BardHelper.DurationBonusMin, BardHelper.DurationBonusMax,
            BardHelper.GetConstitutionFor(intelligence, BardHelper.DurationBonus1Percent), BardHelper.DurationBonus1Percent, BardHelper.DurationBonus1,
            BardHelper.GetConstitutionFor(intelligence, BardHelper.DurationBonus2Percent), BardHelper.DurationBonus2Percent, BardHelper.DurationBonus2,
        ];
        return $"{LocaProvider.Localize("bard_quality")}{second}{LocaProvider.Localize("bard_duration_base")}"
            + $"{third}{LocaProvider.Localize("bard_duration_bonus")}<br><color=#FFFFFFFF>"
            + EachQuality(quality => Quality(quality) + second + Rounds(BardHelper.BaseDurations[quality]) + third + Rounds(bonus))
            + $"<br><br>{VQRichTextHelper.InfoColorTag}"
            + LocaProvider.Localize("bard_duration_bonus_info", [.. values.Select(value => value.ToNumberString().ApplyTooltipStylePlain4())]);
    }

    static string EachQuality(Func<int, string> line) => string.Join(Lines, Enumerable.Range(0, Qualities).Select(line));

    /// <summary>
    /// Shown from 1: index 0 reads as level 1.
    /// </summary>
    static string Quality(int quality) => $"{notes[quality]} {LocaProvider.Localize("bard_quality_level", (quality + 1).ToNumberString())}";

    /// <param name="highlight">As tool tips do.</param>
    static string Rounds(int count, bool highlight = true)
    {
        string number = count.ToNumberString();
        return LocaProvider.Localize(count == 1 ? "round" : "rounds", highlight ? number.ApplyTooltipStylePlain4() : number);
    }
}
