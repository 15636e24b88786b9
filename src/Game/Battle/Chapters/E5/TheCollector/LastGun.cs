using Game.Battle.Levels;
using Game.Battlefield.Props;
using Game.Combat.Sounds;
using Game.Combat.Turrets;

namespace Game.Battle.Chapters.E5;

/// <summary>An old gun lies on the hidden cube. When the magnet comes near, it flies to it.</summary>
sealed class LastGun : Component
{
    /// <summary>How near that must be, in metres.</summary>
    const float Pull = 7;

    /// <summary>Seconds for which it rattles first, and flies.</summary>
    const float Rattling = 0.7f, Flight = 0.8f;

    /// <summary>How large the cube is as long as one sees nothing of it but its light.</summary>
    const float Covered = 0.3f;

    static readonly Color Rust = Color.Hex(0x9A7458);

    protected override void OnStart() => Run(Lie());

    IEnumerator<Wait> Lie()
    {
        var gun = FlyOffedTurret.Make(new(uint.MaxValue, TankType.E4, default));
        gun.IsEnabled = false;
        gun.Object.SetParent(Object, keepPlace: false);
        foreach (var view in gun.Object.FindAllBelow<ModelView>())
            view.TeamColor = Rust;
        var cube = Scene.Find<CubeBonus>()?.Object;
        cube?.LocalScale = new(Covered);
        cube?.Get<SphereCollider>().IsEnabled = false;
        var magnet = Scene.Find<Collector>()!;
        yield return Wait.Until(() => magnet.Alive() is { Tank.hp: > 0, HasRoom: true } && Vector3.Distance(magnet.Object.Position, Object.Position) < Pull);
        TurretSounds.Pull.PlayAt(Object.Position);
        for (var age = 0f; age < Rattling; age += Time.Delta)
        {
            gun.Object.LocalRotation = Space.Turn(7 * MathF.Sin(age * 50), 3 * MathF.Sin(age * 37), 7 * MathF.Cos(age * 43));
            yield return Wait.Frame;
        }
        Object.Get<Obstacle>().Vanish();
        cube?.LocalScale = Vector3.One;
        cube?.Get<SphereCollider>().IsEnabled = true;
        if (magnet.Alive() == null)
            yield break;
        gun.Object.Detach();
        gun.IsEnabled = true;
        gun.Init(magnet.Place, Flight);
    }
}
