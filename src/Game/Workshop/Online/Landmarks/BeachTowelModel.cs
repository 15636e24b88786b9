using Game.Battlefield.Scenery;

namespace Game.Workshop.Online.Landmarks;

/// <summary>Half a slice of an orange, as large as a team needs it.</summary>
sealed class BeachTowelModel : Model
{
    /// <summary>Metres: from the middle of its straight edge to the peel, and how thick peel and pith are.</summary>
    const float Radius = 8.2f, Peel = 0.45f, Pith = 0.35f;

    /// <summary>Metres by which each segment stays away from the middle, and so from the next.</summary>
    const float Gap = 0.6f;

    const int Segments = 7, Corners = 12;

    static readonly Paint Skin = new(0xFF7010, 0), White = new(0xFFF8E6, 0), Flesh = new(0xFFA030, 0);

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        const float Half = 90f / Segments; // degrees from the middle of a segment to its sides
        pen = pen.At(default, turn: new(0, 180, 0));
        pen.At(0, 0.01f, 0).In(Skin).Round(Radius, 0.5f, square: 3);
        pen.At(0, 0.02f, 0).In(White).Round(Radius - Peel, 0.5f, square: 3);
        for (var i = 0; i < Segments; i++)
            pen.At(default, turn: new(0, -Half * (2 * i + 1), 0)).At(new(Gap, 0.03f, 0), turn: new(0, Half, 0)).In(Flesh).Patch(LengthAt, 0.5f / Segments, square: 3, around: 2 * Segments * Corners);
    }

    /// <summary>Of a segment, whose outer corners are round.</summary>
    static float LengthAt(float angle) => (Radius - Peel - Pith - Gap) * (1 - 0.1f * MathF.Pow(2 * Segments * angle / MathF.PI - 1, 6));
}
