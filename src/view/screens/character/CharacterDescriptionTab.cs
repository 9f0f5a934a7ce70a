namespace KestroGames.Varnquist.View.Components;

/// <summary>What a player has written about his hero, or a companion's story. The own text is saved when the writing ends.</summary>
public sealed class CharacterDescriptionTab : Component
{
    static readonly Color placeholderInk = new(0.35f, 0.35f, 0.35f);

    [Bound] KestroInputField descriptionInput = null!;
    /// <summary>Stands in place of the input for whoever may only read.</summary>
    [Bound] KestroScrollRect reader = null!;
    [Bound] KestroText readerText = null!;

    bool hasChanges;

    public void Setup(CharacterScreenProperties sheet)
    {
        string description = sheet.Player!.Description;
        descriptionInput.Object.Active = !sheet.ReadonlyView;
        reader.Object.Active = sheet.ReadonlyView;
        if (sheet.Companion.IsTowerCompanion()) readerText.Text = LocaProvider.Localize(LoreOf(sheet.Companion));
        else if (description == "") readerText.Text = LocaProvider.Localize("description_placeholder_view").Colorize(placeholderInk);
        else readerText.Text = RichText.Escape(description);
        // News from the server must not overwrite what is being typed.
        if (!sheet.ReadonlyView && !hasChanges && descriptionInput.Text != description) descriptionInput.SetSilently(description);
    }

    public void ResetScrollPosition()
    {
        reader.VerticalNormalizedPosition = 1;
        descriptionInput.ResetScrollPosition();
    }

    public void ClearDescription()
    {
        hasChanges = false;
        descriptionInput.SetSilently("");
    }

    public void SaveChanges()
    {
        if (!hasChanges) return;
        hasChanges = false;
        new PlayerSaveDescription(descriptionInput.Text).Execute();
    }

    /// <summary>A sheet may close in the middle of a sentence.</summary>
    protected override void OnDisabled()
    {
        if (GameModelManager.CurrentGameModel.Server.IsConnected) SaveChanges();
    }

    void OnDescriptionChanged() => hasChanges = true;

    static string LoreOf(CompanionType companion) => companion switch
    {
        CompanionType.Bert => "character_lore_bertram",
        CompanionType.Mark => "character_lore_markwart",
        _ => "character_lore_kunigunde",
    };
}
