namespace KestroGames.Varnquist.View.Screens;

/// <summary>The page of a dungeon's next enemy: title, picture, the queue around him, his line, and the button that fights him.</summary>
public abstract class AEnemyScreen<T> : AVQScreen<T> where T : class, IScreenProperties
{
    /// <summary>The place of the current enemy in the queue.</summary>
    protected const int MiddleSlot = 2;

    [Bound] protected SceneObject monsterContent = null!;
    [Bound] protected LocaText titleText = null!;
    [Bound] protected LocaText descriptionText = null!;
    [Bound] protected LocaText coolDownText = null!;
    [Bound] protected List<DungeonMonsterPreviewUI> monsterPreviews = null!;
    [Bound] DungeonEnemyView monster = null!;
    [Bound] SceneObject monsterPreviewContainer = null!;
    [Bound] KestroButton okButton = null!;
    [Bound] LocaText okButtonText = null!;

    /// <summary>Outlives the fight, so that the page can show whom it has beaten.</summary>
    DungeonCurrentEnemyData lastEnemyData;

    bool offersFight, waitForFightScreen;

    protected abstract bool IsShadow { get; }
    protected abstract bool CurrentlyFree { get; }
    protected abstract double SecondsUntilFree { get; }

    /// <summary>No mushroom buys a fight just now.</summary>
    protected virtual bool IsClosedForToday => false;

    /// <summary>The action that fights the enemy shown.</summary>
    protected abstract AGameAction Fight(Action<Response> onSuccess);

    /// <summary>Leads on from a beaten enemy.</summary>
    protected abstract void GoOn();

    /// <summary>Shows what the screen's mode asks for.</summary>
    protected abstract void Fill();

    public override void OnOpenScreen()
    {
        HideContent();
        waitForFightScreen = false;
        Fill();
    }

    public override void OnCloseScreen() => HideContent();

    protected virtual void HideContent() => monsterContent.Active = offersFight = false;

    /// <summary>After a lost answer the next one may tell that the enemy has fallen all the same.</summary>
    protected void OnProgressChanged()
    {
        if (offersFight && !waitForFightScreen && !okButton.Locked && screenManager.CurrentScreenType != ScreenType.Fight) OnOpenScreen();
    }

    protected void OfferFight(DungeonCurrentEnemyData enemy)
    {
        lastEnemyData = enemy;
        ShowPage(isFight: true);
        coolDownText.TextID = "dungeon_cooldown_notice";
        UpdateFightButton();
    }

    protected void ShowBeatenEnemy(string descriptionID, string buttonID)
    {
        ShowPage(isFight: false);
        coolDownText.Object.Active = false;
        descriptionText.TextID = descriptionID;
        okButtonText.TextID = buttonID;
        okButton.Interactable = true;
        okButton.ShowCost(costsMushrooms: false);
    }

    void ShowPage(bool isFight)
    {
        monsterContent.Active = true;
        monsterPreviewContainer.Active = offersFight = isFight;
        monster.Show(lastEnemyData, IsShadow);
    }

    void UpdateFightButton()
    {
        okButton.Interactable = !waitForFightScreen && !IsClosedForToday && (CurrentlyFree || GameModel.Ressources.Mushrooms > 0);
        FightOffer.Show(okButton, okButtonText, coolDownText, CurrentlyFree, SecondsUntilFree);
    }

    protected override void OnUpdate()
    {
        if (offersFight) UpdateFightButton();
        HandleInput();
    }

    protected override void OnReturn() => OnOkButtonClicked();

    public void OnOkButtonClicked()
    {
        if (!monsterContent.Active || waitForFightScreen || !okButton.Interactable) return;
        if (offersFight) Send(okButton, Fight(_ => waitForFightScreen = true));
        else GoOn();
    }
}
