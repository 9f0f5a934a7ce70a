using static KestroGames.Varnquist.Network.Requests.DungeonInteractionType;

namespace KestroGames.PracticeWorld;

/// <summary>Carries out the player's choice before two doors or in a room, and refuses one that he does not have there.</summary>
sealed class RunChoices(Hero me) : RunRules(me)
{
    /// <returns>What a door with a wheel has paid.</returns>
    public Reward? Take(DungeonInteractionType choice)
    {
        if (choice is GoLeft or GoLeftWithKey or GoRight or GoRightWithKey) return new RunDoorway(Me).Enter(isLeft: choice is GoLeft or GoLeftWithKey);
        if (Descent.Step is { IsPrize: true } prize) AtPrize(prize, choice);
        else if (Descent.Step is { } step) InRoom(step, choice);
        else AfterRoom(choice);
        return null;
    }

    /// <summary>A room that closes may ask to go on once more, when the run has gone on already.</summary>
    void AfterRoom(DungeonInteractionType choice)
    {
        Need(choice == Proceed);
        if (Descent.Status == DungeonStatus.RoomCompleted) new RunDoorway(Me).Leave();
    }

    /// <summary>A room that is opened anew offers its first choice again. Taking it changes nothing, and the client then collects.</summary>
    void AtPrize(RunStep prize, DungeonInteractionType choice)
    {
        switch (choice)
        {
            case ItemCollect or Proceed: Prizes.Collect(prize); break;
            case MonsterFlee or ContainerIgnore or SpecialIgnore: Prizes.Pass(prize); break;
            case MonsterFight or ContainerOpen or SpecialUse or RPSShowRock or RPSShowPaper or RPSShowScissors: break;
            default: throw new Refusal(Refusal.NotPossible);
        }
    }

    void InRoom(RunStep step, DungeonInteractionType choice)
    {
        switch (step, choice)
        {
            case ({ IsPlainMonster: true } or { IsBoss: true }, MonsterFight) or ({ IsSpecialMonster: true }, SpecialUse):
                new RunFights(Me).Fight(step);
                break;
            case ({ IsPlainMonster: true }, MonsterFlee) or ({ IsSpecialMonster: true }, SpecialIgnore):
                new RunFights(Me).Flee(step);
                break;
            case ({ Kind: DungeonStep.Container }, ContainerOpen):
                new RunContainers(Me).Open((ContainerType)step.Value);
                break;
            case ({ Kind: DungeonStep.Container }, ContainerIgnore):
                Descent.GoOn();
                break;
            case ({ IsMerchant: true }, MerchantReroll):
                new RunMerchants(Me).Reroll();
                break;
            case ({ Kind: DungeonStep.Special_Rock_Paper_Scissors }, RPSShowRock or RPSShowPaper or RPSShowScissors):
                new RunSpecialRooms(Me).Play(choice);
                break;
            case ({ IsSpecial: true, IsMerchant: false, Kind: not DungeonStep.Special_Rock_Paper_Scissors }, SpecialUse):
                new RunSpecialRooms(Me).Use(step);
                break;
            case ({ IsSpecial: true }, SpecialIgnore):
                new RunSpecialRooms(Me).Pass(step);
                break;
            default:
                throw new Refusal(Refusal.NotPossible);
        }
    }
}
