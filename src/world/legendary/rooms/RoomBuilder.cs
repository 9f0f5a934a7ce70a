/*
 * Turns the kind of a door into the first step of the room behind it. Behind maps a door to a
 * fixed content or to a weighted draw, and Build adds the step's value: a negative monster number,
 * a container or a variant. RunStaging calls Build directly, after asking CanBuild. The deck of
 * special rooms lies in Run.Specials, so it outlasts both this builder and a descent.
 */
using static KestroGames.Varnquist.DungeonModel.ContainerType;
using static KestroGames.Varnquist.DungeonModel.DungeonGemOfFateGenerationEffect;
using static KestroGames.Varnquist.DungeonModel.DungeonStep;

namespace KestroGames.PracticeWorld;

/// <summary>Decides what stands behind a door.</summary>
sealed class RoomBuilder(Hero me) : RunRules(me)
{
    /// <summary>What a gem adds to the weight of a kind of monster, and of a kind of chest.</summary>
    const int MoreMonsters = 50, MoreChests = 14;

    /// <summary>All but the merchant, who has his own door.</summary>
    static readonly DungeonStep[] specials = [.. Enum.GetValues<DungeonStep>().Where(kind => kind.IsSpecialRoom() && kind != Special_Merchant)];

    /// <summary>Whether a room can begin with it.</summary>
    public static bool CanBuild(DungeonStep kind) => kind.IsPlainMonster() || kind.IsBoss() || kind.IsSpecialRoom() || kind is Container or Empty;

    /// <summary>
    /// Build draws from 1 to this number, so a spider's room gets 1, 2 or 3, and RunStaging accepts
    /// the same range. 0 means that the kind has no variants, and its step then carries 0.
    /// </summary>
    public static int Variants(DungeonStep kind) => kind switch
    {
        Special_Life_Fountain or Special_Grave or Special_Wishing_Well => 2,
        Special_Spider or Special_Wheel => 3,
        _ => 0,
    };

    /// <summary>
    /// The ranges rest on the order of DungeonStep: a door added outside them, and not named here,
    /// leads into the dark. A challenge left early gives the chest whose content depends on the
    /// wins; one won to the end gives the full chest.
    /// </summary>
    public RunStep Behind(DungeonStep door) => door switch
    {
        Monster => AnyMonster(),
        MiniBoss or Boss => Build(door),
        Special => NextSpecial(),
        DoorMerchant => Build(Special_Merchant),
        DoorLockedHalf or BlessDoor or WheelOfFortuneDoor => Build(Container),
        DoorLocked => RunStep.Of(Chance.Any(ChestBronze, ChestSilver, BuffBarrel)),
        DoorHP or DoorCurse => RunStep.Of(ChestSilver),
        DoorLockedDouble or (>= HungryDoorWood and <= HungryDoorHourglass) => RunStep.Of(Chance.Draw((ChestGold, 1), (ChestSilver, 2))),
        DoorLockedEpic => RunStep.Of(ChestGold),
        >= ChallengeDoor1 and <= ChallengeDoor5 => Build(MonsterStrong),
        ChallengeDoorExit => RunStep.Of(Descent.ChallengeWins < RunFights.ChallengeRounds ? ChestChallenge : ChestFull),
        _ => InTheDark(),
    };

    /// <summary>A first step of one kind, with its monster, container or variant.</summary>
    public RunStep Build(DungeonStep kind) => new(kind, kind switch
    {
        _ when kind.IsPlainMonster() => -Random.Next(DotCast.FirstMonster, DotCast.LastMonster + 1),
        _ when kind.IsSpecialMonster() => -DotCast.MonsterOf(kind),
        MiniBoss => -DotCast.MiniBoss(Run.Theme, Descent.Floor, Descent.Look),
        Boss => -DotCast.Boss(Run.Theme, Descent.Floor, Descent.Look),
        Container => (long)AnyContainer(),
        _ => Variants(kind) == 0 ? 0 : Random.Next(Variants(kind)) + 1,
    });

    /// <summary>
    /// Monster and Special are drawn further, for strength and from the deck; only Container and
    /// Empty reach the last arm.
    /// </summary>
    RunStep InTheDark() => Chance.Draw((Monster, 35), (Container, 40), (Special, 15), (Empty, 10)) switch
    {
        Monster => AnyMonster(),
        Special => NextSpecial(),
        var kind => Build(kind),
    };

    /// <summary>
    /// A gem raises one weight and so the total: weak monsters are 25 of 100 without it, and 75 of
    /// 150 with WeakerMonster.
    /// </summary>
    RunStep AnyMonster() => Build(Chance.Draw(
        (MonsterWeak, 25 + Added(WeakerMonster, MoreMonsters)), (Monster, 55), (MonsterStrong, 20 + Added(StrongerMonster, MoreMonsters))));

    /// <summary>
    /// The bare weights add up to 100. With MoreHpChests a ChestHP has 20 of 114.
    /// </summary>
    ContainerType AnyContainer() => Chance.Draw(
        (ChestGold, 1), (ChestSilver, 6), (ChestBronze, 11), (Box1, 7), (Box2, 7), (Box3, 7), (Barrel1, 5), (Barrel2, 5), (Barrel3, 5),
        (BuffBarrel, 14), (Corpse1, 7), (Corpse2, 7), (Mimic, 6),
        (ChestHP, 6 + Added(MoreHpChests, MoreChests)), (ChestCurse, 6 + Added(MoreDebuffChests, MoreChests)));

    /// <summary>They come like the cards of a deck, so that one meets them all.</summary>
    RunStep NextSpecial()
    {
        // Shuffled anew only when the last card is gone, so a room can come twice running only
        // where one deck ends and the next begins.
        if (Run.Specials.Count == 0) Run.Specials = [.. specials.Shuffled(Random)];
        var kind = Run.Specials[0];
        Run.Specials.RemoveAt(0);
        return Build(kind);
    }

    int Added(DungeonGemOfFateGenerationEffect effect, int weight) => Gems.Has(effect) ? weight : 0;
}
