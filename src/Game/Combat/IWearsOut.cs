namespace Game.Combat;

/// <summary>
/// A part of a tank that is used up, or does not stay as it was made: a gun with its pause, a bomb, a form. It lies beside the body, or is the turret.
/// What it writes is told to who joins later, and waits for its player if he loses the line or changes tanks: see <see cref="Wear"/>.
/// </summary>
public interface IWearsOut
{
    void WriteWear(PacketWriter writer);

    /// <summary>Reads exactly what <see cref="WriteWear"/> wrote, into a new tank, before its <c>OnStart</c>.</summary>
    /// <param name="age">Seconds that have passed since.</param>
    void ReadWear(ref PacketReader reader, float age);
}
