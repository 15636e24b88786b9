using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E7;

/// <summary>Onto this one somebody has jumped: it is as flat as a pancake, and dizzy. One drives across it.</summary>
sealed class FlatTankModel : Model
{
    /// <summary>How much higher each layer lies than the one below, in metres.</summary>
    const float Layer = 0.012f;

    static readonly Paint Rim = new(0xFFF4DC, 0), Red = new(0xE8402F, 0), Pale = new(0xFF7A5C, 0), Track = new(0x3E2A4E, 0), Link = new(0x7A5E8E, 0), White = new(0xFFFFFF, 0), Tongue = new(0xFF9CB4, 0);

    protected override Baking Baking => Baking.Mat;

    protected override void Draw(Pen pen)
    {
        pen = pen.At(new(0, 0.09f, 0), scale: 0.7f);
        foreach (var (grown, track, hull) in new[] { (0.22f, Rim, Rim), (0, Track, Red) })
        {
            foreach (var side in new[] { -1, 1 })
                Slab(pen.At(2.15f * side, 0, 0).In(track), new(0.8f + grown, 2.9f + grown));
            Slab(pen.At(0, Layer, 0).In(hull), new(1.75f + grown, 2.5f + grown));
            pen = pen.At(0, 2 * Layer, 0);
        }
        foreach (var side in new[] { -1, 1 })
            for (var link = -3; link <= 3; link++)
                Slab(pen.At(2.4f * side, -Layer, 0.72f * link).In(Link), new(0.36f, 0.14f));
        DrawTurret(pen.At(0, 0, 0.2f));
    }

    /// <summary>Its gun is bent.</summary>
    static void DrawTurret(Pen pen)
    {
        pen.In(Pale).Round(1.5f);
        foreach (var side in new[] { -1, 1 })
        {
            var eye = pen.At(0.62f * side, Layer, 0.3f);
            eye.In(White).Round(0.55f);
            foreach (var way in new[] { -45, 45 })
                Slab(eye.At(new(0, Layer, 0), turn: new(0, way, 0)).In(Track), new(0.4f, 0.09f));
        }
        pen.At(0, Layer, -0.75f).In(Track).Round(0.42f);
        pen.At(0, 2 * Layer, -0.95f).In(Tongue).Round(0.26f);
    }

    /// <summary>A level piece with round corners.</summary>
    /// <param name="half">From its middle to its edges, in metres.</param>
    static void Slab(Pen pen, Vector2 half) =>
        pen.Patch(angle => MathF.SinCos(angle) is var way ? MathF.Pow(MathF.Pow(MathF.Abs(way.Cos) / half.X, 4) + MathF.Pow(MathF.Abs(way.Sin) / half.Y, 4), -0.25f) : 0, square: 2, around: 40);
}
