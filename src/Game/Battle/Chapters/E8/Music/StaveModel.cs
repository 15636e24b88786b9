using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E8.Music;

/// <summary>A round mat with the groove of a record, round which the chairs stand. Its lines run out to the right in a wave, and there are great notes on them.</summary>
sealed class StaveModel : Model
{
    /// <summary>Metres: to the edge of the mat, and how far its lines run.</summary>
    const float Edge = 5.8f, Reach = 27;

    /// <summary>How many times as wide as deep the mat is.</summary>
    const float Wider = 1.18f;

    /// <summary>Metres from one line to the next.</summary>
    const float Between = 0.85f;

    const int Lines = 5;

    static readonly Paint Ground = new(0x9A6CDC, 0), Ink = new(0xD9C4F8, 0), Hem = new(0xFFF3D6, 0);

    /// <summary>Metres along the lines, the line on which each note is, and its colour.</summary>
    static readonly (float Along, int Line, uint Color)[] Notes = [(12.9f, 1, 0xFFD24A), (16.6f, 0, 0xFF8FBC), (20.3f, 2, 0xFFF3D6)];

    protected override Baking Baking => Baking.Mat;

    protected override void Draw(Pen pen)
    {
        for (var line = 0; line < Lines; line++)
        {
            var aside = (line - (Lines - 1) / 2f) * Between;
            pen.At(0, 0.02f, 0).In(Hem).Ribbon(along => Wave(along, aside), 3, Reach, 0.11f, steps: 40);
        }
        foreach (var (along, line, color) in Notes)
            DrawNote(pen.At(Wave(along, (line - 1.5f) * Between) is var at ? new Vector3(at.X, 0.05f, at.Y) : default).In(new Paint(color, 0)));
        pen = pen.At(Matrix4x4.CreateScale(Wider, 1, 1));
        pen.At(0, 0.07f, 0).In(Ground).Lathe(64, (Edge, 0), (0, 0));
        Round(Hem, Edge, 0.16f);
        foreach (var radius in new[] { 3.6f, 4.2f, 4.8f, 5.4f })
            Round(Ink, radius, 0.06f);

        void Round(Paint paint, float radius, float half) => pen.At(0, 0.08f, 0).In(paint).Lathe(64, (radius + half, 0), (radius - half, 0));
    }

    static Vector2 Wave(float along, float aside) => new(along, -1.6f + 1.5f * MathF.Sin((along - 5) * 0.36f) + aside);

    /// <param name="pen">In its head. Its neck leads ahead.</param>
    static void DrawNote(Pen pen)
    {
        pen.At(default, turn: new(0, -25, 0)).At(Matrix4x4.CreateScale(1.35f, 1, 1)).Patch(static _ => 0.72f, square: 1, around: 24);
        pen.Ribbon(static along => new(0.78f, along), 0, 3.2f, 0.26f);
        pen.Ribbon(static along => new(0.78f + along, 3.1f - 0.7f * along), 0, 1.2f, 0.52f);
    }
}
