/*
 * Pairs each pet of an element with a body to draw, a coat colour and the things it wears. Breeds
 * picks a list of twenty by the pet's element, and a place in that list stands for one pet, so
 * moving an entry gives its looks to another name. Ordinary bodies such as Cat or Snail serve
 * several elements and differ by coat and props, while the last two entries of each list use
 * bodies found nowhere else in the table. Water has no arm of its own and falls to the default
 * one. The property builds its list anew at each reading.
 */
namespace KestroGames.Content;

// The hundred pets.
partial class Pet
{
    /// <summary>
    /// Body and Props are drawing methods bound to the pet whose Breeds was read, so they paint
    /// with that pet's element and colours. A breed listed without props gets an empty array, not
    /// null. Props are worn in the order given, later ones over earlier ones: the Fire cat puts on
    /// its hat, then its medal. A prop finds its place through the face that the body stored, so
    /// the body has to be drawn first.
    /// </summary>
    sealed record Breed(Action Body, uint Coat, params Action[] Props);

    /// <summary>In the order of their names: fourteen common pets, four rare and two epic ones.</summary>
    Breed[] Breeds => element switch
    {
        Element.Shadow =>
        [
            new(Cat, 0x7A62C0), new(Bat, 0x8068B8), new(Ghost, 0xF0EAFF, Worried), new(Spider, 0x8070B0), new(Owl, 0x6466A8, Spectacles),
            new(Mushroom, 0x7A48C0), new(Snail, 0xA08CD0, Sleepy), new(Angler, 0x46589A), new(Raven, 0x484468, Cross), new(Mouse, 0x9088A8, EyePatch),
            new(Imp, 0xA058B4, Cross), new(Jellyfish, 0xC060C8), new(Mole, 0x5A5470, Sunglasses), new(Lamb, 0xB8A8D8, Sleepy),
            new(Moon, 0xF0E4A8, Sleepy), new(Casket, 0x6A48A0, Cross), new(Moth, 0x5A4C9A, Medal), new(Serpent, 0x4E8A9A, Turban),
            new(Dragon, 0x7A48B0), new(ThreeHeadedHound, 0x585080),
        ],
        Element.Light =>
        [
            new(Chick, 0xFFE070), new(Bee, 0xF8C838), new(Candle, 0xFFE8C0), new(Lamb, 0xF6D0B8, BellCollar), new(Starfish, 0xFFC040),
            new(Rabbit, 0xFFF4E8, BowTie), new(Hatchling, 0xFFC838, Worried), new(Fish, 0xFFA838), new(Giraffe, 0xF6CC68), new(Cloud, 0xFFFFFF),
            new(Moth, 0xFFF0DC), new(Hound, 0xF0C078, PartyHat), new(Caterpillar, 0xE8F070, Spectacles), new(Piglet, 0xFFC0C0, Halo),
            new(Peacock, 0x38A0C0, Crown), new(Clam, 0xF8C8D8, Crown), new(Seahorse, 0xFFD870, Halo), new(Elephant, 0xF8F0F0, Turban),
            new(Unicorn, 0xFFF4F8), new(Lion, 0xF8CC68, Crown),
        ],
        Element.Earth =>
        [
            new(Hedgehog, 0xC89868), new(Mole, 0x7A6458, Bucket), new(Mushroom, 0xE04838), new(Squirrel, 0xC87038), new(Turnip, 0xB050A0, Cross),
            new(Tortoise, 0x98B858, Sleepy), new(Caterpillar, 0x88C848), new(Cactus, 0x58A858), new(Piglet, 0xB08060, ChefsHat), new(Frog, 0x98884A, Sleepy),
            new(Beetle, 0x5A9A78), new(Rabbit, 0xB88858, Scarf), new(Snail, 0xD0B880, Moustache), new(Owl, 0xA07448, Cross),
            new(Chameleon, 0x48C088, Sleepy), new(Bear, 0x96603A, Crown), new(Saurian, 0x80A840, TopHat), new(Fox, 0x8A9A58, WizardsHat),
            new(Stag, 0xB87848), new(Mammoth, 0x94603C),
        ],
        Element.Fire =>
        [
            new(Fox, 0xF07830), new(Kettle, 0xD84838), new(Scorpion, 0xE05838, Cross), new(Pumpkin, 0xF89030), new(Volcano, 0x9A7064, Cross),
            new(Crab, 0xF06048, ChefsHat), new(Imp, 0xE84838), new(Chick, 0xF08C34, Sunglasses), new(Newt, 0x4A3C48), new(Hedgehog, 0xE8B080, Worried),
            new(Bat, 0xD05040, Dummy), new(Puffer, 0xF8A838, Cross), new(Hound, 0xC86840, Bucket), new(Bee, 0xF87828, Cross),
            new(Wader, 0xFF8890, Crown), new(Saurian, 0xE05030, Crown), new(Cat, 0xF8A048, WizardsHat, Medal), new(Beetle, 0xE04838, Moustache),
            new(Phoenix, 0xE84030), new(Hydra, 0xD84838),
        ],
        _ =>
        [
            new(Duck, 0xFFD840), new(Whale, 0x4888D0), new(Crab, 0x48A8C0, EyePatch), new(Penguin, 0x3A5080, BowTie), new(Jellyfish, 0x70C0F0, Bow),
            new(Frog, 0x48C0A0), new(Seal, 0x90A8C8), new(Cloud, 0x88A0C8, Worried), new(Seahorse, 0x40B8B0), new(Newt, 0xF8B0C0),
            new(Snowman, 0xF4FAFF, Scarf, FlowerPot), new(Fish, 0x3880D8), new(Elephant, 0x80B0E0, Nightcap), new(Puffer, 0x68C0D8, Dummy),
            new(Shark, 0x6890B8, TopHat), new(Tortoise, 0x58C0B0, Crown), new(Wader, 0x88B0E8, TopHat), new(Bear, 0xF0F8FF, Crown),
            new(Leviathan, 0x38A8A8), new(Kraken, 0x4078D0, Crown),
        ],
    };
}
