/*
 * Holds what the different kinds of member rows share. Fill gives a list its members and a way to
 * draw them; for each row Show stores guild and member, draws wash, rank and name, and then calls
 * the subclass's ShowDetails. ShowActivity and ShowMark are helpers for those details.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>A line of the attendance book.</summary>
public abstract class AGuildMemberItem : KestroListItem
{
    protected static readonly Color Ink = Color.Parse("#3A2415"), FadedInk = Color.Parse("#7A6650");
    static readonly Color OwnWash = Color.Parse("#F0C04280"), OddWash = Color.Parse("#C8A0602C");

    [Bound] protected Image memberRankIcon = null!;
    [Bound] protected KestroText memberNameLabel = null!;
    [Bound] Image wash = null!;

    protected Guild Guild { get; private set; } = null!;
    protected GuildMember Member { get; private set; } = null!;
    /// <summary>
    /// False for each row when the guild has no own member.
    /// </summary>
    protected bool IsOwn => Member == Guild.OwnMember;
    /// <summary>
    /// OnlineStatus is used as a point in server time, in seconds: 600 seconds behind the server's
    /// clock gives ten minutes.
    /// </summary>
    protected TimeSpan Absence => TimeSpan.FromSeconds(Guild.Root.Server.EstimatedServerTime - Member.OnlineStatus);

    /// <summary>Lets a list show a stretch of a guild's seats.</summary>
    public static void Fill(KestroScrollList list, Guild guild, int first, long count)
    {
        // The action captures the guild, so it has to be set anew together with the data; an old
        // one would draw new members with the former guild.
        list.UpdateItemAction = (index, row, member) => ((AGuildMemberItem)row).Show(index, guild, (GuildMember)member!);
        list.Data = [.. guild.Members.Skip(first).Take((int)count)];
    }

    public override void OnClick()
    {
        base.OnClick();
        // Open seats and nameless records have no sheet to open, so a click on them goes no
        // further than the base class.
        if (Member.Name != "" && !Member.IsOpenJoinSlot) Object.GetAbove<AMemberListScreen>()!.OnMemberClicked(Member.Name);
    }

    /// <summary>All but rank and name.</summary>
    protected abstract void ShowDetails();

    protected void ShowActivity(LocaText activity)
    {
        // Has to come first: the colour it leaves on the text is read below to choose between
        // faded and full ink.
        GuildLocaHelper.SetActivity(activity, Absence, IsOwn, Member.IsOnVacation, Member.IsBlocked);
        // The usual colours are made for a dark ground.
        activity.Color = activity.Color == ColorProvider.FontColors.GuildInactive ? FadedInk : Ink;
    }

    /// <param name="isAsked">Whether there is anything to take part in.</param>
    protected void ShowMark(Image mark, bool isAsked, bool takesPart)
    {
        var sprites = GuildHubSprites.Loaded;
        mark.Enabled = isAsked;
        // Without participation the ring is shown, whatever the colour setting; that setting only
        // chooses between the two ticks.
        mark.Sprite = !takesPart ? sprites.Ring : Guild.Root.Settings.RedGreenAccessibility ? sprites.BlueTick : sprites.Tick;
    }

    void Show(int index, Guild guild, GuildMember member)
    {
        // Guild and Member come before all else, because IsOwn, used for the wash, and ShowDetails
        // read them.
        Guild = guild;
        Member = member;
        bool hasJoined = !member.IsOpenJoinSlot && member.Rank != GuildRankType.Invited;
        // Even rows get an alpha of 0 and stay clear: index 4 gives 0 times OddWash.A, index 5
        // gives it once. The own row keeps its colour at either place.
        wash.Color = IsOwn ? OwnWash : OddWash with { A = index % 2 * OddWash.A };
        memberRankIcon.Enabled = hasJoined;
        memberRankIcon.Sprite = GuildViewHelper.GetRankSprite(member.Rank);
        memberNameLabel.Color = hasJoined ? Ink : FadedInk;
        memberNameLabel.Text = member.IsOpenJoinSlot
            ? LocaProvider.Localize("guild_join_slot", member.Level.ToNumberString())
            : GuildViewHelper.NameAndLevel(member);
        ShowDetails();
    }
}
