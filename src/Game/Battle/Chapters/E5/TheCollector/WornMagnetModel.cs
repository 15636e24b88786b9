namespace Game.Battle.Chapters.E5;

/// <summary>What the Collector wears behind his guns, broader than himself: one knows him by it from afar. It grins.</summary>
sealed class WornMagnetModel : Model
{
    /// <summary>Metres, before it is made smaller: from the middle of its bend to that of an arm, half its thickness, and how long its arms are without and with their poles.</summary>
    const float Radius = 1.95f, Thick = 0.95f, Arm = 1.5f, Tip = 2.9f;

    static readonly Paint Lacquer = new(0xF0402F, 0.45f, glow: 0.12f), White = new(0xFFFFFF, 0.5f, glow: 0.3f), Black = new(0x2A2230, 0.5f),
        Throat = new(0x7A1226, 0.1f), Tongue = new(0xFF7E90, 0.2f, glow: 0.15f);

    protected override void Draw(Pen pen)
    {
        pen = pen.At(new(0, 1.1f, 0), turn: new(-32, 0, 0), scale: 0.55f);
        DrawHorseshoe(pen, Lacquer);
        foreach (var side in new[] { -1, 1 })
            DrawEye(pen.At(side * 0.84f, 0.98f - Radius, Thick));
        DrawMouth(pen.At(0, 0.2f - Radius, Thick));
    }

    /// <summary>A magnet, upright, with its white poles up.</summary>
    /// <param name="pen">In the middle of its bend.</param>
    public static void DrawHorseshoe(Pen pen, Paint lacquer)
    {
        const int Bends = 14;
        IEnumerable<Vector3> bend = from i in Enumerable.Range(0, Bends + 1) select MathF.SinCos(MathF.PI * i / Bends) into way select new Vector3(way.Cos, -way.Sin, 0) * Radius;
        pen.In(lacquer).Taper(Thick, Thick, 24, [new(Radius, Arm, 0), .. bend, new(-Radius, Arm, 0)]);
        pen.OnBothSides(static side => side.In(White).Taper(Thick + 0.08f, Thick + 0.08f, 24, new(Radius, Arm, 0), new(Radius, Tip, 0)));
    }

    static void DrawEye(Pen pen)
    {
        pen.In(White).Ball(default, 0.78f, segments: 28);
        pen.In(Black).Ball(new(-0.14f, 0.1f, 0.46f), 0.44f, segments: 20);
        pen.In(White).Ball(new(-0.02f, 0.34f, 0.84f), 0.13f, segments: 8);
    }

    /// <summary>Wide open, with a row of teeth above.</summary>
    static void DrawMouth(Pen pen)
    {
        const float Half = 1.25f;
        Vector3[] lip = [.. from i in Enumerable.Range(0, 13) select MathF.SinCos(MathF.PI * i / 12) into way select new Vector3(Half * way.Cos, -1.02f * way.Sin, 0)];
        pen.In(Throat).Convex(0, lip.SelectMany(static point => new[] { point, point + new Vector3(0, 0, 0.05f) }));
        pen.In(Tongue).Blob(new(0, -0.7f, 0.05f), new(0.6f, 0.25f, 0.06f), 2, dents: 0);
        pen.In(White).Box(0, -0.12f, 0.06f, 1.9f, 0.24f, 0.08f, 0.03f);
        pen.In(Black).Tube(0.09f, [.. lip, lip[0]]);
    }
}
