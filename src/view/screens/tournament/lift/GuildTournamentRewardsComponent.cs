namespace KestroGames.Varnquist.View.Components;

/// <summary>The end of the tournament: a chest alone behind the doors, and in front of them what the guild's rank has won.</summary>
public sealed class GuildTournamentRewardsComponent : Component
{
    const int StarWaves = 10;
    const double BoxDelay = 0.2, BoxSeconds = 0.75, DuskSeconds = 2;
    const float DoorDelay = 0.75f, OpenedChestScale = 0.62f;

    static readonly Color dimmed = new(0.5f, 0.5f, 0.5f);

    [Bound] GuildTournamentElevatorDoors doors = null!;
    [Bound] SceneObject scene = null!;
    [Bound] Image background = null!;
    [Bound] CanvasGroup treasure = null!;
    [Bound] Image rays = null!;
    [Bound] Image chestClosedImage = null!;
    [Bound] Image chestOpenedImage = null!;
    [Bound] List<Image> chestStars = [];
    [Bound] FinalRewardBox infoBox = null!;

    /// <summary>Where the opened chest moves to, to be seen above the box.</summary>
    public Vector2 OpenedPlace { get; set; }

    public static ContentIdentifier ChestId => DotContainerSprites.GetContentIdentifier(ContainerType.ChestGold);

    static ContentIdentifier BackgroundId => ContentIdentifierHelper.GetIdentifier(BackgroundType.GuildTournament, 1);
    static GuildTournament Tournament => GameModelManager.CurrentGameModel.GuildTournament;

    public void LoadAssets()
    {
        var chest = ContentManager.GetContent<SpriteArray>(ChestId)!.Sprites;
        chestClosedImage.Sprite = chest[0];
        chestOpenedImage.Sprite = chest[1];
    }

    public void Hide()
    {
        Tween.KillAll(this);
        scene.Active = treasure.Object.Active = infoBox.Object.Active = false;
    }

    public void Setup()
    {
        Hide();
        ChestEffects.Reset();
        scene.Active = true;
        LoadBackground();
        if (Tournament.GetBracketOfRank(Tournament.Rank) == null) UpdateData();
        else AskForRewards(UpdateData);
    }

    void AskForRewards(Action then) => new GroupTournamentPreviewRequest
    {
        Ended = _ =>
        {
            if (this.IsAlive() && scene.ActiveInHierarchy) then();
        },
    }.Execute();

    void LoadBackground()
    {
        background.Color = Color.Black;
        ContentManager.LoadContent(BackgroundId, () =>
        {
            if (!this.IsAlive()) return;
            background.Sprite = ContentManager.GetContent<Sprite>(BackgroundId);
            background.ColorTo(dimmed, seconds: 1).SetTarget(this);
        });
    }

    void UpdateData()
    {
        treasure.Object.Active = chestClosedImage.Object.Active = Tournament.CanClaimFinalReward;
        chestOpenedImage.Object.Active = false;
        treasure.Alpha = 1;
        treasure.Rect.AnchoredPosition = Vector2.Zero;
        treasure.Rect.LocalScale = Vector3.One;
        infoBox.Rect.LocalScale = Vector3.One;
        if (!Tournament.CanClaimFinalReward) infoBox.Show();
    }

    /// <summary>If the first question about the rewards has failed, the chest must not seem empty: it is asked again.</summary>
    public void OnChestClicked()
    {
        if (Tournament.GetBracketOfRank(Tournament.Rank) is not { Rewards: [] }) OpenChest();
        else AskForRewards(() =>
        {
            if (Tournament.GetBracketOfRank(Tournament.Rank) is not { Rewards: [] }) OpenChest();
        });
    }

    void OpenChest()
    {
        if (ChestEffects.GetRumbleSound() is { } rumble) SoundPlayer.Stop(rumble);
        SoundPlayer.LoadAndPlay("sounds/dot/map/legendary_open", restartExisting: true);
        PlayJingle();
        chestClosedImage.Object.Active = false;
        chestOpenedImage.Object.Active = true;
        infoBox.Show();
        infoBox.Rect.LocalScale = Vector3.Zero;
        new Sequence().SetTarget(this)
            .Insert(BoxDelay, infoBox.Rect.ScaleTo(1, BoxSeconds).SetEase(Ease.OutBack))
            .Insert(BoxDelay, treasure.Rect.MoveAnchoredTo(OpenedPlace, BoxSeconds))
            .Insert(BoxDelay, treasure.Rect.ScaleTo(OpenedChestScale, BoxSeconds));
        Run(SpawnStars());
    }

    IEnumerable<Wait> SpawnStars()
    {
        for (int wave = 0; wave < StarWaves; wave++)
        {
            Vector2 velocity = new(Rand.Shared.Range(-3f, 3f), Rand.Shared.Range(1f, 5f));
            if (UIParticleManager.SpawnStar(scene.Rect, treasure.Rect.Position, velocity, initivalMoveFactor: 0.3f) is { } star)
            {
                star.Gravity = true;
                star.GravityFactors = new(0.85f, 5);
            }
            yield return Wait.Frame;
        }
    }

    public void OnClaimClicked() => infoBox.ClaimButton.Send(new GroupTournamentClaimRequest(), response =>
    {
        if (response is { Success: true } && scene.ActiveInHierarchy) PlayJingle();
    });

    /// <summary>Also when the claim's own answer was lost, and a later one tells of it.</summary>
    void CloseDoorsAndHideReward()
    {
        infoBox.Show();
        doors.StopElevatorAnimation(setToTargetState: false);
        doors.StartElevatorDoors(DoorDelay, GuildTournamentElevatorDoors.TargetState.Closed, setToStartPos: false, playSound: true, isCircus: false);
        treasure.AlphaTo(0, DuskSeconds).SetTarget(this);
        background.ColorTo(Color.Black, DuskSeconds).SetTarget(this);
    }

    static void PlayJingle() => SoundPlayer.LoadAndPlay("sounds/misc/jingle", singleInstance: true, restartExisting: true);

    protected override void OnUpdate()
    {
        if (!treasure.Object.Active) return;
        if (infoBox.Object.Active && !infoBox.ShowsClaimed && Tournament.IsFinalRewardClaimed) CloseDoorsAndHideReward();
        ChestEffects.ClosedChestShake(chestClosedImage, ChestEffects.GetRumbleSound());
        rays.SetAlpha(0.8f + 0.2f * MathF.Sin(3 * Time.Wave));
        chestStars.AnimateStars(Time.Wave);
    }

    protected override void OnDisabled() => Hide();
}
