using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E3;

/// <summary>A round fish in a great open tin, who lifts its lid like a hat. He leans back and aside, for one looks down on him from the left.</summary>
sealed class CannedFishModel : Model
{
    const float Lean = 42, Aside = 27, Tilt = -25, Scale = 0.84f;

    /// <summary>Of the tin, in metres, before all is made smaller.</summary>
    const float Radius = 2.7f, Height = 1.7f;

    /// <summary>Where nobody can drive, in metres.</summary>
    public static readonly Vector3 Size = new(4.4f, 3, 4.1f);

    static readonly Vector3 Body = new(2.05f, 1.85f, 1.8f);

    static readonly Paint Label = new(0xFF9CC4, 0.2f, glow: 0.1f), Band = new(0xFFF6E0, 0.15f), Tin = new(0xE4E8EE, 0.5f, glow: 0.05f), Water = new(0x36B4F2, 0.6f, glow: 0.15f),
        Gold = new(0xFF8A1C, 0.4f, glow: 0.2f), Light = new(0xFFE2A4, 0.3f, glow: 0.2f), Fin = new(0xFFB640, 0.3f, glow: 0.3f), Lip = new(0xFF6F7C, 0.3f, glow: 0.1f), Dark = new(0x5A1E2A, 0.3f);

    protected override Baking Baking => Baking.Toy with { Zenith = 0.12f };

    protected override void Draw(Pen pen)
    {
        pen = pen.At(default, turn: new(0, 180 + Aside, 0), scale: Scale);
        DrawTin(pen);
        pen.OnBothSides(static side => side.In(Fin).At(new(2.3f, 2, 1.05f), turn: new(0, 25, -22)).Egg(default, new(0.85f, 0.28f, 0.5f), segments: 22)); // they hold on to the rim
        DrawFish(pen.At(new(0, 2.3f, -0.1f), turn: new(-Lean, 0, 0)).At(default, turn: new(0, 0, Tilt)));
    }

    static void DrawTin(Pen pen)
    {
        const float Rim = 0.12f, Low = 0.3f, High = Height - 0.3f;
        pen.In(Tin).Lathe(44, (Radius + Rim, 0), (Radius + Rim, Low - 0.06f), (Radius, Low));
        pen.In(Label).Lathe(44, (Radius, Low), (Radius, High));
        pen.In(Band).Lathe(44, (Radius + 0.02f, 0.65f), (Radius + 0.02f, 1.05f));
        pen.In(Tin).Lathe(44, (Radius, High), (Radius + Rim, High + 0.06f), (Radius + Rim, Height), (Radius - Rim, Height), (Radius - Rim, High - 0.2f));
        pen.In(Water).Disc(new(0, Low, 0), Vector3.UnitY, Radius - Rim, High - 0.1f - Low, segments: 44);
    }

    /// <param name="pen">In his middle, with z towards whoever looks at him.</param>
    static void DrawFish(Pen pen)
    {
        pen.In(Gold).Egg(default, Body, segments: 36);
        pen.In(Light).Egg(new(0, -0.5f, 0.2f), Body * new Vector3(0.9f, 0.78f, 0.93f));
        foreach (var side in new[] { -1, 1 })
        {
            pen.Along(new(0.92f * side, 0.72f, 1.1f), new(0.12f - 0.06f * side, 0.2f, 1)).Eye(0.82f); // at who plays
            pen.In(Lip).Egg(new(1.3f * side, -0.42f, 1.32f), new(0.32f, 0.22f, 0.16f), segments: 18);
        }
        var mouth = new Vector3(0, -0.62f, 1.9f);
        pen.In(Lip).Hoop(mouth, Vector3.UnitZ, 0.44f, 0.15f, segments: 24);
        pen.In(Dark).Disc(mouth, Vector3.UnitZ, 0.4f, 0.04f, segments: 20);
        DrawLid(pen.Along(new(-0.2f, 1.75f, -0.45f), new(-0.22f, 0.9f, 0.3f)));
    }

    /// <param name="pen">On his head, with y up.</param>
    static void DrawLid(Pen pen)
    {
        const float Wide = 1.55f;
        pen.In(Tin).Disc(default, Vector3.UnitY, Wide, 0.2f, segments: 36);
        pen.In(Label).Disc(new(0, 0.2f, 0), Vector3.UnitY, Wide - 0.2f, 0.05f, segments: 36);
        pen.In(Tin).Hoop(new(0, 0.45f, 0), new(0, 1, 0.5f), 0.4f, 0.11f, segments: 20);
    }
}
