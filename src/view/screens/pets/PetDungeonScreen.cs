/*
 * Shows the next enemy of a habitat beside the chosen pet, and sends the fight command on OK.
 * SetData writes everything on opening, on a change of language and when the own pets change,
 * while ShowOffer keeps the button and the countdown fresh on each visible update. Once the
 * command has called back, waitForFightScreen holds both the display and further fights until the
 * screen is opened again.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>A habitat: its next wild pet, and the button that sends the chosen pet against it.</summary>
public sealed class PetDungeonScreen : AVQScreen<PetDungeonScreenProperties>
{
    [Bound] Image background = null!;
    [Bound] RectTransform bgOverlayContainer = null!;
    [Bound] LocaText titleText = null!;
    [Bound] Image monsterPortrait = null!;
    [Bound] LocaText monsterNameText = null!;
    [Bound] Image ownPetImage = null!;
    [Bound] LocaText descriptionText = null!;
    [Bound] LocaText coolDownText = null!;
    [Bound] KestroButton okButton = null!;
    [Bound] LocaText okButtonText = null!;

    /// <summary>The answer is there, and the replay is on its way.</summary>
    bool waitForFightScreen;

    public override ScreenType Type => ScreenType.PetDungeon;
    public override NavigationSection NavigationSection => NavigationSection.Pets;
    public override string AmbientSound => PetsScreen.Ambient;
    /// <summary>
    /// Closing leads back to the pets, on the one that was to fight.
    /// </summary>
    public override ACommand AfterCloseClickedAction => new OpenPetsCommand(Fighter);
    public override ContentIdentifier[] PreloadList => [.. BgOverlayProvider.WithOverlay(Place), MonsterSprites.GetIdentifier(Habitat.Enemy.MonsterID())];

    ContentIdentifier Place => ContentIdentifierHelper.GetPetBackground(Properties.PetType);
    /// <summary>
    /// Built anew on each read, so floor and enemy follow the present state of the pets.
    /// </summary>
    Habitat Habitat => new(GameModel.Pets.Own!, Properties.PetType);
    Pet Fighter => GameModel.Pets.Own!.GetPet(Properties.PetID);

    /// <summary>After a lost answer the next one may tell that the enemy has fallen all the same.</summary>
    public override void RegisterEvents() => Follow(GameModel.Pets.Own, () =>
    {
        // The data that a won fight brings would already show the next enemy and give away the
        // result before the replay.
        if (!okButton.Locked && !waitForFightScreen) SetData();
    });

    public override void OnOpenScreen()
    {
        // A flag left from the last fight would keep OK blocked.
        waitForFightScreen = false;
        background.Sprite = ContentManager.GetContent<Sprite>(Place);
        BgOverlayProvider.SetupOverlay(Place, bgOverlayContainer);
        SetData();
    }

    public override void OnLocalize() => SetData();

    public override void OnCloseScreen()
    {
        background.Sprite = null;
        BgOverlayProvider.ClearOverlay(bgOverlayContainer);
    }

    public void OnOkButtonClicked()
    {
        // Return comes here as well as the button; neither may start a second fight while the
        // replay is awaited, nor one in a finished habitat.
        if (waitForFightScreen || Habitat.IsFinished) return;
        var replay = PetViewExtensions.Replay(FightType.PetsDungeon);
        Send(okButton, new FightPetsDungeonCommand(Properties.PetType, Properties.PetID, replay, _ => waitForFightScreen = true));
    }

    protected override void OnReturn() => OnOkButtonClicked();

    protected override void OnUpdate()
    {
        // The countdown runs on without an event, so the offer is written again on each update.
        if (Visible && !waitForFightScreen) ShowOffer();
        HandleInput();
    }

    void SetData()
    {
        // Read once, so that floor, enemy and level belong together.
        var habitat = Habitat;
        titleText.TextID = PetsLocaHelper.GetHabitatFightTitleTextID(habitat.Element);
        titleText.SetValues($"{habitat.Floor}");
        MonsterSprites.Load(monsterPortrait, habitat.Enemy.MonsterID());
        MonsterSprites.Load(ownPetImage, Fighter.MonsterID());
        monsterNameText.SetValues(habitat.Enemy.Name(), $"{habitat.EnemyLevel}");
        descriptionText.SetValues(PetsLocaHelper.GetPetTabName(habitat.Element), Fighter.Name());
        ShowOffer();
    }

    void ShowOffer()
    {
        var dungeons = GameModel.Dungeons;
        // Without a free try a single mushroom makes the button usable; with none it stays off,
        // and in a finished habitat neither helps.
        okButton.Interactable = !Habitat.IsFinished && (dungeons.HasFreePetTry || GameModel.Ressources.Mushrooms > 0);
        FightOffer.Show(okButton, okButtonText, coolDownText, dungeons.HasFreePetTry, dungeons.SecondsLeftPet);
    }
}
