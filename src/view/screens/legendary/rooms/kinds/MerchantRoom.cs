/*
 * Trades buffs for keys through the screen's merchant dialog. OnInteract opens it with Buy as
 * callback; Buy sends the request that fits the merchant, and Purchase plays the answer before the
 * room is left. Walking past goes through OnIgnore to SendIgnoreRequest, with or without a
 * warning. Both ways end in LogSelection, which also resets the dialog's reroll count.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>A merchant who sells blessings for keys, or his colleague, who pays keys to be rid of a mishap.</summary>
public sealed class MerchantRoom(DungeonRoomScreen screen) : ASideRoom(screen)
{
    static readonly Vector4 blessingStall = new(0.2943333f, 0.22f, 0.5673334f, 0.5794286f), mishapStall = new(0.2883334f, 0.2574762f, 0.522f, 0.561f);

    public override IEnumerable<ContentIdentifier> Content => base.Content.Prepend(IdleGameShopSprites.Identifier);

    protected override Vector4? Anchors => SellsBlessings ? blessingStall : mishapStall;

    bool SellsBlessings => Type == DungeonStep.Special_Merchant;
    DungeonMerchantDialog Dialog => Screen.MerchantDialog;

    public override void OnInteract()
    {
        MakeWayForDialog();
        Dialog.OnStartMerchant(Type, Buy);
    }

    /// <summary>A newcomer is told once more what he is walking past.</summary>
    public override void OnIgnore()
    {
        // The warning needs both 0 complete runs and the seller of blessings; otherwise the
        // refusal is sent at once. Cancelling or closing the warning brings the choices back.
        if (Dungeons.CompleteRuns > 0 || !SellsBlessings) SendIgnoreRequest();
        else new OpenDialogAction(new()
        {
            TitelTextID = "dot_shop_leave_warning_title",
            ContentTextID = "dot_shop_leave_warning_text",
            OkTextID = "dot_shop_leave",
            OKAction = SendIgnoreRequest,
            CancelAction = Screen.ReturnToChoices,
            CloseAction = Screen.ReturnToChoices,
            AlsoCallCloseActionWhen = DialogCloseType.Externally,
        }).Execute();
    }

    public override void OnLeft() => Dialog.Hide();

    protected override void LeaveRoom() => LeaveFromDialog();

    void Buy(DungeonMerchantItem offer) => Screen.SendInRoom(
        SellsBlessings ? new DungeonMerchantBuyRequest(offer.Type, offer.KeyPrice) : new DungeonDebuffMerchantBuyRequest(offer.Type, offer.KeyPrice),
        () => PlayAndLeave(Purchase(offer)));

    IEnumerable<Wait> Purchase(DungeonMerchantItem offer)
    {
        // A potion for 2 keys is logged as "potion_2".
        LogSelection($"{offer.Type.ToString().ToLowerInvariant()}_{offer.KeyPrice}");
        SoundPlayer.LoadAndPlay("sounds/dot/special/special_merchant_buy", SoundType.Effect, 0.75f);
        Panel.SetKeyValue(Dungeons.Keys, true);
        // Passes the change, not the total: going from 5 keys to 3 gives -2, while keys gained
        // give a positive number.
        DotTools.ShowKeys(Screen.Center, Dungeons, Info, Dungeons.Keys - Dungeons.KeysLast, Vector2.Zero);
        Panel.UpdateBuffs(Dungeons.Buffs, Dungeons.Debuffs);
        // Runs beside this scene instead of being awaited, so the highlight does not hold up the
        // drink.
        if (IsAnimated) Screen.Run(Panel.HighlightBuff(offer.Type, Dungeons));
        // Only the potion has a drink to show; for the rest the scene ends here and PlayAndLeave
        // carries on.
        if (offer.Type != DungeonBuffType.Potion) yield break;
        SoundPlayer.StopVoice();
        yield return Await(ShowDrink());
    }

    void SendIgnoreRequest()
    {
        LogSelection("ignore");
        // Must be the base's version, as this class's own would open the warning again.
        base.OnIgnore();
    }

    void LogSelection(string choice)
    {
        if (SellsBlessings) VQAnalytics.NewDesignEvent($"dot:buffmerchant:{choice}", Dialog.RerollCount);
        else VQAnalytics.NewDesignEvent($"dot:debuffmerchant:{choice}");
        // Reset after either merchant, though only the blessings' event carries the count, so that
        // the next one starts from 0.
        Dialog.RerollCount = 0;
    }
}
