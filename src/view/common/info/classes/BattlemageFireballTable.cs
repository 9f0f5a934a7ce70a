/*
 * Lists how much damage a fireball is expected to do to each group of classes. GetRowData groups
 * and sorts the classes once, UpdateValues turns each group into a row with the damage worked out
 * from the attribute holder's life, and SetTextFontSize sizes the rows that exist by then.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>What a battle mage's fireball does to whom: classes with much life lose more of it.</summary>
public sealed class BattlemageFireballTable : AComplexInfoScreenContent
{
    const float RowsOffset = 95.4f;

    /// <summary>
    /// Shared by all tables, since it depends on class values and not on the character shown;
    /// callers of GetRowData get this very list and must not change it.
    /// </summary>
    static List<FireballRowData>? rowData;

    [Bound] ToolTip percentageDamageTooltip = null!;
    [Bound] BattlemageFireballTableRow rowTemplate = null!;
    [Bound] Image classIconTemplate = null!;
    [Bound] LocaText classesHeader = null!;
    [Bound] LocaText expectedDamageHeader = null!;

    readonly List<BattlemageFireballTableRow> rows = [];

    public override void UpdateValues(GameModel gameModel, IAttributeHolder attributeHolder, Player player)
    {
        var data = GetRowData();
        for (int i = 0; i < data.Count; i++)
        {
            // Rows are made when first needed and used again on later calls.
            if (i == rows.Count) rows.Add(Templates.Instantiate(rowTemplate, Rect));
            rows[i].Object.Active = true;
            // With rows 50 high the third, i = 2, sits at -95.4 - 100 = -195.4.
            rows[i].Rect.SetY(-RowsOffset - rows[i].Rect.Size.Y * i);
            rows[i].SetupRow(data[i].Classes,
                BattlemageHelper.FireBallExpectedDamage(attributeHolder.LifeBarValue, data[i].FireballLifePercentage), classIconTemplate);
            rows[i].ShowDivider(i < data.Count - 1);
        }
        // Same offset and row height as above, so the table ends with its last row.
        Rect.SetSize(1, rows[0].Rect.Size.Y * data.Count + RowsOffset);
        InfoScreenHelper.SetTooltip(percentageDamageTooltip, "", useTextHeader: false,
            LocaProvider.Localize("battle_mage_info_percentage_damage_popup", BattlemageHelper.FireballPercentageHPFactor.ToNumberString()),
            useText: true, player: null);
    }

    public override void SetTextFontSize(float fontSize)
    {
        foreach (var row in rows) row.SetFontSize(fontSize);
        classesHeader.FontSize = expectedDamageHeader.FontSize = fontSize;
    }

    /// <summary>Classes whose life is multiplied alike stand together. Mages feel nothing.</summary>
    public static List<FireballRowData> GetRowData() => rowData ??=
    [
        .. Enum.GetValues<Class>().Where(one => one is not (Class.Mage or Class.Bert) && ClassValues.TryGet(one, out _))
            .GroupBy(one => ClassValues.Get(one)!.LifeMultiplier)
            .Select(alike => new FireballRowData(BattlemageHelper.CalculateFireballLifePercentage(alike.Key), [.. alike]))
            .OrderBy(row => row.FireballLifePercentage),
    ];
}
