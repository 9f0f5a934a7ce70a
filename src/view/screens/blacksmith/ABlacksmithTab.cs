namespace KestroGames.Varnquist.View.Components;

/// <summary>Two of the blacksmith's services, of which one is shown.</summary>
public abstract class ABlacksmithTab : Component
{
    [Bound] List<ABlacksmithFeature> views = null!;

    /// <summary>Where the chosen item lies on the anvil.</summary>
    public Vector2 StagingSlotAt { get; set; }

    public ABlacksmithFeature? ActiveFeature { get; private set; }

    protected BlacksmithScreen ParentScreen => field ??= Object.GetAbove<BlacksmithScreen>()!;

    public bool Offers(ItemEvaluationContext context) => views.Exists(view => view.EvaluationContext == context);

    /// <summary>Begins with the service of that context, or else with the first that is not locked.</summary>
    public void Show(ItemEvaluationContext context)
    {
        Object.Active = true;
        ParentScreen.StagingSlot.Rect.AnchoredPosition = StagingSlotAt;
        int wanted = views.FindIndex(view => view.EvaluationContext == context && view.IsUnlocked);
        ShowFeature(wanted >= 0 ? wanted : views.FindIndex(view => view.IsUnlocked));
    }

    public void Hide()
    {
        HideFeature();
        Object.Active = false;
    }

    public void ShowFeature(int index)
    {
        if (ActiveFeature == views[index]) return;
        HideFeature();
        ParentScreen.SectionButtons.SetTabWithoutNotify(index);
        ActiveFeature = views[index];
        ActiveFeature.Show();
    }

    public void Refresh()
    {
        foreach (var (view, button) in views.Zip(ParentScreen.SectionButtons.TabButtons)) Describe(view, button);
        ShowOwnParts(ParentScreen.GameModel);
        ActiveFeature?.UpdateSelectedItemSlot();
    }

    /// <summary>Updates what the tab shows with both its services.</summary>
    protected abstract void ShowOwnParts(GameModel model);

    void HideFeature()
    {
        var feature = ActiveFeature;
        ActiveFeature = null;
        feature?.Hide();
    }

    static void Describe(ABlacksmithFeature view, KestroButton button)
    {
        button.Icon!.Sprite = view.Icon;
        button.Interactable = view.IsUnlocked;
        var toolTip = button.Get<ToolTip>()!;
        toolTip.UseText = !view.IsUnlocked;
        toolTip.UpdateHeaderAndTextID(view.Title, view.IsUnlocked ? view.Description : ConditionLocaHelper.ConvertCondition(view.UnlockRuleset));
    }
}
