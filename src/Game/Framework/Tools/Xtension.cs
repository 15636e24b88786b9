namespace Game.Framework.Tools;

/// <summary>Small conversions that battles, cameras and skills need.</summary>
public static class Xtension
{
    /// <summary>A place as seen from above.</summary>
    public static Vector2 XZ_To_Vector2(this Vector3 v) => new(v.X, v.Z);

    /// <summary>The level direction to the left of another one, of length 1.</summary>
    public static Vector3 Left(this Vector3 v) => Vector3.Cross(v, Vector3.UnitY).Normalised();

    /// <summary>The level direction to the right of another one, of length 1.</summary>
    public static Vector3 Right(this Vector3 v) => Vector3.Cross(Vector3.UnitY, v).Normalised();

    /// <summary>Turns counter-clockwise.</summary>
    public static Vector2 Rotate(this Vector2 v, float degrees)
    {
        var (sin, cos) = Math.SinCos(double.DegreesToRadians(degrees));
        return new((float)(v.X * cos - v.Y * sin), (float)(v.X * sin + v.Y * cos));
    }

    /// <summary>Seconds as minutes and seconds: 65 is "1:05". Time that has run out stays at "0:00".</summary>
    public static string ToTimeString(this float f)
    {
        var seconds = (int)Math.Max(0, f);
        return $"{seconds / 60}:{seconds % 60:00}";
    }

    /// <summary>Packs the details of a shot or a skill, to travel in a command that knows nothing of them.</summary>
    public static Payload GetMsgBytes<T>(T msg) where T : struct, IWire<T> => Payload.Of(msg);

    /// <inheritdoc cref="GetMsgBytes{T}"/>
    public static Payload GetMsgBytes(bool msg) => Payload.Of([msg ? (byte)1 : (byte)0]);

    /// <inheritdoc cref="GetMsgBytes{T}"/>
    public static Payload GetMsgBytes(float msg) => Payload.Of(BitConverter.GetBytes(msg));

    /// <summary>Unpacks them. What comes from a client may be anything: take <see cref="Payload.TryRead"/> there.</summary>
    /// <exception cref="InvalidDataException">It is something else.</exception>
    public static T Read<T>(Payload bytes) where T : struct, IWire<T> =>
        bytes.TryRead(out T msg) ? msg : throw new InvalidDataException($"{bytes.Bytes.Length} bytes are no {typeof(T).Name}.");
}
