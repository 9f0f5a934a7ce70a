/*
 * Lets the player choose how many mushrooms to load, then sends the order and closes. Each change
 * of choice runs through Choose, which redraws the buttons, the picture and the load button from
 * the same amount.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>Loads the guild's catapult. The chosen mushrooms sit in it.</summary>
public sealed class GuildCatapultScreen : AGuildScreen<NullScreenProperties>
{
    [Bound] LocaText infoText = null!;
    [Bound] Image loadImage = null!;
    [Bound] KestroButton loadButton = null!;
    /// <summary>For one load, two and three.</summary>
    [Bound] List<GuildCatapultButton> buttons = [];
    /// <summary>
    /// The number of loads chosen, not yet paid for; 0 means none, as on opening.
    /// </summary>
    int amount;

    public override ScreenType Type => ScreenType.GuildCatapult;
    public override ACommand? AfterCloseClickedAction => BackToTab(ScreenType.GuildActions);

    public override void OnOpenScreen()
    {
        infoText.SetValues($"{OwnGuild.CatapultMushrooms}", $"{Guild.CatapultMushroomsMax}");
        Choose(0);
    }

    public void OnLoadAmountButtonClicked(int loads)
    {
        if (loads != amount) Choose(loads);
    }

    public void OnLoadButtonClicked()
    {
        new GuildLoadCatapultCommand(amount).Execute();
        CloseDialog();
    }

    void Choose(int loads)
    {
        amount = loads;
        int loaded = OwnGuild.CatapultMushrooms;
        // Index 0 stands for one load. With 1 loaded and a maximum of 3, indexes 0 and 1 have room
        // (1 and 2 are below 3), but index 2 has not.
        foreach (var (index, button) in buttons.Index())
            button.Setup(index + 1, hasRoom: loaded + index < Guild.CatapultMushroomsMax, isChosen: index + 1 == amount);
        // The first picture belongs to one mushroom. An empty catapult with no choice gives index
        // -1, for which ElementAtOrDefault returns null, and the image is hidden.
        loadImage.Sprite = GuildHubSprites.Loaded.CatapultLoad.ElementAtOrDefault(loaded + amount - 1);
        loadImage.Enabled = loadImage.Sprite != null;
        loadButton.Reset(LocaProvider.Localize("guild_catapult_load"), amount > 0 && amount * Guild.CatapultChargeCost <= GameModel.Ressources.Mushrooms);
    }
}
