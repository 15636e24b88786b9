/*
 * Puts the saucer together from its drawn model: Arm fits turret, gun and running lights, Skills
 * adds the exchange and the bomb with their controllers, and Finish adds the pilot's collider and
 * the mark. Finish gets PlaceExchange from the tank, so the skills must be on it by then.
 */
using Game.Combat.Driving;
using Game.Combat.Effects;
using Game.Combat.Skills;
using Game.Combat.Turrets;
using Game.Devices.Forces;
using Game.Tanks.Kit;

namespace Game.Tanks.SpaceTank;

/// <summary>The Saucer: whoever has a good place should not trust in it.</summary>
[Resource("0Tanks/SpaceTank")]
sealed class SpaceTankTemplate : TankTemplate<SpaceTankModel, SpaceTank>
{
    /// <summary>How many times as large as usual its mark is: it lies round a tank.</summary>
    const float MarkSize = 2.1f;

    static readonly MuzzleFire Fire = new() { Color = Color.Hex(0xB26BFF), Length = 2, Petals = 6, Spread = new(60, 88), Smoke = 4, Sparks = 10 };

    /// <summary>The pilot raises his hand, and waves twice.</summary>
    static readonly Clip Wave = new Clip("wave")
        .Turn("arm", [(0, default), (0.16f, new(0, 0, 88)), (0.3f, new(0, 0, 52)), (0.44f, new(0, 0, 92)), (0.58f, new(0, 0, 52)), (0.7f, new(0, 0, 80)),
            (0.9f, default)]);

    protected override Vector3 Tower => new(1.8f, 0.42f, 1.8f);

    protected override BaseTurret Arm(SceneObject turret)
    {
        turret.Part("lights").Add(new Spinner { rotateSpeed = 70 });
        return new SpaceTankTurret
        {
            gunRoot = turret.Part("gun"),
            shellOriginRoot = turret.Part("gun muzzle"),
            launchSound = SpaceTankSounds.Ray,
            shotLight = Color.Hex(0xC88CFF),
            baseFX = turret.Fires("gun", Fire),
        };
    }

    /// <summary>
    /// The bomb's controller sits on "bomb place" itself, because SpaceBombDrop takes the
    /// controller's position for the new bomb; "bomb" is only what gets hidden meanwhile. The wave
    /// sits on the turret, above the "arm" that its clip turns.
    /// </summary>
    protected override Skill[] Skills(SceneObject stand) =>
    [
        new PlaceExchange
        {
            exchangeController = stand.Add(new SpaceTankExchangeController
            {
                Wave = stand.Part("turret").Add(new Folding { Clip = Wave, ComesHome = true, Cues = [new(0, SpaceTankSounds.Chirp)] }),
            }),
        },
        new SpaceBombDrop { spaceBombController = stand.Part("bomb place").Add(new SpaceTankSpaceBombController { bombObject = stand.Part("bomb") }) },
    ];

    protected override void Finish(SceneObject tank)
    {
        tank.Add(new BoxCollider { Center = new(0, 1.36f, 0), Size = new(0.5f, 0.7f, 0.5f) }); // the pilot
        var mark = tank.Add(MarkController.Make()).Get<MarkController>();
        // Enlarges only what is drawn of the mark.
        mark.render.LocalScale = new(MarkSize);
        // Handed over afterwards, since the skill is made before the mark; without it
        // PlaceExchange still works but shows nothing.
        tank.Get<PlaceExchange>().Mark = mark;
    }
}
