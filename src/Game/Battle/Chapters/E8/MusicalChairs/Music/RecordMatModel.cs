using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E8.Music;

/// <summary>A mat like a record, as large as a dance floor: all chairs stand on it, and whoever wants one.</summary>
sealed class RecordMatModel : Model
{
    /// <summary>Metres from its middle to its edge, ahead; and how many times as far it is to the sides.</summary>
    const float Edge = 11.2f, Wider = 1.25f;

    /// <summary>Metres from one groove to the next, and to the innermost.</summary>
    const float Between = 1.3f, First = 3.2f;

    /// <summary>The share of it on which the light glints, on either side.</summary>
    const float Glint = 0.09f;

    /// <summary>How far the light reaches in which the player begins, in metres.</summary>
    const float Spot = 3.6f;

    static readonly Paint Shellac = new(0x8072E2, 0), Bright = new(0x8E82EC, 0), Groove = new(0xA096F2, 0), Hem = new(0xFFF3D6, 0);
    static readonly Color Lit = Color.Hex(0xFFF6DC);

    /// <summary>Where the player begins, from its middle.</summary>
    public static readonly Vector3 Start = new(0, 0, -8);

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        pen.At(Start + new Vector3(0, 0.043f, 0)).In(Shellac)
            .Shaded(static (place, dark) => Color.Lerp(Lit, dark, Ease.Smooth(Math.Clamp((new Vector2(place.X, place.Z).Length() / Spot - 0.6f) / 0.4f, 0, 1))))
            .Round(Spot, square: 0.3f);
        pen = pen.At(Matrix4x4.CreateScale(Wider, 1, 1));
        pen.At(0, 0.035f, 0).In(Shellac).Round(Edge, square: 3);
        foreach (var way in new[] { 35, 215 })
            pen.At(new(0, 0.04f, 0), turn: new(0, way, 0)).In(Bright).Round(Edge, Glint, square: 3);
        for (var radius = First; radius < Edge - Between / 2; radius += Between)
            Ring(Groove, radius, 0.05f);
        Ring(Hem, Edge, 0.2f);

        void Ring(Paint paint, float radius, float half) => pen.At(0, 0.045f, 0).In(paint).Lathe(72, (radius + half, 0), (radius - half, 0));
    }
}
