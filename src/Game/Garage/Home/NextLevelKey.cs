using Game.Battle.Peers;
using Game.Data.Scenes;

namespace Game.Garage.Home;

/// <summary>Leads straight into the level that the player has to win next. It lies beside its key, which goes when all are won.</summary>
sealed class NextLevelKey : VComponent
{
    public static void Enter()
    {
        if (Campaign.Next is var (chapter, level))
            TankBaseSceneController.GoToLevel(chapter, level);
    }

    protected override void OnCreate() => Object.Get<Button>().Clicked = Enter;

    protected override void OnEnable()
    {
        if (Campaign.Next is not var (chapter, level))
        {
            Object.SetActive(false);
            return;
        }
        Object.Get<Button>().Text = Campaign.TitleOf(chapter, level);
    }
}
