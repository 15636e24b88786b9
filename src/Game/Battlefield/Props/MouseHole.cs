using Game.Combat;
using Game.Presentation.Audio;

namespace Game.Battlefield.Props;

/// <summary>Mice go in here, and come out of another one. It opens ahead; the wall is behind it.</summary>
public sealed class MouseHole : Component
{
    /// <summary>Server: lets a small tank in here, and out there.</summary>
    public void Swallow(NetTankBody mouse, MouseHole exit)
    {
        mouse.ChangePosition(exit.Object.Position);
        Pass();
        exit.Pass();
    }

    void Pass()
    {
        Template.Make("Props/FlyingCrumbs", at: Scene.Active.PointToLocal(Object.Position));
        BattlefieldSounds.Squeak.PlayAt(Object.Position, pitch: 1.7f);
    }
}
