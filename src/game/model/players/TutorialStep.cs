/*
 * Numbers the stages of the tutorial, with -1 for being outside it. The numbers have gaps, such as
 * 2 and 12 to 18, so adding one does not always give a valid step.
 */
namespace KestroGames.Varnquist.Models;

public enum TutorialStep
{
    NotInTutorial = -1,
    TutorialOptional = 0,
    TutorialStarted = 1,
    Crossroad1ToiletPaper = 3,
    Crossroad3ToiletPaper = 4,
    Crossroad4Chest = 5,
    Crossroad5ToiletPaper = 6,
    Crossroad5Monster = 7,
    Crossroad5RewardSelect = 8,
    Crossroad5Wait = 9,
    Crossroad6 = 10,
    ExpeditionsEndScore = 11,
    TrainingsCampFirstMonster = 19,
    BeginnersTaskList = 24,
}
