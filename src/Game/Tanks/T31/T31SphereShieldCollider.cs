using Game.Combat;
using Game.Combat.Missiles;
using Game.Combat.Projectiles;
using Game.Combat.Shields;

namespace Game.Tanks.T31;

/// <summary>A globe into which no enemy can shoot: missiles glance off, and other shells burst on the glass. Those of friends fly through.</summary>
public sealed class T31SphereShieldCollider : BaseShieldCollider
{
    /// <summary>How much farther up missiles fly than straight away from the glass, and the share of their speed that is left to them.</summary>
    public float upwards { get; init; } = 0.5f;

    /// <inheritdoc cref="upwards"/>
    public float multi { get; init; } = 0.8f;

    Vector3 Middle => Object.Position;
    float Radius => field > 0 ? field : field = ((SphereCollider)Area).Radius;

    /// <summary>It is seen already, but stops nothing yet.</summary>
    public void Swell() => shieldMesh.SetActive(true);

    protected override bool IsOutward(Vector3 place, Vector3 way) => Vector3.Dot(Middle - place, way) <= 0;

    protected override bool Holds(Vector3 point, Vector3 way)
    {
        var nearest = point + way * Math.Clamp(Vector3.Dot(Middle - point, way) / way.LengthSquared(), 0, 1);
        return Vector3.DistanceSquared(nearest, Middle) < Radius * Radius;
    }

    protected override bool Stop(IShell shell, Vector3 tip)
    {
        var source = shell.MyDamageSource;
        if (source != null && source.Find<BaseTankBody>() == null || source != tankBody?.Object && !IsHostile(shell))
            return false;
        TakeOver(shell);
        if (shell is BaseMissile || shell.MyTransform.Find<AccelateForce>() != null)
            Turn(shell, (tip - Middle).Normalised() + Vector3.UnitY * upwards, multi);
        else
            shell.Detonate();
        return true;
    }

    protected override void ShowStop(Vector3 place)
    {
        base.ShowStop(place);
        if (Config.activateFX)
            Template.Make(SnowFlurry.Path, at: place, turn: Space.Degrees(Space.Look(place - Middle)));
    }
}
