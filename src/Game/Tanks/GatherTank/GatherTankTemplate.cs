/*
 * Puts the tank together: Arm builds the turret from the gun parts, and Skills builds the two
 * skills and the turning record. Parts are looked up by name, so these strings must match the
 * names in the model.
 */
using Game.Combat.Effects;
using Game.Combat.Skills;
using Game.Combat.Sounds;
using Game.Combat.Turrets;
using Game.Tanks.Kit;

namespace Game.Tanks.GatherTank;

/// <summary>The Gramophone: while it plays, no shell arrives.</summary>
[Resource("0Tanks/GatherTank")]
sealed class GatherTankTemplate : TankTemplate<GatherTankModel, GatherTank>
{
    static readonly MuzzleFire Fire = new() { Color = Color.Hex(0xFFB84A), Length = 1.8f, Petals = 8, Spread = new(40, 70), Smoke = 8 };

    protected override Vector3 Tower => new(0.94f, 0.4f, 1.1f);

    protected override BaseTurret Arm(SceneObject turret) => new GatherTankTurret
    {
        gunRoot = turret.Part("gun"),
        shellOriginRoot = turret.Part("gun muzzle"),
        launchSound = GunSounds.Bell,
        baseFX = turret.Fires("gun", Fire),
    };

    protected override Skill[] Skills(SceneObject stand)
    {
        // MissileDrawers fires entries i and i + 1 as right and left, so the order must stay row
        // by row with right first: 1 right, 1 left, 2 right.
        SceneObject[] missiles = [.. from row in Enumerable.Range(1, GatherTankModel.Rows) from side in new[] { "right", "left" } select stand.Part($"missile {row} {side}")];
        foreach (var missile in missiles)
            missile.SetActive(false); // nobody sees it in the closed cabinet
        var gather = new KineticGather { Horn = stand.Add(GatherTankClips.Horn()) };
        // The record needs the same instance that goes into the skill list, since it reads
        // IsSilent from it to run down.
        stand.Part("record").Add(new Record { Gather = gather });
        return [new MissileDrawers { Drawers = stand.Add(GatherTankClips.Drawers()), Missiles = missiles }, gather];
    }
}
