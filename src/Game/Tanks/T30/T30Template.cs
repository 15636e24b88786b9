/*
 * Puts the T30 together: Arm wires two barrels into one T30Turret, Skills gives the shield to a
 * TacticalShield, and Finish adds the box that is touched while the shield is carried. Parts are
 * looked up by name, so the names here must match those of the model. The clips Stand and Home are
 * a pair: Home starts from the pose in which Stand ends, so the two must be changed together.
 * Finish fetches the skill from the tank, so the skill has to be there by then.
 */
using Game.Combat.Effects;
using Game.Combat.Skills;
using Game.Combat.Sounds;
using Game.Combat.Turrets;
using Game.Tanks.Kit;

namespace Game.Tanks.T30;

/// <summary>The Squire stands behind his friends, throws over them, and lends them his shield.</summary>
[Resource("0Tanks/T30")]
sealed class T30Template : TankTemplate<T30Model, T30Tank>
{
    /// <summary>How much larger the shield is where it stands, and how high its middle is then, in metres.</summary>
    const float Size = 1.7f, Height = 0.66f;

    static readonly MuzzleFire Fire = new() { Size = 0.95f, Length = 1.1f, Petals = 6, Spread = new(30, 60), Smoke = 13, Drift = new(0, 40), Sparks = 4 };

    /// <summary>The shield crouches, hops, and spreads its wings as it comes down; the radar climbs until it sees over it.</summary>
    static readonly Clip Stand = new Clip("stand")
        .Move("wall", [(0, default), (0.06f, new(0, -0.06f, 0)), (0.22f, new(0, 1.1f, 0)), (0.4f, new(0, Height, 0))], Ease.Out)
        .Scale("wall", [(0.06f, Vector3.One), (0.3f, new(Size)), (0.4f, new(Size * 1.06f, Size * 0.9f, Size)), (0.5f, new(Size))])
        .Turn("left wing", [(0.2f, default), (0.42f, new(0, 22, 0)), (0.5f, new(0, 12, 0))], Ease.In)
        .Turn("right wing", [(0.2f, default), (0.42f, new(0, -22, 0)), (0.5f, new(0, -12, 0))], Ease.In)
        .Move("radar", [(0.2f, default), (0.65f, new(0, 0.7f, 0)), (0.8f, new(0, 0.64f, 0))])
        .Turn("radar", [(0.3f, default), (0.8f, new(0, 380, 0))], Ease.Out);

    /// <summary>The shield is on its mount again when half of it is over.</summary>
    static readonly Clip Home = new Clip("home")
        .Move("wall", [(0, new(0, Height, 0)), (0.2f, new(0, 1.1f, 0)), (0.4f, default)])
        .Scale("wall", [(0, new(Size)), (0.35f, Vector3.One)])
        .Turn("left wing", [(0, new(0, 12, 0)), (0.25f, default)])
        .Turn("right wing", [(0, new(0, -12, 0)), (0.25f, default)])
        .Move("radar", [(0, new(0, 0.64f, 0)), (0.8f, default)])
        .Turn("radar", [(0, new(0, 380, 0)), (0.8f, default)]);

    protected override Vector3 Tower => new(1.16f, 0.36f, 1.1f);

    /// <summary>
    /// The shell from "gun muzzle" goes first, and the one from "gun 2" follows 0.4 seconds later,
    /// less the turret delay of the net frame. T30Turret works out one speed for both from "aim",
    /// so moving that part changes how far both of them throw.
    /// </summary>
    protected override BaseTurret Arm(SceneObject turret) => new T30Turret
    {
        gunRoot = turret.Part("gun"),
        shellOriginRoot = turret.Part("gun muzzle"),
        targetShellOrigionRoot = turret.Part("aim"),
        moreBarrels = [turret.Barrel("gun 2", Fire, seconds: 0.5f)],
        gap = 0.4f,
        launchSound = GunSounds.Howitzer,
        baseFX = turret.Fires("gun", Fire, seconds: 0.5f),
    };

    /// <summary>
    /// The box sits on "shield", while the clips move and scale only "wall", so it needs its full
    /// size from the start. Its centre is at 0.66 and its height is 1.32, so it reaches from 0 to
    /// 1.32 metres above the origin of the shield. It stays off until TacticalShield opens it,
    /// after a flight of 0.4 seconds, which is also when the clip brings the wall down to Height.
    /// </summary>
    protected override Skill[] Skills(SceneObject stand)
    {
        // TacticalShield gets both movers from this very object to fly it out and back, so they
        // must be added here and not to a part below.
        var shield = stand.Part("shield");
        shield.Layer = Layer.ShellBound;
        shield.Add(new GoToPosition());
        shield.Add(new GoToRotation());
        return [new TacticalShield
        {
            Shield = shield.Add(new TacticalShieldCollider
            {
                boxCollider = shield.Add(new BoxCollider { Center = new(0, Height, 0), Size = new(3.3f, Height * 2, 0.3f), IsEnabled = false }),
                reflectSound = shield.Add(new SoundSource { Sound = T30Sounds.Bell }),
                Plates = stand.Part("wall"),
            }),
            Folding = stand.Add(new Folding
            {
                Clip = Stand,
                ClipBack = Home,
                Cues = [new(0, FoldSounds.Clack, Bump: 0.8f), new(0.2f, FoldSounds.Ratchet)],
                CuesBack = [new(0.4f, FoldSounds.Clack, Bump: 1)],
            }),
        }];
    }

    /// <summary>
    /// The skill turns this box off when the shield flies out, and on again once it is back on its
    /// mount. It belongs to the tank and not to the shield, so it does not fly along.
    /// </summary>
    protected override void Finish(SceneObject tank) =>
        tank.Get<TacticalShield>().Carried = tank.Add(new BoxCollider { Center = new(0, 0.46f, 1.4f), Size = new(1.95f, 0.74f, 0.36f) });
}
