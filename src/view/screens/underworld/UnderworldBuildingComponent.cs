/*
 * Shows one building in the underworld scene and handles what happens when it is used. Level,
 * picture, size and name are read from the model and the two helpers through BuildingType, so that
 * must be set before anything else is asked for. SetBuildingInfo fills the info box with either
 * the build time or the store. Use either harvests the store through a gather command or opens the
 * info dialog, and GetToolTipText tells the same store in words.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>One of the ten buildings of the underworld.</summary>
public sealed class UnderworldBuildingComponent : ABuildingComponent
{
    /// <summary>From this level on the gold pit shows its store while it is being upgraded.</summary>
    const int DeepPit = 25;

    public UnderworldBuildingType BuildingType { get; set; }

    public override int ModelLevel => Underworld.GetBuildingLevel(BuildingType);
    public override bool IsBuilding => Underworld.BuildIndex == BuildingType;

    protected override Vector2 OriginalSpriteSize => UnderworldContentHelper.GetBuildingSpriteSize(BuildingType);
    protected override string NameTextID => UnderworldLocaHelper.GetBuildingNameTextID(BuildingType);

    static Underworld Underworld => GameModel.Underworld;

    public override ContentIdentifier GetPicture(int level) => UnderworldContentHelper.GetBuildingIdentifier(level, BuildingType);

    public override void SetBuildingInfo()
    {
        var own = Underworld;
        // Set before the early return below, so the upgrade hint is also right while this building
        // is being built.
        InfoBox.UpgradePossible = Restrictions.CanUpgradeBuilding(own, GameModel.Players.Own, BuildingType);
        if (IsBuilding)
        {
            InfoBox.SetTimeProgress(Tool.Hammer, own.BuildTimePassed, own.BuildDuration);
            return;
        }
        // A building of level 0 is treated as None and lands in the default case, so it shows no
        // store.
        switch (ModelLevel > 0 ? BuildingType : UnderworldBuildingType.None)
        {
            case UnderworldBuildingType.TimeMachine: InfoBox.SetProgress(Tool.None, own.AdventureTimeInStore, own.AdventureTimeInStoreMax); break;
            case UnderworldBuildingType.SoulExtractor: InfoBox.SetProgress(Tool.Scythe, own.SoulsInStoreCalculated, own.SoulsInStoreMax); break;
            case UnderworldBuildingType.GoldPit: InfoBox.SetProgress(Tool.Pickaxe, own.GoldInStoreCalculated, own.GoldInStoreMax, isGold: true); break;
            default: InfoBox.InProgress = false; break;
        }
    }

    protected override void Use()
    {
        // The time machine is never harvested from here, even when it could be gathered. Its
        // dialog has the button for that.
        if (BuildingType == UnderworldBuildingType.TimeMachine || !Underworld.CanGather(BuildingType))
        {
            // The notice about the full storage comes in addition to the dialog, not instead of
            // it.
            if (Underworld.StorageFull(BuildingType)) DisplayStorageFull();
            new OpenUnderworldBuildingInfoDialogCommand(BuildingType, Level).Execute();
        }
        else if (BuildingType == UnderworldBuildingType.GoldPit)
        {
            // During a gold event the announced sum is read from a separate property, so that the
            // text agrees with the event.
            long coins = GameModel.Tavern.IsGoldEvent ? Underworld.GoldInStoreCalculatedGoldEvent : Underworld.GoldInStoreCalculated;
            Harvest(new UnderworldGatherCommand(BuildingType), "sounds/underworld/harvest_gold",
                ResourceLocaHelper.LocalizeCoinsIconFirst(coins, showSilver: false));
        }
        else
        {
            // Only what still fits is announced: with 500 souls in store, a maximum of 1000 and
            // 700 already owned, it is 300.
            long souls = Math.Min(Underworld.SoulsInStoreCalculated, Underworld.SoulsMax - GameModel.Ressources.Souls);
            if (GameModel.Tavern.IsUnderworldEvent) souls *= SpecialEventProvider.GetSubEventMultiplicator(SpecialSubEvent.Underworld);
            Harvest(new UnderworldGatherCommand(BuildingType), "sounds/underworld/harvest_souls", ResourceLocaHelper.LocalizeSouls(souls));
        }
    }

    protected override string GetToolTipText()
    {
        var own = Underworld;
        // While a building is being upgraded its store is left out of the tooltip, except for a
        // gold pit of level 25 or more. The info box shows the build time in both cases.
        bool isAtWork = Level > 0 && (!IsBuilding || (BuildingType == UnderworldBuildingType.GoldPit && Level >= DeepPit));
        // None stands for a building that is not at work and leads to the plain state text. The
        // gold store is counted in coins, so both of its figures are divided by CoinsPerGold for
        // the text.
        return (isAtWork ? BuildingType : UnderworldBuildingType.None) switch
        {
            UnderworldBuildingType.GoldPit =>
                TellStore("fort_building_popup_harvesting_gold", TextIcons.IconGold,
                    own.GoldInStoreCalculated / Resources.CoinsPerGold, own.GoldInStoreMax / Resources.CoinsPerGold),
            UnderworldBuildingType.SoulExtractor =>
                TellStore("fort_building_popup_harvesting_souls", TextIcons.IconSouls, own.SoulsInStoreCalculated, own.SoulsInStoreMax),
            UnderworldBuildingType.TimeMachine =>
                $"{TellState()}\n{LocaProvider.Localize("thirst_for_adventure_caption", $"{own.AdventureTimeInStore} / {own.AdventureTimeInStoreMax}")}",
            _ => TellState(),
        };
    }
}
