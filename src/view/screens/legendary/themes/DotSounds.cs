/*
 * Turns what happens in the dungeon into paths of sounds and hands them to the sound player. Most
 * effects go through Play, which puts the folder in front and asks for a single instance; the gate
 * and the drink lie elsewhere and go to the player directly. The sounds of foes split on whether
 * it is a boss of a named theme: such a boss has recordings by its number, the others by enemy
 * type. The narrator's lines go through PlayVoiceAction instead.
 */
using static KestroGames.Varnquist.DungeonModel.ContainerType;
using static KestroGames.Varnquist.DungeonModel.DungeonStep;

namespace KestroGames.Varnquist.View.Components;

/// <summary>Chooses the sounds of the legendary dungeon.</summary>
public static partial class DotSounds
{
    /// <summary>
    /// Callers of Play leave this out. GetBossBundle and GetTrapSound return paths that already
    /// hold it, so those must not go through Play, which would put it in front twice.
    /// </summary>
    const string Folder = "sounds/dot/";
    const float MonsterVolume = 0.75f, LowestMonsterPitch = 0.9f;

    /// <summary>An effect of the dungeon that never overlaps with itself.</summary>
    /// <param name="name">Such as "door/door_locked".</param>
    public static void Play(string name, float volume = 1, float pitch = 1, bool restart = false) =>
        SoundPlayer.LoadAndPlay(Folder + name, SoundType.Effect, volume, singleInstance: true, restart, pitch);

    public static void PlayGate() => SoundPlayer.LoadAndPlay("sounds/misc/dungeon_gate", volume: 0.3f);

    /// <summary>
    /// A theme that is not listed gets the halloween jingle.
    /// </summary>
    public static string GetLegendaryJingle(IADungeonType dungeonType) => "sounds/jingles/jingle_" + dungeonType switch
    {
        IADungeonType.Vevuzu or IADungeonType.MMO => "xmas",
        IADungeonType.Wizard or IADungeonType.DragonTemple => "easter",
        IADungeonType.Birthday or IADungeonType.Holiday => "birthday",
        _ => "halloween",
    };

    // ---- foes

    public static string GetBossBundle(IADungeonType dungeonType) => Folder + BossFolder(dungeonType);

    public static void PlayBossIntro(IADungeonType dungeonType, int monsterID)
    {
        // Without a named theme there is no intro at all, whereas hit and death fall back on the
        // sounds by enemy type.
        if (IsTheme(dungeonType)) Play(BossSound(dungeonType, "intro", monsterID));
    }

    public static void PlayMonsterHit(int monsterID, DungeonEnemyType enemyType, IADungeonType dungeonType)
    {
        // A boss without a named theme ends up with "monster/enemy_monster_hit", since NameOf
        // turns Boss into "monster". The random volume and pitch below keep repeated hits from
        // sounding identical.
        if (enemyType != DungeonEnemyType.Boss || !IsTheme(dungeonType)) PlayMonster(enemyType, "hit");
        else Play(BossSound(dungeonType, "hit", monsterID), Rand.Shared.Range(0.95f, 1), Rand.Shared.Range(LowestMonsterPitch, 1));
    }

    public static void PlayMonsterDead(int monsterID, DungeonEnemyType enemyType, IADungeonType dungeonType)
    {
        if (enemyType != DungeonEnemyType.Boss || !IsTheme(dungeonType)) PlayMonster(enemyType, "death");
        else Play(BossSound(dungeonType, "death", monsterID));
    }

    public static void PlayFleeSucceededSound(Gender characterGender) => Play("flee/flee_succeeded_" + NameOf(characterGender), 0.8f, restart: true);
    public static void PlayFleeFailedSound(Gender characterGender) => Play("flee/flee_failed_" + NameOf(characterGender), 0.9f, restart: true);

    /// <summary>
    /// A black warrior that is hit gives "monster/enemy_black_warrior_hit" at volume 0.75; only the
    /// pixie plays at 1.
    /// </summary>
    static void PlayMonster(DungeonEnemyType type, string occasion) =>
        Play($"monster/enemy_{NameOf(type)}_{occasion}", type == DungeonEnemyType.Pixie ? 1 : MonsterVolume, Rand.Shared.Range(LowestMonsterPitch, 1));

    /// <summary>
    /// An empty name marks a type without a theme of its own. The boss methods and BossFolder rely
    /// on this.
    /// </summary>
    static bool IsTheme(IADungeonType type) => DotTools.GetName(type) != "";
    /// <summary>
    /// Treat shares the "diablo" folder with the types that have no name.
    /// </summary>
    static string BossFolder(IADungeonType type) => "boss/" + (IsTheme(type) && type != IADungeonType.Treat ? DotTools.GetName(type) : "diablo");

