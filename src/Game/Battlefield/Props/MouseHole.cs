using Game.Combat;
using Game.Presentation.Audio;

namespace Game.Battlefield.Props;

/// <summary>Mice go in here, and come out of another one. It opens ahead; the wall is behind it.</summary>
public sealed class MouseHole : Component
{
    /// <summary>Server: lets a small tank in here. It scurries on behind the wall, and its driver has it back when it has come out.</summary>
    public void Swallow(NetTankBody mouse) => mouse.Object.Add(new InTheWall { Hole = this });

    /// <summary>Any other one.</summary>
    internal MouseHole Other()
    {
        var others = Scene.FindAll<MouseHole>().Where(hole => hole != this).ToArray();
        return others[Chance.Between(0, others.Length - 1)];
    }

    /// <summary>Crumbs fly, and somebody squeaks.</summary>
    internal void Tell()
    {
        Template.Make("Props/FlyingCrumbs", at: Scene.Active.PointToLocal(Object.Position));
        BattlefieldSounds.Squeak.PlayAt(Object.Position, pitch: 1.7f);
    }
}
