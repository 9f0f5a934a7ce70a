using static KestroGames.Varnquist.Network.Requests.DungeonInteractionType;

namespace KestroGames.PracticeWorld;

/// <summary>The player's choice before two doors or in a room.</summary>
sealed class IADungeonInteract : RunCommand
{
    protected override void Play(Call call, Run run)
    {
        var (me, choice) = (call.Me, call.Enum<DungeonInteractionType>(0));
        switch (run.Descent.Step, choice)
        {
            case (null, GoLeft or GoLeftWithKey or GoRight or GoRightWithKey):
                if (new RunDoorway(me).Enter(isLeft: choice is GoLeft or GoLeftWithKey) is { } prize)
                    call.Reply("reward", Wire.Numbers([(long)RewardSource.LegendaryDungeon, .. Wire.Pairs([prize])]));
                break;
            case (null, Proceed):
                // A room that closes may ask once more, when the run has gone on already.
                if (run.Descent.Status == DungeonStatus.RoomCompleted) new RunDoorway(me).Leave();
                break;
            case ({ IsPrize: true } step, _):
                AtPrize(me, step, choice);
                break;
            case ({ } step, _):
                InRoom(me, step, choice);
                break;
            default:
                throw new Refusal(Refusal.NotPossible);
        }
    }

    /// <summary>A room that is opened anew offers its first choice again. Taking it changes nothing, and the client then collects.</summary>
    static void AtPrize(Hero me, RunStep prize, DungeonInteractionType choice)
    {
        switch (choice)
        {
            case ItemCollect or Proceed: new RunPrizes(me).Collect(prize); break;
            case MonsterFlee or ContainerIgnore or SpecialIgnore: new RunPrizes(me).Pass(prize); break;
            case MonsterFight or ContainerOpen or SpecialUse or RPSShowRock or RPSShowPaper or RPSShowScissors: break;
            default: throw new Refusal(Refusal.NotPossible);
        }
    }

    static void InRoom(Hero me, RunStep step, DungeonInteractionType choice)
    {
        switch (step, choice)
        {
            case ({ IsPlainMonster: true } or { IsBoss: true }, MonsterFight) or ({ IsSpecialMonster: true }, SpecialUse):
                new RunFights(me).Fight(step);
                break;
            case ({ IsPlainMonster: true }, MonsterFlee) or ({ IsSpecialMonster: true }, SpecialIgnore):
                new RunFights(me).Flee(step);
                break;
            case ({ Kind: DungeonStep.Container }, ContainerOpen):
                new RunContainers(me).Open((ContainerType)step.Value);
                break;
            case ({ Kind: DungeonStep.Container }, ContainerIgnore):
                me.Run.Descent.GoOn();
                break;
            case ({ IsMerchant: true }, MerchantReroll):
                new RunMerchants(me).Reroll();
                break;
            case ({ Kind: DungeonStep.Special_Rock_Paper_Scissors }, RPSShowRock or RPSShowPaper or RPSShowScissors):
                new RunSpecialRooms(me).Play(choice);
                break;
            case ({ IsSpecial: true, IsMerchant: false, Kind: not DungeonStep.Special_Rock_Paper_Scissors }, SpecialUse):
                new RunSpecialRooms(me).Use(step);
                break;
            case ({ IsSpecial: true }, SpecialIgnore):
                new RunSpecialRooms(me).Pass(step);
                break;
            default:
                throw new Refusal(Refusal.NotPossible);
        }
    }
}
