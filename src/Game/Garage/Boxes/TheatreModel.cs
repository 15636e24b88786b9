namespace Game.Garage.Boxes;

/// <summary>A toy theatre with its curtain drawn: boards, a red curtain, and a tub in the middle for what is on show.</summary>
sealed class TheatreModel : Model
{
    /// <summary>Metres: how high the tub is, and its radius.</summary>
    public const float TubHeight = 0.4f, TubRadius = 0.98f;

    const int Folds = 58, Stars = 8;

    static readonly Paint Curtain = new(0xB3202F, 0.12f), Wood = new(0xC28A52, 0.08f), Gold = new(0xF0B53C, 0.55f), Blue = new(0x2F62C9, 0.25f), Cream = new(0xFFF1D6, 0.15f);

    protected override Baking Baking => Baking.Scenery;

    protected override void Draw(Pen pen)
    {
        for (var i = 0; i < 18; i++)
            pen.In(Wood).Shaded(Board).Box((i - 8.5f) * 0.62f, -0.06f, 0, 0.6f, 0.12f, 8.4f, 0.012f);
        for (var i = 0; i < Folds; i++) // folds of cloth, nearer to the audience at the sides
        {
            var x = (i - (Folds - 1) / 2f) * 0.2f;
            var z = 2.5f - 0.045f * x * x + (i % 2 == 0 ? 0.05f : 0);
            const int Pieces = 24; // so that the light has corners
            var (foot, top, breadth) = (new Vector3(x, 0, z), new Vector3(x * 0.995f, 6.4f, z + 0.1f), i % 2 == 0 ? 0.15f : 0.12f);
            pen.In(Curtain).Shaded(Spotlit).Taper(breadth, breadth, 12, [.. Enumerable.Range(0, Pieces + 1).Select(piece => Vector3.Lerp(foot, top, (float)piece / Pieces))]);
            pen.In(Gold).Rod(new(x, 0.06f, z), new(x, 0.2f, z), 0.157f, segments: 12);
        }
        Tub(pen);
    }

    static void Tub(Pen pen)
    {
        pen.In(Blue).Lathe(56, (TubRadius, 0), (TubRadius - 0.08f, TubHeight - 0.05f));
        pen.In(Gold).Lathe(56, (TubRadius + 0.03f, 0), (TubRadius + 0.03f, 0.05f), (TubRadius - 0.01f, 0.06f));
        pen.In(Gold).Lathe(56, (TubRadius - 0.07f, TubHeight - 0.06f), (TubRadius - 0.03f, TubHeight - 0.05f), (TubRadius - 0.03f, TubHeight), (TubRadius - 0.1f, TubHeight));
        pen.In(Cream).Lathe(56, (TubRadius - 0.1f, TubHeight), (0, TubHeight));
        for (var i = 0; i < Stars; i++)
        {
            var side = pen.At(default, new(0, i * 360f / Stars + 22.5f, 0)).At(new(0, TubHeight / 2, -TubRadius + 0.045f), new(-12, 0, 0));
            side.In(Cream).Disc(default, -Vector3.UnitZ, 0.115f, 0.02f, segments: 20);
            side.In(Gold).Disc(new(0, 0, -0.015f), -Vector3.UnitZ, 0.07f, 0.02f, segments: 5);
        }
    }

    /// <summary>Somebody up in the gallery holds a round lamp on what is on show.</summary>
    static Color Spotlit(Vector3 at, Color curtain)
    {
        const float Radius = 1.75f, Soft = 0.25f;
        var way = new Vector2(at.X, at.Y - 1.9f).Length();
        return curtain * (float.Lerp(0.5f, 1.5f, Math.Clamp((Radius - way) / Soft, 0, 1)));
    }

    static Color Board(Vector3 at, Color wood) => wood * (0.8f + 0.3f * Noise.Rough(new(MathF.Floor(at.X / 0.62f) * 3.1f, 3, at.Z * 5)));
}
