/*
 * Shows the hydra that the guild's pet can fight, with its life and class, and offers the fight
 * once the player may still fight today. Without a pet the tile keeps the hydra's picture but goes
 * idle with the requirement as its text.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The hydra that the guild's pet is to fight.</summary>
public sealed class GuildActionPetTileView : GuildActionTileView
{
    [Bound] ProgressBar lifeBar = null!;
    [Bound] Image hydraClassIcon = null!;

    protected override void Show(Guild guild)
    {
        bool hasPet = guild.CanHaveGuildPet && guild.PetID > 0;
        // Both are set on each call, because SetData does not reset them and they would otherwise
        // survive from the previous guild.
        lifeBar.Object.Active = hydraClassIcon.Object.Active = hasPet;
        ShowMonster(guild.HydraID);
        if (!hasPet)
        {
            ShowIdle(Words("guild_action_pet_requirement"));
            return;
        }
        ShowLife(lifeBar, guild.HydraLifePercent);
        hydraClassIcon.Sprite = ContentManager.GetContent<PlayerIconSprites>()!.GetClassIconSprite(guild.CurrentHydraClass, large: true);
        hydraClassIcon.Get<ToolTip>()!.ToolTipTextID = CharacterLocaHelper.GetClassNameTextID(guild.CurrentHydraClass);
        if (Model.Players.Own.CanFightHydraToday) ShowOffer(NameOf(guild.HydraID), "guild_action_fight", () => new EnterGuildPetsCommand());
        else ShowDone(NameOf(guild.HydraID), "until_tomorrow");
    }
}
