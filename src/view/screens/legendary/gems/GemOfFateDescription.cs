/*
 * Fills the three text fields that describe one gem. Show sets the name through a text key and
 * gets both effect texts from EffectText, which has DotLocaHelper write either the positive or the
 * negative side into a builder.
 */
using System.Text;

namespace KestroGames.Varnquist.View.Components;

/// <summary>The name of a gem of fate, what it gives and what it takes.</summary>
public sealed class GemOfFateDescription : Component
{
    [Bound] LocaText gemOfFateName = null!;
    [Bound] KestroText gemOfFateAdvantage = null!, gemOfFateDisadvantage = null!;

    public void Show(GemOfFateData gem)
    {
        gemOfFateName.TextID = DotLocaHelper.GetGemOfFateNameKey(gem.Type);
        gemOfFateAdvantage.Text = EffectText(gem, isPositive: true);
        gemOfFateDisadvantage.Text = EffectText(gem, isPositive: false);
    }

    static string EffectText(GemOfFateData gem, bool isPositive)
    {
        var text = new StringBuilder();
        // With None the builder stays empty, so both effect fields are cleared.
        if (gem.Type != DungeonGemOfFate.None) DotLocaHelper.GetGemOfFateEffectText(text, gem, isPositive);
        return text.ToString();
    }
}
