/*
 * Draws a wind-up mouse, with its nose towards positive z. Body, nose, tail and key shaft lie on
 * or around the middle line and are drawn once; ears, eyes and whiskers are given for one side and
 * repeated by OnBothSides. The two loops of the key are placed by hand.
 */
namespace Game.Battlefield.Belongings;

/// <summary>Of felt, with a key to wind it up: six metres long, without its tail. It looks ahead.</summary>
sealed class ToyMouseModel : Model
{
    static readonly Paint Felt = new(0xCFC6D2, 0.05f), Pink = new(0xF2A0A8, 0.1f), Dark = new(0x28222C, 0.6f), White = new(0xFFFFFF, 0.4f), Brass = new(0xE8B84C, 0.5f);

    protected override void Draw(Pen pen)
    {
        pen.In(Felt).Bolster(30, (new(0, 1.35f, -1.6f), 1.5f), (new(0, 1.4f, 0), 1.55f), (new(0, 1.3f, 1.6f), 1.15f), (new(0, 1, 3), 0.5f));
        pen.In(Pink).Ball(new(0, 1.05f, 3.55f), 0.34f, segments: 16);
        // Eighteen points swing a little over one wave from side to side, while the tail sinks
        // from 0.7 to 0.36 and runs back from z = -2.9 to -6.64.
        pen.In(Pink).Taper(0.22f, 0.1f, 10, [.. Enumerable.Range(0, 18).Select(static i => new Vector3(1.1f * MathF.Sin(i * 0.45f), 0.7f - 0.02f * i, -2.9f - 0.22f * i))]);
        pen.OnBothSides(static side =>
        {
            var ear = side.Along(new(1.3f, 2.3f, 0.7f), new(0.25f, 0.9f, 0.35f));
            ear.In(Felt).Disc(default, Vector3.UnitY, 1.15f, 0.22f, segments: 28);
            ear.In(Pink).Disc(new(0, 0.2f, 0), Vector3.UnitY, 0.8f, 0.06f, segments: 24);
            side.In(Dark).Ball(new(0.68f, 1.9f, 2.15f), 0.3f, segments: 16);
            side.In(White).Ball(new(0.75f, 2.12f, 2.25f), 0.11f, segments: 8);
            // Three whiskers fan out from one root, to z = 2.5, 3 and 3.5.
            for (var i = -1; i <= 1; i++)
                side.In(White).Rod(new(0.3f, 1.1f, 3.1f), new(1.7f, 1.2f, 3 + 0.5f * i), 0.045f, 0.02f, segments: 5);
        });
        pen.In(Brass).Rod(new(0, 2.7f, -1.1f), new(0, 3.6f, -1.1f), 0.14f, segments: 10);
        // The middles lie 0.62 out and the loops measure 0.58, so their thick rims meet above the
        // shaft.
        foreach (var side in new[] { -1, 1 })
            pen.In(Brass).Hoop(new(side * 0.62f, 3.7f, -1.1f), Vector3.UnitY, 0.58f, 0.19f, segments: 18); // flat, for one looks down on it
    }
}
