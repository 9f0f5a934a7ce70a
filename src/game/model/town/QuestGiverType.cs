/*
 * Numbers the quest givers; QuestGiverHelper lists them and derives content names from the member
 * names, so a rename changes those too.
 */
namespace KestroGames.Varnquist.Models;

public enum QuestGiverType
{
    Orc = 0,
    Farmer = 1,
    Magician = 2,
    QuestGiver = 3,
    Tourist = 4,
    Conan = 5,
    Elf = 6,
    Quebbet = 7,
    Paladin = 8,
    Wizard = 9,
}
