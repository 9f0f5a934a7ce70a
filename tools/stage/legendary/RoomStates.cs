/*
 * Stages moments in the rooms of the dungeon, each as a state named after what it shows. Most go
 * through In, which starts a run, steps through the left door into the wanted room and opens its
 * screen; the chest and the bosses take their own way to the same screen. Some states then press a
 * key or click to get further. Those that need a passing moment of an animation wait for a sign of
 * it and set IsMoment. The run lives in the shared model, so it must stand in the room before
 * ShowRoom.
 */
using static KestroGames.Varnquist.DungeonModel.DungeonStep;

namespace KestroGames.Varnquist.Stage;

/// <summary>The rooms of the legendary dungeon, and what happens in them.</summary>
static class RoomStates
{
    /// <summary>
    /// Taken from the enum member, so a renamed screen type cannot leave these states behind under
    /// an old name.
    /// </summary>
    const string Screen = nameof(ScreenType.DungeonRoom);

    /// <summary>
    /// The theme only sets the scenery's run; the step decides the room. A variant of 0 leaves the
    /// choice of fountain, coffin, spider or wheel open.
    /// </summary>
    static PlayedClient In(PlayedClient client, DungeonStep step, IADungeonType theme = IADungeonType.Treat, int variant = 0) =>
        client.StartRun(theme).InRoom(step, variant).ShowRoom();

    /// <summary>Stops at the first frame in which an element is shown.</summary>
    static void Catch(PlayedClient client, string name)
    {
        // An element that is missing, or that sits below a hidden parent, keeps the wait going;
        // both the find and ActiveInHierarchy have to succeed in the same frame.
        client.Host.Until(() => Main.Root.Find(name) is { ActiveInHierarchy: true }, what: name, look: false);
        client.IsMoment = true;
    }

    /// <summary>
    /// Shows a class's blow by striking at a monster and stopping when the named image appears.
    /// </summary>
    static void Attack(PlayedClient client, Class own, string shown)
    {
        // Has to come before In: StartRun logs a hero in only when there is no connection, and
        // that one would not have the class asked for.
        client.Enter(own, level: RunPlay.Level);
        Catch(In(client, Monster).Choose(Key.Left), shown);
    }

    /// <summary>
    /// A method called Monster would hide the step of that name, which comes in through the static
    /// using, and In(client, Monster) would no longer compile. The same holds for Nothing and the
    /// step Empty.
    /// </summary>
    [State(Screen, "monster")] static void AMonster(PlayedClient client) => In(client, Monster, IADungeonType.Cthulhu);
    [State(Screen, "sword")] static void Sword(PlayedClient client) => Attack(client, Class.Warrior, "hitImage");
    [State(Screen, "staff")] static void Staff(PlayedClient client) => Attack(client, Class.Mage, "mageProjectileImage");
    [State(Screen, "bow")] static void Bow(PlayedClient client) => Attack(client, Class.Scout, "projectileImage");
    [State(Screen, "second dagger")] static void Dagger(PlayedClient client) => Attack(client, Class.Assassin, "playerSecondWeaponImage");
    /// <summary>
    /// Goes round In, because a container is asked for by its type through the other InRoom and not
    /// by a step.
    /// </summary>
    [State(Screen, "chest")] static void Chest(PlayedClient client) => client.StartRun(IADungeonType.DragonTemple).InRoom(ContainerType.ChestGold).ShowRoom();
    [State(Screen, "empty")] static void Nothing(PlayedClient client) => In(client, Empty, IADungeonType.Birthday);
    [State(Screen, "fountain")] static void Fountain(PlayedClient client) => In(client, Special_Life_Fountain, IADungeonType.Holiday);
    [State(Screen, "hole")] static void Hole(PlayedClient client) => In(client, Special_Hole);
    [State(Screen, "souls")] static void Souls(PlayedClient client) => In(client, Special_Souls, IADungeonType.MMO);
    [State(Screen, "lava")] static void Lava(PlayedClient client) => In(client, Special_Lava, IADungeonType.Wizard);
    [State(Screen, "water")] static void Water(PlayedClient client) => In(client, Special_Water).Host.Run(seconds: 1);
    /// <summary>
    /// The variant is named here because 0 could also give a coffin that is not locked.
    /// </summary>
    [State(Screen, "locked coffin")] static void Coffin(PlayedClient client) => In(client, Special_Grave, variant: DotRules.LockedGrave);
    [State(Screen, "spider")] static void Spider(PlayedClient client) => In(client, Special_Spider, IADungeonType.Wizard, variant: 3);
    [State(Screen, "wheel")] static void Wheel(PlayedClient client) => In(client, Special_Wheel, IADungeonType.Vevuzu);
    [State(Screen, "pigs")] static void Pigs(PlayedClient client) => In(client, Special_Pigs, IADungeonType.Wizard);
    [State(Screen, "mishaps for sale")] static void Mishaps(PlayedClient client) => In(client, Special_DebuffMerchant).Choose(Key.Left);
    [State(Screen, "walking past the merchant")] static void Leaving(PlayedClient client) => In(client, Special_Merchant).Choose(Key.Right);

    /// <summary>
    /// Two stages: the left key is pressed once the room offers its choices, and the click then
    /// picks among the goods.
    /// </summary>
    [State(Screen, "blessings for sale")]
    static void Blessings(PlayedClient client) => In(client, Special_Merchant, IADungeonType.Wizard).Choose(Key.Left).Click("merchantBuff");

    [State(Screen, "choosing a hand")]
    static void Hands(PlayedClient client) => In(client, Special_Rock_Paper_Scissors).Choose(Key.Left).Click("hand2");

    [State(Screen, "his hand")]
    static void HisHand(PlayedClient client)
    {
        // Carries on from the state before, with the hand already chosen.
        Hands(client);
        client.Host.Click(RoomPlay.Room!.Object.Find("continueButton")!);
        Catch(client, "overlay3");
        // Catch stops at the very first frame of the overlay; 0.4 seconds more let it get further
        // before the state ends.
        client.Host.Run(seconds: 0.4);
    }

    [State(Screen, "boss fight")]
    static void BossFight(PlayedClient client)
    {
        // The key starts the fight, and the wait runs until the monster's weapon is shown; a short
        // 0.08 seconds follow, so that the blow is under way.
        Catch(AtBoss(client, room: 25).Choose(Key.Up), "monsterWeaponImage");
        client.Host.Run(seconds: 0.08);
    }

    [State(Screen, "leaving the last boss")]
    static void LeavingBoss(PlayedClient client)
    {
        // A scale that the scenery must pass before the zoom counts as seen.
        const float WellOnTheWay = 1.6f;
        AtBoss(client, room: 100).Choose(Key.Up);
        // First the model must report the room as completed, then the scenery must grow past 1.6.
        // Room is null once another screen is current, so the second wait has to end while the
        // room is still shown.
        client.Host.Until(() => PlayedClient.Model.Dungeons.Status == DungeonStatus.RoomCompleted, what: "the prize", look: false);
        client.Host.Until(() => RoomPlay.Room!.Scenery.Rect.LocalScale.X > WellOnTheWay, what: "the closing zoom", look: false);
        client.IsMoment = true;
    }

    /// <summary>
    /// Names no step, since the number of the room decides what waits there. For room 25, AtRoom
    /// sets 24, and going left leads into 25.
    /// </summary>
    static PlayedClient AtBoss(PlayedClient client, int room) =>
        client.StartRun(IADungeonType.Vevuzu).AtRoom(room).Interact(DungeonInteractionType.GoLeft).ShowRoom();
}
