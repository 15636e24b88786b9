/*
 * Draws the box from the floor up: a wooden body with a narrower waist, two brass hoops, velvet on
 * top, a brass spindle, a ring of inlays and the crank at +x. Nearly all of it is measured from
 * one radius, so the parts stay together when that changes.
 */
using static Game.Presentation.Paints;

namespace Game.Battlefield.Ballroom;

/// <summary>A round music box of dark wood and brass, with a crank. Whatever stands on it turns to its waltz.</summary>
sealed class MusicBoxStand : Model
{
    /// <summary>Metres.</summary>
    public const float Height = 1.15f;

    static readonly Paint Wood = new(0x6E3B2C, 0.3f), Inlay = new(0xE9C98A, 0.3f), Velvet = new(0x8E2440, 0.03f);

    protected override void Draw(Pen pen)
    {
        const float Radius = 1.45f;
        // The wood ends 0.6 from the middle and leaves a hole there, which the velvet covers.
        pen.In(Wood).Lathe(32, (Radius, 0), (Radius, 0.18f), (Radius - 0.12f, 0.26f), (Radius - 0.12f, 0.72f), (Radius, 0.8f), (Radius, 0.92f), (0.6f, 0.92f));
        pen.In(Brass).Hoop(new(0, 0.2f, 0), Vector3.UnitY, Radius, 0.045f, segments: 32);
        pen.In(Brass).Hoop(new(0, 0.86f, 0), Vector3.UnitY, Radius, 0.05f, segments: 32);
        pen.In(Velvet).Disc(new(0, 0.92f, 0), Vector3.UnitY, Radius - 0.16f, 0.03f, segments: 32);
        // The spindle ends at 1.25, a tenth above Height, so it reaches into whatever is set down
        // at Height.
        pen.In(Brass).Lathe(20, (0.62f, 0.94f), (0.55f, 1.02f), (0.3f, 1.08f), (0.24f, Height + 0.1f), (0, Height + 0.1f));
        for (var i = 0; i < 12; i++)
        {
            var (sine, cosine) = MathF.SinCos(MathF.Tau * i / 12);
            // Each centre lies on the wall of the waist, 1.33 from the middle, so half of the ball
            // shows.
            pen.In(Inlay).Ball(new Vector3(cosine, 0, sine) * (Radius - 0.12f) + new Vector3(0, 0.49f, 0), 0.09f, segments: 8);
        }
        // This begins 0.02 outside the wall; the first inlay, at angle zero, hides the gap.
        var crank = pen.At(Radius - 0.1f, 0.5f, 0);
        crank.In(Brass).Rod(default, new(0.42f, 0, 0), 0.05f);
        crank.In(Brass).Rod(new(0.4f, 0, 0), new(0.4f, 0.1f, -0.36f), 0.045f);
        crank.In(Cream).Ball(new(0.46f, 0.1f, -0.36f), 0.11f);
    }
}
