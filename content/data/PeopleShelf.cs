/*
 * Puts the pictures of people: quest givers, the registration and prestart screens, the character
 * screen, portraits with their frames and backs, and the icons of classes and folk. Most bundle
 * names end in Q, while portraits, frames and icons go without it and are put with twin off. Lists
 * follow class order, the Race enum or counts held by other classes, so the order and names there
 * decide which picture lands where.
 */
namespace KestroGames.Content;

sealed class PeopleShelf : Shelf
{
    const int SpecialPortraits = 60;

    /// <summary>
    /// The order matters: position plus one is the number of the class picture, so Warrior takes
    /// "classicon/1" and Paladin "classicon/11". An insertion in the middle would shift the
    /// pictures of all that follow.
    /// </summary>
    static readonly string[] Classes =
    [
        "Warrior", "Mage", "Scout", "Assassin", "Warlock", "Berserker", "DemonHunter", "Druid", "Bard", "Necromancer", "Paladin"
    ];

    public override void Fill()
    {
        foreach (string name in QuestGivers.Names) Put($"tavern/questgivers/{name}{Q}", $"{name}{Q}", Rest($"questgiver/{name}"));
        Put($"registration/registrationclasssprites{Q}", $"registrationclasssprites{Q}",
            Rest("registration", new { CharacterSprite = Arts("hero", ClassFigures.Count) }));
        // The three prestart bundles are filled separately but share pictures: the world gate is
        // the background of two, and one board serves as both GateTimer and Machine.
        Put($"prestart/prestartcommonassets{Q}", Data(new
        {
            Brannock = Art("shop/brannocknormalsprite"), Quibbet = Art("shop/quibbetnormalsprite"),
            FrameLeft = Art("stage/curtain/left"), FrameRight = Art("stage/curtain/right")
        }));
        Put($"prestart/prestartingameassets{Q}", Data(new
        {
            Background = Art("place/worldgate"), GateTimer = Art("prestart/board"),
            GateTimerPortrait = Art("prestart/board/portrait")
        }));
        Put($"prestart/prestartoverlayassets{Q}",
            Data(new { Background = Art("place/worldgate"), Machine = Art("prestart/board"), Lights = Art("prestart/lights") }));
        // The four tab fields hold the same tabs in the same order and differ only in state.
        Put($"characteruisprites{Q}", $"CharacterUiSprites{Q}", Data(new
        {
            CharacterTabs = Tabs("normal"), CharacterTabsHover = Tabs("hover"), CharacterTabsSelected = Tabs("selected"),
            CharacterTabsSelectedNoHover = Tabs("selectednohover"),
            InfoContainer = Art("panel/recess"), ButtonPanelNormal = Art("panel/row/chosen"),
            InfoContainerInactive = Art("panel/row/odd"), ContainerInfoSmall = Art("panel/slot/common"),
            ContainerInfoSmallInactive = Art("panel/slot/off"),
        }));
        Put($"companionsprites{Q}", Rest("companion"));
        Put($"characterclassoverlay{Q}", $"CharacterClassOverlay{Q}", Rest("classoverlay"));
        foreach (int number in Range(1, SpecialPortraits)) Put($"portraits/special/special{number}", Art($"special/{number}"), twin: false);
        Put("framesprites/none_frame", Art("sheet/noframe"), twin: false);
        foreach (string frame in PortraitSurroundings.Frames) Put($"framesprites/{frame}_frame", Art($"portraitframe/{frame}"), twin: false);
        // An empty Q gives two bundles, "portraitbg" and "portraitbg_small", the latter from the
        // pictures under "/small". With any other Q there is one, named with that suffix and made
        // from the pictures without a size.
        foreach (var (suffix, size) in Q == "" ? [("", ""), ("_small", "/small")] : new[] { (Q, "") })
        {
            Put($"portraits/bg/portraitbg{suffix}", $"portraitbg{suffix}",
                Data(new
                {
                    GtGold = Art($"portraitback/gold{size}"),
                    GtSilver = Art($"portraitback/silver{size}"),
                    GtBronze = Art($"portraitback/bronze{size}")
                }));
        }
        // ClassIcons pairs each class name with three pictures of its number. FolkIcons takes its
        // names straight from the Race enum, so a new or renamed member needs pictures under
        // "folk/" with exactly that name.
        Put("playericonsprites", Data(new
        {
            ClassIcons = Classes.Select((name, index) => new
            {
                CharacterClass = name, ClassIcon = Art($"classicon/{index + 1}"), ClassIconLarge = Art($"classicon/{index + 1}/large"),
                ClassFace = Art($"classicon/{index + 1}/face"),
            }),
            FolkIcons = Enum.GetNames<Race>().Select(race => new { Folk = race, Female = Art($"folk/{race}/female"), Male = Art($"folk/{race}/male") }),
            GoodMountSprites = Arts("mount/good", 4),
            EvilMountSprites = Arts("mount/evil", 4),
        }), twin: false);
    }
    /// <summary>
    /// The state comes after the number in the path, as in "companiontab/1/hover", so the paths are
    /// spelled out one by one.
    /// </summary>
    static ArtsRecipe Tabs(string state) => Arts(Range(1, CompanionTabs.Count).Select(number => $"companiontab/{number}/{state}"));
}
