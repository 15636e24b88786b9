using Game.Combat.Lasers;

namespace Game.Combat.Missiles;

/// <summary>The beams that some missiles carry. They go out with the missile.</summary>
static class LaserMissiles
{
    /// <summary>The share of the missile's damage that each touch of a beam does.</summary>
    const float DamageShare = 0.5f;

    /// <param name="turns">Where they look: pitch, yaw and roll, in degrees.</param>
    public static SceneObject[] Beams(params Vector3[] turns) => [.. turns.Select(turn =>
    {
        var beam = Template.Draft("1ExplosionObjects/5LaserType/SL");
        beam.LocalRotation = Space.Turn(turn);
        beam.Find("crystal")!.SetActive(false); // the garage shows the missile alone
        return beam;
    })];

    /// <summary>Gives them the damage of the missile, and whose it is.</summary>
    public static void Arm(this List<LaserShell> beams, BaseMissile missile, float share = DamageShare)
    {
        foreach (var beam in beams)
        {
            beam.InitDamageSource((int)(share * missile.damage.damage), missile.damageSource);
            beam.damage.By = missile.damage.By;
        }
    }

    /// <param name="seconds">As long as usual, unless given.</param>
    public static void Open(this List<LaserShell> beams, float seconds = -1)
    {
        foreach (var beam in beams)
            beam.OpenLaser(seconds);
    }

    public static void Close(this List<LaserShell> beams)
    {
        foreach (var beam in beams)
            beam.CloseLaser();
    }
}
