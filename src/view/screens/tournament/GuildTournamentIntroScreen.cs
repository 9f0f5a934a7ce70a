/*
 * Shows the picture and the description of the current tournament and offers a button to join.
 * PreloadList names the picture's content and OnOpenScreen puts it up, both by the same tournament
 * type. Joining goes through a request; once the model says the tournament is joined, LiftHelper
 * takes the player on.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>Invites whoever has not joined the tournament yet.</summary>
public sealed class GuildTournamentIntroScreen : AVQScreen<NullScreenProperties>
{
    [Bound] Image background = null!;
    [Bound] KestroText infoText = null!;
    [Bound] KestroButton enterButton = null!;

    public override ScreenType Type => ScreenType.GuildTournamentIntro;
    public override NavigationSection NavigationSection => NavigationSection.Town;
    public override string AmbientSound => "dot_base_02";
    public override float AmbientVolumeFactor => 0.75f;

    public override ContentIdentifier[] PreloadList
    {
        get
        {
            List<ContentIdentifier> list = [];
            EventIntroBackground.AddGtBackgroundIdentifiers(list, GameModel.GuildTournament.Type);
            return [.. list];
        }
    }

    public override void OnOpenScreen()
    {
        EventIntroBackground.SetupGtBackground(GameModel.GuildTournament.Type, background);
        string[] values = IngameEventLocaHelper.GetGuildTournamentEventValues(isShortVersion: false, useBold: true);
        infoText.Text = IngameEventLocaHelper.RemovePortalSentence(LocaProvider.Localize("event_description_gt", values));
    }

    /// <summary>
    /// Lets go of the event's picture, so that the closed screen no longer refers to it.
    /// </summary>
    public override void OnCloseScreen() => background.Sprite = SpriteProvider.DefaultSprite;

    public void OnStartClicked() => Send(enterButton, new GroupTournamentJoinRequest(), _ =>
    {
        // An answer alone is not enough: unless the model says Joined, the player stays here. In
        // portrait this opens the interaction frame, otherwise the ranking.
        if (GameModel.GuildTournament.Joined) LiftHelper.Enter(new(reachedNewLevel: false, showGuild: null, GuildTournamentScreenState.Monster));
    });
}
