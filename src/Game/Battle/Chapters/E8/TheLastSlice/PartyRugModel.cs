using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E8;

/// <summary>An oval rug with room for a great guest and her cake side by side. It is lightest in its middle, and a string of little flags runs round it.</summary>
sealed class PartyRugModel : Model
{
    const int Flags = 45;

    /// <summary>Half of its width and of its depth, in metres, within the hem.</summary>
    static readonly Vector2 Reach = new(12.2f, 7.7f);

    static readonly Color Lit = Color.Hex(0x66F2DC), Dim = Color.Hex(0x12A2B4);
    static readonly Paint Hem = new(0xFFF3D6, 0, glow: 0.2f);
    static readonly Paint[] Cloth = [.. from tone in new uint[] { 0xFF5FA8, 0xFFFFFF, 0xFFD63C } select new Paint(tone, 0, glow: 0.2f)];

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        pen.At(0, 0.045f, 0).In(Hem).Patch(static angle => RimAt(angle) + 0.5f, square: 9, around: 96);
        pen.At(0, 0.057f, 0).In(new Paint(Dim, 0, Glow: 0.42f))
            .Shaded(static (place, _) => Color.Lerp(Lit, Dim, Ease.Smooth((new Vector2(place.X, place.Z) / Reach).LengthSquared())))
            .Patch(RimAt, square: 1.2f, around: 96);
        var cord = pen.At(0, 0.069f, 0);
        for (var i = 0; i < Flags; i++)
            DrawFlag(cord.In(Cloth[i % Cloth.Length]), i);
    }

    /// <summary>Its tip points to the middle.</summary>
    static void DrawFlag(Pen pen, int number)
    {
        const float Half = 0.44f, Length = 1.4f; // of the way from one to the next, and in metres
        var middle = On(number);
        pen.Triangle(Corner(On(number - Half)), Corner(On(number + Half)), Corner(middle - Length * middle.Normalised()));

        int Corner(Vector3 place) => pen.Corner(place, Vector3.UnitY);
        static Vector3 On(float number) => MathF.SinCos(MathF.Tau * number / Flags) is var way ? new Vector3(Reach.X * way.Cos, 0, Reach.Y * way.Sin) : default;
    }

    /// <summary>How far the oval reaches in a direction, in metres.</summary>
    static float RimAt(float angle)
    {
        var (sine, cosine) = MathF.SinCos(angle);
        return 1 / (new Vector2(cosine, sine) / Reach).Length();
    }
}
