/*
 * Shows the guild's pet with the player's own level for it, or an empty basket with the reason why
 * there is none. OwnLevel, Price and Doubt give the base class the figures and the question for an
 * upgrade. Show sets what is visible and then hands over to ShowPet or ShowEmptyBasket, which
 * write the texts.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The guild's pet in its basket. Each member raises it for himself; the leader chooses it.</summary>
public sealed class GuildUpgradePetTileView : GuildUpgradeTileView
{
    const int MostLevel = 600, ValueIndent = 240;

    [Bound] Image petImage = null!;
    [Bound] KestroButton iconButton = null!;
    [Bound] Image iconEdit = null!;
    [Bound] LocaText titleText = null!;
    [Bound] LocaText upgradeInfo = null!;

    protected override long OwnLevel => Own.OwnPetLevel;
    protected override (long Coins, long Mushrooms) Price => (Own.GuildPetSkillPriceCoins, Own.GuildPetSkillPriceMushrooms);

    /// <summary>
    /// No question while the own level is below the guild's maximum. With 120 of 120 or more, the
    /// player is asked first.
    /// </summary>
    protected override DialogScreenProperties? Doubt => OwnLevel < Guild.MaxPetLevel ? null : new()
    {
        TitelTextID = "guild_pet_maxed_out_already_title",
        ContentTextID = "guild_pet_maxed_out_already_text",
        OkTextID = "guild_pet_ignore",
    };

    public void OnPetSelectClicked() => GuildViewHelper.Dialog(ScreenType.GuildPetSelect).Execute();

    protected override void Show()
    {
        bool hasPet = Guild.CanHaveGuildPet && Guild.PetID > 0;
        // Without a leader the left side is null and matches no ID, so nobody can edit.
        bool canEditPet = Guild.CanHaveGuildPet && Guild.Leader?.ID == Own.ID;
        petImage.Enabled = priceText.Object.Active = hasPet;
        iconButton.Object.Active = canEditPet;
        iconEdit.Sprite = hasPet ? IconProvider.EditPen : IconProvider.PlusIcon;
        // At the highest level only the button goes. The price text stays, because ShowPet writes
        // there that the maximum is reached.
        button.Object.Active = hasPet && OwnLevel != MostLevel;
        upgradeInfo.Object.Active = !hasPet;
        if (hasPet) ShowPet();
        else ShowEmptyBasket(canEditPet);
    }

    void ShowPet()
    {
        int monster = GuildPetView.MonsterOf(Guild.PetID);
        long own = Math.Max(1, OwnLevel);
        // The pet counts with the lower of the two levels: own 80 and maximum 120 give 80, with
        // the own level in red; own 150 and maximum 120 give 120. A level of 0 is shown as 1.
        long level = Math.Max(1, Math.Min(own, Guild.MaxPetLevel));
        MonsterSprites.Load(petImage, monster);
        titleText.ShowAsItIs($"{LocaProvider.Localize(QuestLocaHelper.MonsterTextID(monster), LocaSettings.FirstPart)} ({level})");
        SetUpgradeValues(("guild_upgrade_pet_level", own < Guild.MaxPetLevel ? $"{own}".MakeRed() : $"{own}"),
            ("guild_upgrade_maximum_pet_level", $"{Guild.MaxPetLevel}"));
        if (OwnLevel == MostLevel) priceText.Text = LocaProvider.Localize("guild_upgrade_maximum_reached").MakeGreen();
        // Select is lazy, so the lines are built when the tool tip asks for its values. An
        // attribute without points keeps its label and has no number.
        var attributes = Guild.PetAttributes.Select((points, index) => $"{LocaProvider.Localize($"attribute_{index + 1}").WithColon()}"
            + VQRichTextHelper.GetPosTag(ValueIndent) + points?.ToNumberString().ApplyTooltipStylePlain4());
        iconTooltip.ToolTipTextID = "guild_upgrade_tooltip_pet";
        iconTooltip.GetValues = () =>
            [$"{level}".ApplyTooltipStylePlain4(), $"{Guild.MaxPetLevel}".ApplyTooltipStylePlain4(),
                "<align=left>" + string.Join(VQRichTextHelper.Break, attributes)];
    }

    void ShowEmptyBasket(bool canEditPet)
    {
        titleText.TextID = "guild_tab_heading_pet";
        SetUpgradeValues();
        iconTooltip.ToolTipTextID = canEditPet ? "guild_no_pet_leader" : "guild_action_pet_requirement";
        // The missing requirement is checked first, because it holds for leader and members alike.
        string info = LocaProvider.Localize(!Guild.CanHaveGuildPet ? "guild_upgrade_pet_requirements_missing"
            : canEditPet ? "guild_upgrade_pet_no_pet_selected_leader"
            : "guild_upgrade_pet_no_pet_selected_member");
        // A member's own level remains without a pet, so it is added to the text once it is above
        // 1.
        upgradeInfo.ShowAsItIs(OwnLevel > 1 ? info.AddLineBreak() + GuildViewHelper.Labelled("guild_upgrade_pet_level", $"{OwnLevel}") : info);
    }
}
