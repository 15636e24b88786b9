namespace Game.Battle.Chapters.E8.Music;

/// <summary>Printed on the cloth: lines run round the record player, like the groove of a record. The chairs stand outside.</summary>
sealed class StaveModel : Model
{
    /// <summary>Metres: to the edge, to the innermost line, and from one to the next.</summary>
    const float Edge = 5.4f, Radius = 3.2f, Between = 0.7f;

    const int Lines = 3;

    static readonly Paint Ground = new(0xB9A0D8, 0), Ink = new(0xD9C8EC, 0), Hem = new(0x7A58A8, 0);

    protected override Baking Baking => Baking.None;

    protected override void Draw(Pen pen)
    {
        pen.At(0, 0.02f, 0).In(Ground).Lathe(48, (Edge, 0), (0, 0));
        Line(Hem, Edge, 0.14f);
        for (var line = 0; line < Lines; line++)
            Line(Ink, Radius + line * Between, 0.05f);

        void Line(Paint paint, float radius, float half) => pen.At(0, 0.03f, 0).In(paint).Lathe(48, (radius + half, 0), (radius - half, 0));
    }
}
