/*
 * Ends a quest: settles what is left of the wait, fights the monster, pays the spoils, makes new
 * offers and replies with the battle. The action's times are read before Stop ends it, and the
 * quest before MakeOffers replaces it, so these steps must keep their order.
 */
namespace KestroGames.PracticeWorld;

sealed class PlayerAdventureFinished : Command
{
    public override void Run(Call call)
    {
        var me = call.Me;
        var skip = call.Enum<SkipFlag>(0);
        call.Refuse(me.Character.Action != ActionStatus.Questing);
        call.PayForWait(skip, me.Character.ActionEnd, film: PlacementType.SkipAdventure);
        // At or after ActionEnd there was nothing left to skip, so the task does not count.
        if (me.Character.ActionEnd > call.Now) me.Report(TaskType.SkipAdventures);

        var quest = me.Tavern.Quests[me.Character.ActionIndex - 1];
        var fighter = me.Fighter;
        var duel = new Duel(fighter, Foes.MonsterFor(fighter, quest.Monster, Bestiary.QuestStrength), call.Random);
        var spoils = new Spoils(duel.LeftWon);
        if (duel.LeftWon)
        {
            // Bonuses count as they stand at the finish, not as they stood when the quest was
            // accepted.
            var pay = me.QuestPay;
            spoils = spoils with
            {
                Coins = pay.Coins(quest.Coins),
                Experience = pay.Experience(quest.Experience),
                Honor = AdventureWon.UsualHonor,
                Mushrooms = me.Loot.QuestMushrooms(),
                Item = quest.Item,
            };
        }
        // Counts the whole planned length, even if the wait was cut short.
        me.Report(TaskType.UseThirstNormal, me.Character.ActionEnd - me.Character.ActionStart);
        me.Character.Stop();
        call.Give(spoils);
        if (duel.LeftWon) Finds.After(me, new AdventureWon(quest.Place, spoils.Experience, spoils.Honor));
        me.Tavern.MakeOffers();
        call.ReplyBattle(new Battle(FightType.Quest, duel, spoils) { Place = quest.Place });
    }
}
