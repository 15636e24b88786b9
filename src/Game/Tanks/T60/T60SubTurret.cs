using Game.Combat.Turrets;

namespace Game.Tanks.T60;

/// <summary>One of the guns of the Pinwheel. It sees one quarter around its tank, and looks no farther to the sides.</summary>
public sealed class T60SubTurret : Component
{
    /// <summary>Degrees from the middle of the quarter to its ends.</summary>
    const float HalfQuarter = 45;

    /// <summary>How much of a look aside is left after a second in which it is not wanted.</summary>
    const float Idleness = 0.1f;

    /// <summary>0 is ahead on the right, and so on against the clock.</summary>
    public required int turretID { get; init; }

    public required Barrel Gun { get; init; }

    /// <summary>How far it looks to the right of the middle of its quarter, in degrees.</summary>
    public float Aside { get; private set; }

    float Middle => HalfQuarter - 90 * turretID;

    /// <summary>Turns to a place, or to the end of the quarter that is nearer to that.</summary>
    /// <param name="tank">The hull may still lean and swing; this does not.</param>
    public void TurnTo(Vector3 place, SceneObject tank)
    {
        var way = tank.DirectionToLocal(place - Object.Position) with { Y = 0 };
        Aside = Math.Clamp(Space.Angle(Vector3.Transform(Vector3.UnitZ, Space.Turn(0, Middle)), way, Vector3.UnitY), -HalfQuarter, HalfQuarter);
        Object.Rotation = tank.Rotation * Space.Turn(0, Middle + Aside);
    }

    /// <summary>Nobody is in its quarter, and it swings back to the middle.</summary>
    public void Relax()
    {
        Aside *= MathF.Pow(Idleness, Time.Delta);
        Object.LocalRotation = Space.Turn(0, Middle + Aside);
    }
}
