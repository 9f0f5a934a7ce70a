/*
 * Shows the attribute values of a player, companion, doll or pet, and gives each a tool tip that
 * lists its sources. The SetStats overloads differ in where value and colour come from, and pass
 * both as functions to the shared Show methods. Tool tip texts are put together only when asked
 * for, in one static builder.
 */
using System.Text;

namespace KestroGames.Varnquist.View.Components;

/// <summary>The five attributes. Their tool tips tell what they consist of.</summary>
public sealed class PlayerStatsComponent : Component
{
    /// <summary>Only one tool tip is written at a time.</summary>
    static readonly StringBuilder builder = new();

    /// <summary>
    /// Both lists are indexed by the numeric value of AttributeType.
    /// </summary>
    [Bound] List<KestroText> valueTexts = [];
    [Bound] List<ToolTip> toolTips = [];

    /// <summary>In the order of the attributes.</summary>
    public IReadOnlyList<KestroText> ValueTexts => valueTexts;

    static VQFontColorConstants Colors => ColorProvider.FontColors;

    public void SetStats(IStats stats, Player? player)
    {
        // Without a player nothing is touched, so the values shown before remain.
        if (player != null) Show(stats, player, type => CalculatedStats.GetDisplayAttribute(player, type), player.GetAttributeColor);
    }

    public void SetStats(Companion companion) => Show(companion.Stats, companion, companion.Stats.GetTotalAttribute, _ => Colors.White);

    /// <summary>
    /// The basis in the tool tip comes from the player's stats, while the total and the bonuses
    /// come from the doll.
    /// </summary>
    public void SetStats(Doll doll, IStats stats, Player player) => Show(stats, doll, type => doll.TotalAttributeValue(player, type), player.GetAttributeColor);

    public void SetStats(Pet pet)
    {
        // A pet is no attribute holder, so it takes the shorter Show and gets tool tips of its
        // own. A bonus other than 0 changes the colour.
        Show(type => pet.GetBaseAttribute(type) + pet.GetBonus(type), type => pet.GetBonus(type) != 0 ? Colors.Boost : Colors.Default);
        for (int i = 0; i < toolTips.Count; i++) PetsLocaHelper.SetupAttributeTooltip(toolTips[i], pet, (AttributeType)i);
    }

    void Show(IStats stats, IAttributeHolder holder, Func<AttributeType, int> valueOf, Func<AttributeType, Color> colorOf)
    {
        Show(valueOf, colorOf);
        for (int i = 0; i < toolTips.Count; i++)
        {
            var type = (AttributeType)i;
            // The basis is fixed at this call, whereas GetTooltipText asks the holder for its
            // bonuses each time the text is needed.
            int basis = stats.GetBaseAttribute(type);
            AttributeLocaHelper.SetAttributeTooltipTitle(toolTips[i], type);
            toolTips[i].GetText = () => GetTooltipText(holder, type, basis);
        }
    }

    void Show(Func<AttributeType, int> valueOf, Func<AttributeType, Color> colorOf)
    {
        for (int i = 0; i < valueTexts.Count; i++)
        {
            valueTexts[i].Text = valueOf((AttributeType)i).ToNumberString();
            valueTexts[i].SetValueColor(colorOf((AttributeType)i));
        }
    }

    static string GetTooltipText(IAttributeHolder holder, AttributeType type, int basis)
    {
        // The builder is shared, so it must be emptied before anything is appended.
        builder.Clear()
            .Append(AttributeLocaHelper.GetAttributeDescription(type, type == Character.GetMainAttribute(holder.Class))).Append("<line-height=1.39em>");
        AttributeLocaHelper.AppendAttributeBasisLine(builder, basis);
        AttributeLocaHelper.AppendAttributeEquipmentBonus(builder, holder.EquipmentBonus(type, addGemBonus: true));
        AttributeLocaHelper.AppendAttributeClassBonus(builder, holder.ClassBonus(type), holder.Class);
        AttributeLocaHelper.AppendAttributePotionBonus(builder, holder.PotionBonus(type), holder.GetPotion(type));
        AttributeLocaHelper.AppendAttributePetsBonus(builder, holder.PetBonus(type));
        return builder.ToString();
    }
}
