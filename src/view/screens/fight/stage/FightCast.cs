namespace KestroGames.Varnquist.View.Components;

/// <summary>Knows as what each of the two who fight is shown: a player, a monster or a companion. It depends on the kind of fight.</summary>
sealed class FightCast(FightSide left, FightSide right, Battle battle, GameModel model, FightScreenProperties opening)
{
    /// <param name="isOver">Nobody is looked up any more.</param>
    public void SetCombatants(Fight fight, bool isOver)
    {
        right.Board.nameText.Rect.LocalScale = Vector3.One;
        right.Turn(isMirrored: false);
        if (fight is not { LeftCombatant: { } one, RightCombatant: { } other }) return;
        bool isDuel = fight.FightType is FightType.PVP or FightType.Battle;
        left.Board.SetClassIcon(isDuel ? one.Class : null, isLeft: true);
        right.Board.SetClassIcon(isDuel ? other.Class : null, isLeft: false);
        ShowLeft(one, fight.FightType, isOver);
        ShowRight(other, fight.FightType, isOver);
    }

    void ShowLeft(Combatant fighter, FightType type, bool isOver)
    {
        switch (type)
        {
            case FightType.Tower or FightType.Shadow when fighter.ID < 1:
                left.ShowCompanion(fighter);
                break;
            case FightType.FortAttack or FightType.FortDefend or FightType.PetsDungeon or FightType.PetsAttack or FightType.FortDefendNoRevenge
                or FightType.Underworld:
            case FightType.GuildPet when fighter.ID != battle.OwnID(model):
                left.ShowMonster(fighter, type, model, opening);
                break;
            default:
                left.ShowPlayer(fighter, battle, model, useFreshData: !isOver);
                break;
        }
    }

    void ShowRight(Combatant fighter, FightType type, bool isOver)
    {
        switch (type)
        {
            case FightType.PVP or FightType.Battle or FightType.Underworld:
                right.ShowPlayer(fighter, battle, model, useFreshData: !isOver);
                break;
            case FightType.FortAttack or FightType.FortDefend or FightType.PetsDungeon or FightType.PetsAttack or FightType.FortDefendNoRevenge
                or FightType.GuildPet:
            case FightType.Tower or FightType.Shadow when fighter.ID != 0:
            case var _ when fighter.Portrait.Mouth < 0:
                right.ShowMonster(fighter, type, model, opening);
                break;
            default:
                bool isDouble = fighter.ID == 0;
                right.ShowPlayer(fighter, battle, model, useFreshData: isDouble && !isOver, withOwnFrame: isDouble);
                break;
        }
    }
}
