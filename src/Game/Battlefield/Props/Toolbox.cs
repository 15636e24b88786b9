/*
 * Builds a trigger sphere with a toolbox in it that can be used once until it is reset. Whether
 * Look is switched on is the only record of that: a repair hides it, and ResetSelf shows it again.
 */
using Game.Combat;
using Game.Combat.Surroundings;
using Game.Devices.Detectors;
using Game.Presentation.Audio;

namespace Game.Battlefield.Props;

/// <summary>Repairs the first damaged tank of a player that drives over it.</summary>
[Resource("Props/Toolbox")]
sealed class Toolbox : Template
{
    protected override SceneObject Build(string name) => new(name, turn: new(0, 25, 0), layer: Layer.IgnoreRays)
    {
        new SphereCollider { Center = new(0, 0.6f, 0), Radius = 0.9f, IsTrigger = true },
        new("look", out var look) { new Glow { Color = Color.Hex(0x7DFF8A) * 0.3f, Radius = 1.2f }, Model.Of<ToolboxModel>().Stand() },
        new Repair { Look = look },
    };

    sealed class Repair : TankEnterDetector, IResetSelf
    {
        const int Points = 1500;

        public required SceneObject Look { get; init; }

        public void ResetSelf() => Look.SetActive(true);

        protected override void OnTankEnter(BaseTankBody tank)
        {
            // Goes on only on the server. A tank without damage leaves the box for the next one,
            // and a hidden box repairs nobody.
            if (!Network.IsServer || !Look.IsSwitchedOn || !tank.controledByPlayer || tank.hp >= tank.maxHp)
                return;
            tank.SerAPI_AddHP(Points);
            Look.SetActive(false);
            BattlefieldSounds.Pickup.PlayAt(Object.Position, pitch: 0.8f);
        }
    }
}
