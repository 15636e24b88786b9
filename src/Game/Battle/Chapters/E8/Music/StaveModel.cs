using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E8.Music;

/// <summary>A round mat: lines run round the record player, like the groove of a record, and there are notes on them. The chairs stand outside.</summary>
sealed class StaveModel : Model
{
    /// <summary>Metres: to the edge, to the innermost line, and from one to the next.</summary>
    const float Edge = 6.6f, Radius = 3.8f, Between = 0.7f;

    const int Lines = 4, Notes = 12;

    static readonly Paint Ground = new(0x9A6CDC, 0), Ink = new(0xD9C4F8, 0), Hem = new(0xFFF3D6, 0), Note = new(0x40206C, 0);

    protected override Baking Baking => Baking.Mat;

    protected override void Draw(Pen pen)
    {
        pen.At(0, 0.02f, 0).In(Ground).Lathe(64, (Edge, 0), (0, 0));
        Line(Hem, Edge, 0.16f);
        for (var line = 0; line < Lines; line++)
            Line(Ink, Radius + line * Between, 0.06f);
        for (var i = 0; i < Notes; i++)
            DrawNote(pen.At(default, turn: new(0, 360f / Notes * (i + 0.5f), 0)).At(0, 0.04f, -Radius - Between * (1.2f + i * 5 % 3 * 0.5f)).In(Note));

        void Line(Paint paint, float radius, float half) => pen.At(0, 0.03f, 0).In(paint).Lathe(64, (radius + half, 0), (radius - half, 0));
    }

    /// <param name="pen">In its head. Its neck leads ahead.</param>
    static void DrawNote(Pen pen)
    {
        pen.At(default, turn: new(0, -25, 0)).At(Matrix4x4.CreateScale(1.35f, 1, 1)).Patch(static _ => 0.36f, square: 1, around: 20);
        pen.Ribbon(static along => new(0.4f, along), 0, 1.6f, 0.13f);
        pen.Ribbon(static along => new(0.4f + along, 1.55f - 0.7f * along), 0, 0.6f, 0.26f);
    }
}
