/*
 * Passes showing and hiding on to the 3D canvas as well, if there is one, and makes itself
 * reachable through a static property once it is created.
 */
using Game.Combat.Strips;
using Game.Presentation.Views;

namespace Game.Battle.Screens;

/// <summary>What the player sees while he fights.</summary>
public sealed class GameViewController : AdvanceView
{
    [field: ThreadStatic] public static GameViewController? instance { get => field.Alive(); private set; }

    public override void PresentView(bool present)
    {
        base.PresentView(present);
        GameCanvas3DController.Instance?.Play(present);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        instance = this;
    }
}
