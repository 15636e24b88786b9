namespace Game.Combat.Movement;

/// <summary>Where a tank has driven to in a step.</summary>
/// <param name="offsetVec">By how much it has moved in that step.</param>
/// <param name="goForward">Whether it drives: 1 forwards, -1 backwards, 0 not at all.</param>
[Wire]
public partial record struct SnapShootMovement(Vector3 position, Quaternion rotation, Vector3 offsetVec, short goForward)
{
    const float Metre = 2048, Turn = 65536;

    /// <summary>
    /// To half a millimetre, and a turn as finely: nobody sees more. Each tank tells this in every step, and a number's last byte costs nothing while it is zero.
    /// </summary>
    public SnapShootMovement Rounded() => this with
    {
        position = Vector3.Round(position * Metre) / Metre,
        rotation = Vector4.Round(rotation.AsVector4() * Turn).AsQuaternion() * (1 / Turn),
        offsetVec = Vector3.Round(offsetVec * Metre) / Metre,
    };
}
