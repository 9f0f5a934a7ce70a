/*
 * Builds a table of toggles, with a label above each column and a row object for each question.
 * Setup takes the parts from three pools, Layout places them, and answers given before are then
 * switched on silently. Clicks are written to the survey's answers first and announced afterwards.
 * Disabling returns the parts to their pools and must come before the next Setup.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>A choice for each row, with the same columns for all.</summary>
public sealed class SurveyChoiceGridPresenter : SurveyAnswerPresenter
{
    const float RowPadding = 20;

    [Bound] SurveyToggle toggleTemplate = null!;
    [Bound] SurveyChoiceGridRow rowTemplate = null!;
    [Bound] KestroText columnLabelTemplate = null!;

    Pool<SurveyToggle> toggles = null!;
    Pool<SurveyChoiceGridRow> rows = null!;
    Pool<KestroText> columnLabels = null!;

    /// <summary>
    /// True only when no row is left without an answer, unlike the lists of options, where one
    /// choice is enough.
    /// </summary>
    public override bool HasAnswer => Surveys.HasAnswerForEachMultiKeyValuePairSection(Section.ID, Section.Rows);

    public override string GetUsageBaseDescription(SurveySection surveySection) => LocaProvider.Localize("survey_choice_grid_usage");

    /// <summary>
    /// Setup needs these pools, so the component has to be awake before it is called.
    /// </summary>
    protected override void OnWake()
    {
        toggles = new(() => Templates.Instantiate(toggleTemplate, Rect), toggle =>
        {
            toggle.Object.Active = true;
            toggle.ValueChanged += OnValueChanged;
        }, toggle =>
        {
            // Detached before it is switched off, so that clearing the grid does not remove stored
            // answers.
            toggle.ValueChanged -= OnValueChanged;
            toggle.SetIsOnSilently(false);
            toggle.Object.Active = false;
        });
        rows = new(() => Templates.Instantiate(rowTemplate, Rect), row => row.Object.Active = true, row =>
        {
            row.ClearAllToggles();
            row.Object.Active = false;
        });
        columnLabels = new(() => Templates.Instantiate(columnLabelTemplate, Rect), label => label.Object.Active = true, label => label.Object.Active = false);
    }

    public override float Setup(SurveySection surveySection, float position)
    {
        Section = surveySection;
        Rect.SetY(position);
        float height = Layout();
        RestoreLastSelection();
        return height + SurveyLayoutHelper.Padding;
    }

    float Layout()
    {
        var columns = Section.Columns;
        float width = Rect.Size.X;
        // The row labels get what the columns leave: a width of 1000 with 4 columns of 100 leaves
        // 600.
        float labelWidth = width - columnLabelTemplate.Rect.Size.X * columns.Length;
        for (int i = 0; i < columns.Length; i++)
        {
            var label = columnLabels.Get();
            label.Text = columns[i].Text;
            label.Rect.AnchoredPosition = new(Middle(i), 0);
        }
        // The first row begins below the column labels.
        float y = -columnLabelTemplate.Rect.Size.Y;
        foreach (var element in Section.Rows)
        {
            var row = rows.Get();
            row.Rect.SetY(y);
            row.RowLabel.Rect.SetSize(0, labelWidth);
            row.RowLabel.Text = element.Text;
            for (int i = 0; i < columns.Length; i++)
            {
                var toggle = toggles.Get();
                toggle.RowID = element.ID;
                toggle.ColumnID = columns[i].ID;
                row.RegisterToggle(toggle);
                toggle.Rect.AnchoredPosition = new(Middle(i), 0);
            }
            y -= row.Rect.Size.Y + RowPadding;
        }
        // Takes back the gap after the last row. Labels of 40 and two rows of 30 bring y to -140,
        // and 120 is returned.
        return -(y + RowPadding);

        // From the middle of the grid.
        float Middle(int column) => (width - labelWidth) / columns.Length * (column + 0.5f) - (width / 2 - labelWidth);
    }

    /// <summary>Only an answer to all rows is shown again.</summary>
    void RestoreLastSelection()
    {
        if (!HasAnswer) return;
        foreach (var toggle in toggles.GetInstancesInUse().Where(toggle => Surveys.HasMultiKeyValuePairAnswer(Section.ID, toggle.RowID, toggle.ColumnID)))
            toggle.SetIsOnSilently(true);
    }

    void OnValueChanged(string rowID, string columnID, bool isOn)
    {
        if (isOn) Surveys.AddMultiKeyValuePairAnswer(Section.ID, rowID, columnID);
        else Surveys.RemoveMultiKeyValuePairAnswer(Section.ID, rowID, columnID);
        TriggerOnAnswerChanged();
    }

    protected override void OnDisabled()
    {
        // Rows go first: they release the toggles from their groups before those are switched off
        // and pooled.
        rows.ReturnAll();
        toggles.ReturnAll();
        columnLabels.ReturnAll();
    }
}
