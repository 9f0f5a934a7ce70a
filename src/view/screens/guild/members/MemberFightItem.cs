/*
 * Fills a member's row with his activity, potions and marks for four kinds of fight, and adds a
 * tool tip if he is blocked or long absent. ShowDetails does it all from Member and Guild and
 * keeps no state of its own.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>When a member was seen, what he has drunk, and which of the guild's fights he takes part in.</summary>
public sealed class MemberFightItem : AGuildMemberItem
{
    const int OnlineMinutes = 5, InactiveDays = 21;
    static readonly Color OnlineInk = Color.Parse("#2A6A24"), BlueOnlineInk = Color.Parse("#24508A");

    [Bound] LocaText activityText = null!;
    [Bound] List<Image> potionIcons = [];
    [Bound] Image attackIcon = null!;
    [Bound] Image defenseIcon = null!;
    [Bound] Image portalIcon = null!;
    [Bound] Image hydraIcon = null!;

    protected override void ShowDetails()
    {
        ShowActivity(activityText);
        // Others seen less than 5 minutes ago are inked as online, in blue for players who need
        // it. The own row is left out.
        if (Absence.TotalMinutes < OnlineMinutes && !IsOwn)
            memberNameLabel.Color = activityText.Color = Guild.Root.Settings.RedGreenAccessibility ? BlueOnlineInk : OnlineInk;
        // Zip pairs by position and stops at the shorter side, so the icons must be bound in
        // potion order.
        foreach (var (icon, potion) in potionIcons.Zip([Member.Potion1, Member.Potion2, Member.Potion3]))
        {
            icon.Enabled = potion != null;
            icon.Sprite = GuildViewHelper.GetPotionSprite(potion);
        }
        // The second argument says whether the fight concerns this member at all, the third
        // whether he takes part.
        ShowMark(attackIcon, Guild.IsAttacking || Guild.IsOnRaid, Member.JoinsAttack);
        ShowMark(defenseIcon, Guild.IsDefending, Member.JoinsDefense);
        ShowMark(portalIcon, Member.Level >= Guild.PortalMinLevel && !Guild.PortalCompleted, Guild.HasFoughtPortalToday(Member));
        ShowMark(hydraIcon, Guild.PetID > 0, Member.HydraFoughtToday);

        var tip = Get<ToolTip>()!;
        // A block counts even on vacation. Absence counts only beyond 21 full days and never
        // during a vacation.
        tip.Enabled = Member.IsBlocked || (!Member.IsOnVacation && Absence.TotalDays > InactiveDays);
        tip.ToolTipTextID = Member.IsBlocked ? "guild_blocked_tooltip" : "guild_inactive_tooltip";
    }
}
