/*
 * Assembles the tank around what T50Model draws: Arm supplies the turret, Skills a single
 * Broadsides with the guns, folds and lamps of both sides, and Finish a TurretThief tied to that
 * turret. Barrels and lamps are looked up by the names that T50Model gives its parts, so the two
 * must change together. T50Tank casts its first skill to Broadsides, so that has to stay at index
 * 0.
 */
using Game.Combat.Effects;
using Game.Combat.Skills;
using Game.Combat.Sounds;
using Game.Combat.Turrets;
using Game.Tanks.Kit;

namespace Game.Tanks.T50;

/// <summary>The Magnet fights with its sides, and with turrets that others have lost.</summary>
[Resource("0Tanks/T50")]
sealed class T50Template : TankTemplate<T50Model, T50Tank>
{
    /// <summary>Metres per second.</summary>
    const float SideSpeed = 12, RailSpeed = 20;

    /// <summary>How a mortar is thrown: half up, half aside, and not quite as fast as others.</summary>
    const float Lob = 0.707f * 0.8f;

    static readonly MuzzleFire Fire = new() { Size = 0.9f, Length = 1.7f, Petals = 6, Spread = new(30, 60), Smoke = 12, Drift = new(0, 40) };
    static readonly MuzzleFire RailFire = new() { Size = 1.3f, Color = Color.Hex(0x53E6F2), Length = 3.2f, Petals = 8, Spread = new(70, 90), Smoke = 0, Sparks = 18, Kick = 2 };

    protected override Vector3 Tower => new(1.66f, 0.32f, 1.66f);
    protected override Sound Engine => TankSounds.HeavyEngine;

    protected override BaseTurret Arm(SceneObject turret) => new T50Turret { Seat = T50Model.Reach };

    protected override Skill[] Skills(SceneObject stand)
    {
        // One instance serves twice: the left ports get it as along, and Sides adds it to the
        // stand for the right. A second call of Rail would give two unrelated folds.
        var rail = T50Clips.Rail();
        return [Sides(stand, SidePorts.Open(0.46f, along: rail), rail)];
    }

    /// <summary>
    /// Left is negative x. The mortar gets 0.707 * 0.8 = 0.566 of MortarShellSpeed both aside and
    /// up, which makes 0.8 of it in all. That speed is read when the lambda runs, not when the tank
    /// is built.
    /// </summary>
    static Broadsides Sides(SceneObject stand, Folding ports, Folding rail) => new()
    {
        Left = new()
        {
            Ports = stand.Add(ports),
            Guns =
            [
                new(stand.Barrel("gun port 1", Fire), static () => new(-SideSpeed, 0, 0), ExplosionObjectType.ArmadaAPShell),
                new(stand.Barrel("gun port 2", Fire), static () => new Vector3(-1, 1, 0) * (Lob * Config.MortarShellSpeed), ExplosionObjectType.ArmadaMortar),
                new(stand.Barrel("gun port 3", Fire), static () => new(-SideSpeed, 0, 0)),
            ],
        },
        Right = new()
        {
            Ports = stand.Add(rail),
            Guns = [new(stand.Barrel("gun rail", RailFire, seconds: 0.7f), static () => new(RailSpeed, 0, 0), ExplosionObjectType.ArmadaGuillotineShell)],
        },
        LeftLamp = Lamp(stand, "left lamp"),
        RightLamp = Lamp(stand, "right lamp"),
    };

    /// <summary>
    /// The turret must already hang below the tank here, since Roof is looked up once.
    /// </summary>
    protected override void Finish(SceneObject tank) => tank.Add(new TurretThief { Roof = tank.FindBelow<T50Turret>()! });

    static SceneObject Lamp(SceneObject stand, string name)
    {
        var lamp = stand.Part(name);
        lamp.Add(new Glow { Color = Color.Hex(0xFFB52E) * 0.8f, Radius = 0.34f });
        return lamp;
    }
}
