using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E7;

/// <summary>The light in which a thief has been caught, around the pen, and the prints of his feet, which lead there from the right.</summary>
sealed class MouseTracksModel : Model
{
    /// <summary>Metres: the radius of the light, from one print to the next, and from the middle of his way to each.</summary>
    const float Radius = 6.7f, Stride = 1.5f, Aside = 0.6f;

    /// <summary>Where the prints end and begin, in metres to the right.</summary>
    const float Near = 3.7f, Far = 17;

    static readonly Paint Dusky = new(0x8452CC, 0.05f), Lit = new(0xFF9C2C, 0.05f);

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        pen = pen.Spotlight(Radius);
        for (var (x, side) = (Near, Aside); x < Far; side = -side)
        {
            Vector3 place = WayAt(x), ahead = (place - WayAt(x + 0.1f)).Normalised();
            var foot = place + side * Vector3.Cross(Vector3.UnitY, ahead);
            if (MathF.Abs(foot.Length() - Radius) > 1) // none lies on the rim
                DrawPrint(pen.At(foot, turn: Space.Degrees(Space.Look(ahead))).In(foot.Length() < Radius ? Lit : Dusky));
            x -= Stride * ahead.X;
        }
    }

    /// <summary>He came past the holes, and then turned up.</summary>
    static Vector3 WayAt(float x) => new(x, 0, 7 * MathF.Exp((3 - x) / 4) - 3);

    /// <summary>With its toes along z.</summary>
    static void DrawPrint(Pen pen)
    {
        pen.At(Matrix4x4.CreateScale(1, 1, 1.2f)).Round(0.42f, square: 3, around: 20);
        foreach (var turn in new[] { -54, -18, 18, 54 })
            pen.At(default, turn: new(0, turn, 0)).At(Matrix4x4.CreateScale(0.8f, 1, 1.3f) * Matrix4x4.CreateTranslation(0, 0, 0.78f)).Round(0.2f, square: 3, around: 12);
    }
}
