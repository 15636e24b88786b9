using Game.Devices.Springs;

namespace Game.Battle.Chapters.E2;

/// <summary>Jack in a box of his own, as tall as five tanks. He looks up at whoever plays here, and may hold something in his hand.</summary>
class GreatJackModel : SpringModel
{
    /// <summary>Of his box, in metres.</summary>
    public const float Side = 2.6f;

    const float Large = 2;

    static readonly Paint Box = new(0x4F9C93, 0.25f), Rim = new(0xF2C23E, 0.3f), Inside = new(0x2B2430, 0), Steel = new(0xB9C2CC, 0.7f);

    /// <summary>Whether he holds it in his right hand, and not in his left one.</summary>
    protected virtual bool IsRightHanded => false;

    protected override Baking Baking => Baking.Toy with { Reach = 1.2f };

    /// <param name="hand">Measures as Jack does: he looks along its z, and is <see cref="Large"/> times the usual one.</param>
    protected virtual void DrawHeld(Pen hand) { }

    protected sealed override void Draw(Pen pen)
    {
        if (IsRightHanded)
            pen = pen.Mirrored();
        pen.In(Box).Box(0, 0.45f, 0, Side, 0.9f, Side, 0.1f);
        pen.In(Rim).Box(0, 0.9f, 0, Side + 0.16f, 0.24f, Side + 0.16f, 0.08f);
        pen.In(Inside).Box(0, 1.02f, 0, Side - 0.5f, 0.02f, Side - 0.5f, 0);
        pen.In(Steel).Taper(0.13f, 0.13f, 5, [.. from i in Enumerable.Range(0, 19) let way = MathF.SinCos(i / 8f * MathF.Tau) select new Vector3(way.Cos * 0.8f + 0.014f * i, 1 + i * 0.08f, way.Sin * 0.8f)]);
        var jack = pen.At(new(0.25f, 2.3f, 0.1f), turn: new(-45, 186, 0), scale: Large);
        DrawJack(jack);
        DrawHeld(jack.At(-1.12f, 0.72f, 0.3f));
    }
}
