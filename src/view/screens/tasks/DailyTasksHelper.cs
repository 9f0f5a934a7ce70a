/*
 * Turns a kind of task into the text, icon and click action for the notice board.
 * GetTaskDescription treats gold, pet feeding and salvage tasks itself and leaves the others to
 * Demand, and each description carries progress in brackets. Icons and destinations come from
 * TaskPlaces. Several kinds are recognised by a range of TaskType values and turned into an index
 * by subtraction, so the order within those ranges must be kept.
 */
using static KestroGames.Varnquist.Models.TaskType;

namespace KestroGames.Varnquist.View.Components;

/// <summary>What the notice board says of each kind of task, and where it sends the player.</summary>
public static partial class DailyTasksHelper
{
    public static readonly IReadOnlyList<TaskType> TasksWithoutActions = [None, AdventCalendarNormal];

    public static string GetTaskDescription(TaskType type, long required, long current)
    {
        string id = type.ToTaskLocaKeyID();
        string count = required.ToNumberString();
        string progress = GetProgressText(required, current);
        switch (type)
        {
            // Gold is written as coins on both sides of the progress, so the plain progress text
            // made above isn't used here.
            case SpentGoldShops or SpentGoldAttributes or EarnGoldCityGuard or EarnGoldSell or EarnGoldGoldMine or EarnGoldNormal or EarnExpeditionGold:
                string coins = ResourceLocaHelper.LocalizeCoinsNoIcon(required);
                return $"{LocaProvider.Localize(id, coins)} {Progress(ResourceLocaHelper.LocalizeCoinsNoIcon(current), coins)}";
            // The distance from PetsFeedShadow is taken as the PetType, so the feeding tasks must
            // follow the order of the pets.
            case >= PetsFeedShadow and <= PetsFeedWater:
                string feeding = LocaProvider.Localize("task_feed_pet_type", count, PetsLocaHelper.GetPetTabName((PetType)(type - PetsFeedShadow)));
                return $"{feeding} {Progress(current.ToNumberString(), required.ToString(CultureInfo.InvariantCulture))}";
            // Here the progress stands in the middle, followed by a second text of its own.
            case SmithSalvageNormal:
                return $"{LocaProvider.Localize(id, count)} {progress} {LocaProvider.Localize("blacksmith_special_weapons_count")}";
            default:
                return $"{Demand(type, count)} {progress}";
        }
    }

    public static string GetProgressText(long required, long current) => Progress(current.ToNumberString(), required.ToNumberString());

    /// <summary>The name of a task event, and how long it still runs.</summary>
    public static string SetActiveEventText(DailyTaskTierType eventType, string durationText)
    {
        // Other events are looked up by number: a type with value 3 reads daily_event_3.
        string name = eventType switch
        {
            DailyTaskTierType.Summer => "event_name_summer",
            DailyTaskTierType.EggHunt => "event_name_egghunt",
            _ => $"daily_event_{(int)eventType}",
        };
        return $"{LocaProvider.Localize(name)} {LocaProvider.Localize("daily_event_reset", durationText.MakeYellow())}";
    }

    /// <summary>
    /// The way is looked up when the action runs, not when it is made, so it follows the model as
    /// it is at the click. A task with no way does nothing.
    /// </summary>
    public static Action GetTaskTypeAction(GameModel model, TaskType type) => () => TaskPlaces.WayTo(model, type)?.Execute();

    /// <summary>A task that is done nowhere in particular leaves the picture as it is.</summary>
    public static void SetTaskIcon(TaskType type, Image image) => image.Sprite = TaskPlaces.IconOf(type) ?? image.Sprite;

    /// <summary>
    /// With 3 of 10 done this gives (3/10), the 3 in yellow.
    /// </summary>
    static string Progress(string current, string required) => $"({current.MakeYellow()}/{required})";

    /// <summary>
    /// The arms are tried from the top, ranges before single kinds. Locations count from 1 in their
    /// text keys, so AdventureLocationID1 gives location_1 and the value three above it location_4.
    /// The four kinds named near the end have texts that take no count; whatever is left gets its
    /// own key with the count.
    /// </summary>
    static string Demand(TaskType type, string count) => type switch
    {
        >= AttributeStrenght and <= AttributeInt => LocaProvider.Localize("task_character_attributes", count, Attribute(type - AttributeStrenght)),
        >= MagicShopBuyDrinkPotionStr and <= MagicShopBuyDrinkPotionInt =>
            LocaProvider.Localize("task_consume_main_attribute_potion", count, Attribute(type - MagicShopBuyDrinkPotionStr)),
        >= AdventureLocationID1 and <= AdventureLocationID21 =>
            LocaProvider.Localize("task_questgiver", count, LocaProvider.Localize($"location_{type - AdventureLocationID1 + 1}")),
        _ when type.ToOpponentClass() is { } opponent =>
            LocaProvider.Localize("task_fights_against_class", count, CharacterLocaHelper.LocalizeClassName(opponent)),
        MushroomDealerBuy or GroupJoinFound or BuyMount or BuyWeapon => LocaProvider.Localize(type.ToTaskLocaKeyID()),
        _ => LocaProvider.Localize(type.ToTaskLocaKeyID(), count),
    };

    /// <summary>
    /// The index counts from 0 at the first type of a range, so each range must run in the order of
    /// AttributeType.
    /// </summary>
    static string Attribute(int index) => AttributeLocaHelper.GetAttributeText((AttributeType)index);
}
