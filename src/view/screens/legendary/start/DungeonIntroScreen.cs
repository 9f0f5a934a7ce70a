/*
 * Introduces the current theme with a subtitle, a text, effects and a spoken welcome. Opening sets
 * up what suits any theme first, then looks the theme up in the intros table for its text and
 * voice. Starting, by button or return key, resets the previous stats and goes on to the
 * entrances.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>The narrator welcomes whoever has not been through this theme yet.</summary>
public sealed class DungeonIntroScreen : ADotGateScreen<NullScreenProperties>
{
    /// <summary>
    /// Listed by hand because the keys don't follow the theme's name: Wizard has dot_intro_easter,
    /// and Vevuzu speaks from dotgloria/intro.
    /// </summary>
    static readonly Dictionary<IADungeonType, (string TextID, string Voice)> intros = new()
    {
        [IADungeonType.Treat] = ("dot_intro_treat", "dottreat/intro"),
        [IADungeonType.Vevuzu] = ("dot_intro_vevuzu", "dotgloria/intro"),
        [IADungeonType.Wizard] = ("dot_intro_easter", "dotwizard/intro"),
        [IADungeonType.Birthday] = ("dot_intro_bd", "dotbd/intro"),
        [IADungeonType.MMO] = ("dot_intro_mmo", "dotmmo/intro"),
        [IADungeonType.Cthulhu] = ("dot_intro_cth", "dotcthulhu/intro"),
        [IADungeonType.DragonTemple] = ("dot_intro_dt", "dotdragontemple/intro"),
        [IADungeonType.Holiday] = ("dot_intro_holidays", "dotholiday/intro"),
    };

    [Bound] LocaText subTitleText = null!;
    [Bound] LocaText introText = null!;
    [Bound] KestroText infoText = null!;
    [Bound] DotVideoButton videoButton = null!;
    [Bound] DotEffectManager effectManager = null!;

    public override ScreenType Type => ScreenType.DungeonIntro;
    public override string AmbientSound => "dot_base_02";
    public override float AmbientVolumeFactor => 0.75f;

    public override void OnOpenScreen()
    {
        base.OnOpenScreen();
        var theme = Dungeons.DungeonType;
        DotTools.SetupSubtitle(GameModel, subTitleText);
        // After the film this same screen opens again with the same properties.
        videoButton.Offer(theme, new OpenScreenAction<NullScreenProperties>(Type, Properties));
        effectManager.ShowEffects(GameModel, theme, 0, 0, DotRoomCategory.IntroScreen);
        // A theme without an entry still has its subtitle, video button and effects, but gets no
        // new text and no voice.
        if (!intros.TryGetValue(theme, out var intro)) return;
        introText.TextID = intro.TextID;
        infoText.Text = IngameEventLocaHelper.RemovePortalSentence(IngameEventLocaHelper.GetLegendaryDungeonDescription(theme, useBold: true));
        new PlayVoiceAction(intro.Voice, "intro").Execute();
    }

    /// <summary>
    /// Swaps in the default sprite, so the closed screen no longer refers to the theme's picture.
    /// </summary>
    public override void OnCloseScreen() => background.Sprite = SpriteProvider.DefaultSprite;

    protected override void OnReturn() => OnStartClicked();

    public void OnStartClicked()
    {
        Dungeons.ResetDungeonPrevStats();
        DotTools.OpenEntrances();
    }
}
