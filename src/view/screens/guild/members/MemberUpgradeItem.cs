/*
 * Shows four amounts for one member, taking the own player's from his own record where that holds
 * them.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>What a member has bought for the guild.</summary>
public sealed class MemberUpgradeItem : AGuildMemberItem
{
    /// <summary>Treasure, instructor, knights, pet.</summary>
    [Bound] List<KestroText> amountTexts = [];

    protected override void ShowDetails()
    {
        var own = Guild.Root.Players.Own;
        // Both arrays must keep the order of amountTexts, since Zip pairs them by position.
        // Knights come from Member in either case.
        long[] amounts = IsOwn
            ? [own.GoldSkill, own.XPSkill, Member.Knights, own.OwnPetLevel]
            : [Member.GoldSkill, Member.XPSkill, Member.Knights, Member.PetSkill];
        foreach (var (text, amount) in amountTexts.Zip(amounts)) text.Text = amount.ToNumberString();
    }
}
