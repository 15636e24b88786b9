/*
 * Builds a pawn that stands on the origin: a felt disc, one turned body, a ball for its head, then
 * two eyes; isPink chooses nothing but the paint of body and head.
 */
namespace Game.Battlefield.Ballroom;

/// <summary>A pawn of turned wood, painted pink or blue, as high as a tank is long. It watches.</summary>
sealed class GuestModel(bool isPink) : Model
{
    static readonly Paint Pink = new(0xFF8CC0, 0.3f, glow: 0.15f), Blue = new(0x34C4D0, 0.3f, glow: 0.15f), Felt = new(0xFFD040, 0),
        Eye = new(0xFFFFFF, 0.4f, glow: 0.15f), Pupil = new(0x17151C, 0.5f);

    protected override void Draw(Pen pen)
    {
        pen.In(Felt).Disc(default, Vector3.UnitY, 0.78f, 0.05f, segments: 28);
        pen.In(isPink ? Pink : Blue).Lathe(28, (0.8f, 0.05f), (0.82f, 0.22f), (0.7f, 0.34f), (0.66f, 0.44f), (0.42f, 0.7f), (0.3f, 1.1f), (0.27f, 1.42f),
            (0.5f, 1.5f), (0.5f, 1.6f), (0.28f, 1.68f), (0, 1.7f));
        // The head reaches down to 1.56, below the top of the collar, so no gap shows.
        pen.In(isPink ? Pink : Blue).Ball(new(0, 2.02f, 0), 0.46f, segments: 22);
        foreach (var side in new[] { -1, 1 })
        {
            // The face is towards -z, which is why Guest turns him by the way from the player to
            // him.
            pen.In(Eye).Ball(new(side * 0.2f, 2.12f, -0.34f), 0.2f);
            pen.In(Pupil).Ball(new(side * 0.19f, 2.14f, -0.47f), 0.11f);
        }
    }
}
