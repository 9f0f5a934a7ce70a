namespace KestroGames.Varnquist.View.Screens;

// Collecting what a room has left. Nothing is shown as won before the server has handed it over.
partial class ADungeonRoom
{
    /// <summary>The time to look at loot.</summary>
    protected const float LootSeconds = 0.7f;

    const string NoFreeSlot = "need a free slot";
    const float HealingSeconds = 1.5f, Moment = 0.1f;

    bool isHandingOut;

    /// <summary>The room has been dealt with, but what it left has not.</summary>
    public bool IsLootWaiting => Dungeons.CurrentStep > 0 && !Dungeons.CurrentStepType().IsFightStep();

    public virtual void CollectWaitingLoot() => Loot();

    /// <summary>Collects the present step, shows it and leaves.</summary>
    protected void Loot()
    {
        var step = Dungeons.CurrentStepType();
        long value = Dungeons.CurrentStepValue();
        if (!Dungeons.IsStep) LeaveRoom();
        else if (step == DungeonStep.LootItem) screen.SendInRoom(new DungeonInteractRequest(DungeonInteractionType.ItemCollect), ShowLoot, OnItemRefused);
        else if (SceneOf(step, value) is not { } scene) OnError();
        else Send(DungeonInteractionType.Proceed, () =>
        {
            screen.ReleaseMessages();
            PlayAndLeave(scene);
        });
    }

    /// <summary>Another dialog, such as the reason for a refusal, may have taken the place of the rewards.</summary>
    public virtual void RenewOffer()
    {
        if (isHandingOut) HandOutItems(animate: false);
    }

    protected void HandOutItems(bool animate)
    {
        isHandingOut = true;
        new OpenDotMultiRewardScreenCommand(OnAllItemsHandled, animate, false).Execute();
    }

    void OnAllItemsHandled()
    {
        isHandingOut = false;
        LeaveRoom();
    }

    /// <summary>Shows what a fountain or a potion has done. A potion tells its healing when it lands in the life bar.</summary>
    protected IEnumerable<Wait> ShowDrink()
    {
        if (Dungeons.LatestBuffType != DungeonBuffType.Potion) ShowLife();
        if (Dungeons.LatestBuffType != DungeonBuffType.None) yield return Await(ShowLatestBuff());
        else yield return Wait.Seconds(Dungeons.HasHealthDiff ? Beat : Moment);
    }

    /// <summary>Shows what the find has cost, and collects it.</summary>
    protected IEnumerable<Wait> ShowCostAndLoot()
    {
        ShowLife();
        yield return Wait.Seconds(Dungeons.HasHealthDiff ? Beat : Moment);
        WasOpened = false;
        if (!EndRoom(Dungeons.Status)) Loot();
    }

    protected void PlayAndLeave(IEnumerable<Wait> scene)
    {
        DoingPassThrough = true;
        screen.Run(Steps());

        IEnumerable<Wait> Steps()
        {
            yield return Await(scene);
            LeaveRoom();
        }
    }

    static IEnumerable<Wait> Float(Action loot)
    {
        loot();
        yield return Wait.Seconds(LootSeconds);
    }

    IEnumerable<Wait>? SceneOf(DungeonStep step, long value) => step switch
    {
        DungeonStep.Empty => EmptyContainer(),
        DungeonStep.LootGold => Float(() => DotTools.ShowGold(screen.Center, value)),
        DungeonStep.ReceiveBuffDebuff => Panel.ShowReceivedBuff((DungeonBuffType)value, Dungeons),
        DungeonStep.ChangeHealth => ShowHealthChange(),
        _ when DotTools.IsResourceLoot(step) => Float(() => DotTools.ShowResourceLoot(screen.Center, Dungeons, Info, step, value)),
        _ => null,
    };

    void ShowLoot()
    {
        screen.ReleaseMessages();
        if (!Dungeons.IsLastRoom && Dungeons.PendingItemsLeft) HandOutItems(animate: true);
        else PlayAndLeave(Float(() =>
        {
            // The last prize is a surprise for the treasury.
            if (!Dungeons.IsLastRoom) DotTools.ShowLoot(screen.Center, Dungeons, Info, true);
            Panel.SetKeyValue(Dungeons.Keys, true);
        }));
    }

    void OnItemRefused(Response? response)
    {
        OnError();
        if (response?.ErrorMessage != NoFreeSlot) return;
        response.ErrorHandled = true;
        DotTools.OpenBackpackDialog();
    }

    IEnumerable<Wait> ShowHealthChange()
    {
        yield return Wait.Seconds(Beat);
        ShowLife();
        bool isHeard = IsAnimated && SoundPlayer.CanPlaySoundGroup(SoundType.Effect) && Dungeons.HealthDiff > 0;
        if (isHeard)
        {
            SoundPlayer.StopVoice();
            SoundPlayer.LoadAndPlay("sounds/dot/special/special_life_fountain");
        }
        yield return Wait.Seconds(isHeard ? HealingSeconds : LootSeconds);
    }

    /// <summary>The narrator has his say, where he can be heard.</summary>
    IEnumerable<Wait> EmptyContainer()
    {
        if (!IsAnimated || !SoundPlayer.CanPlaySoundGroup(SoundType.Voice) || Panel.SetEmptyContainerText(Dungeons) is not { } line) yield break;
        double? seconds = null;
        AssetBundleManager.LoadAsset<AudioClip>(line.Path, voice => seconds = voice.Seconds, failed: () => seconds = 0);
        yield return Wait.Until(() => seconds != null);
        yield return Wait.Seconds(seconds ?? 0);
    }
}