    /// <summary>
    /// The intro of monster 12 in Treat becomes "boss/diablo/boss_intro_12". The invariant culture
    /// keeps the number the same whatever the device's language.
    /// </summary>
    static string BossSound(IADungeonType type, string occasion, int monsterID) =>
        string.Create(CultureInfo.InvariantCulture, $"{BossFolder(type)}/boss_{occasion}_{monsterID}");

    static string NameOf(Gender gender) => gender == Gender.Female ? "female" : "male";

    /// <summary>
    /// The result becomes part of a path, so it has to match the recordings. Lower-casing the
    /// enum's name would lose the underscore of "black_warrior" and keep the spelling of Deamon,
    /// hence their own arms. A value the enum does not define has no name and becomes "monster".
    /// </summary>
    static string NameOf(DungeonEnemyType type) => type switch
    {
        DungeonEnemyType.BlackWarrior => "black_warrior",
        DungeonEnemyType.Deamon => "demon",
        DungeonEnemyType.Generic or DungeonEnemyType.Boss or DungeonEnemyType.None => "monster",
        _ => Enum.GetName(type)?.ToLowerInvariant() ?? "monster",
    };

    // ---- doors, traps, containers

    /// <returns>Whether a sound began that the door should wait for.</returns>
    public static bool PlayUnlockDoor(DungeonStep doorType, bool crowbarBuffUsed)
    {
        const float Volume = 0.7f;
        // With effects off nothing will be heard, so the door has nothing to wait for.
        if (!SoundPlayer.CanPlaySoundGroup(SoundType.Effect)) return false;
        // The crowbar goes before the kind of door: it breaks the door with the sound of a
        // container, a little lower, and the door does not wait for it.
        if (crowbarBuffUsed)
        {
            Play("container/container_break", pitch: 0.85f);
            return false;
        }
        switch (doorType)
        {
            case DoorLocked or DoorLockedEpic: Play("door/door_unlock", Volume); break;
            case DoorLockedDouble: Play("door/door_unlock_doublelocked", Volume); break;
            case DoorHP: Play("door/door_unlock_sacrifice", Volume); break;
            case WheelOfFortuneDoor: Play("door/door_unlock_wheel", Volume); break;
            // The range rests on the order in which the enum declares its steps: one inserted
            // between these two would sound like a hungry door as well.
            case >= HungryDoorWood and <= HungryDoorHourglass: Play("door/door_unlock_hungry"); break;
            default: return false;
        }
        return true;
    }

    public static void PlayOpenDoor(DungeonStep doorType)
    {
        // The boss test comes first, so metal wins over stone and wood.
        if (DotTools.HasBoss(doorType)) Play("door/door_open_metal", pitch: 0.7f);
        else Play(doorType == DoorHP ? "door/door_open_stone" : "door/door_open_wood", 0.8f, Rand.Shared.Range(0.95f, 1.05f));
    }

    /// <summary>The whole path; empty, which plays nothing, for no trap. Both kinds of spear sound alike.</summary>
    public static string GetTrapSound(DungeonTrap type) => type is < DungeonTrap.Spear or > DungeonTrap.Shark
        ? ""
        : string.Create(CultureInfo.InvariantCulture, $"{Folder}trap/trap_{(int)(type == DungeonTrap.Spear ? DungeonTrap.Woodspear : type):00}");

    public static void PlayContainerSound(ContainerType type)
    {
        // There is no default arm, so a type that is not listed stays silent. Box3 sounds like a
        // barrel that breaks, not like the other boxes.
        switch (type)
        {
            case ChestBronze or ChestSilver or ChestGold or ChestHP or ChestCurse or ChestChallenge: Play("container/container_chest"); break;
            case Box1 or Box2: Play("container/container_box"); break;
            case Box3 or Barrel1 or Barrel2 or Barrel3: Play("container/container_break"); break;
            case Corpse1 or Corpse2: Play("container/container_corpse"); break;
            case ChestFull: Play("container/container_fullchest"); break;
            case BuffBarrel: SoundPlayer.LoadAndPlay("sounds/misc/drink", singleInstance: true); break;
        }
    }

    // ---- the narrator

    /// <summary>A special room has recordings of its own; any other step gets that of the line given.</summary>
    public static void PlayRoomSounds(DungeonStep step, DotVoiceInfo? info)
    {
        // These two stay without narration, even when a line is given.
        if (step is Special_Hole or Special_Water) return;
        if (!step.IsSpecialRoom() && step != Special)
        {
            info?.Play();
            return;
        }
        // The last arm uses the step's own name: Special_Narrator gives "special_narrator" in the
        // bundle "dot/special_narrator". Renaming such an enum member therefore changes which
        // recording is looked for.
        string stem = step switch
        {
            Special_Merchant => "special_shop",
            Special_DebuffMerchant => "special_shopdebuff",
            Special_MariachiBand => "special_mariachi",
            _ => step.ToString().ToLowerInvariant(),
        };
        new PlayVoiceAction("dot/" + stem, stem).Execute();
    }
}
