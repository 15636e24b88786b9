namespace Game.Battle.Chapters.E8.Music;

/// <summary>Printed on the cloth: lines of music run round the record player, with notes on them.</summary>
sealed class StaveModel : Model
{
    /// <summary>Metres: to the innermost line, and from one to the next.</summary>
    const float Radius = 3.9f, Between = 0.46f;

    const int Lines = 5, Notes = 10;

    static readonly Paint Ink = new(0x6E4E9A, 0);

    protected override Baking Baking => Baking.None;

    protected override void Draw(Pen pen)
    {
        pen = pen.At(0, 0.02f, 0).In(Ink);
        for (var line = 0; line < Lines; line++)
            pen.Lathe(40, (Radius + line * Between + 0.06f, 0), (Radius + line * Between - 0.06f, 0));
        for (var note = 0; note < Notes; note++)
        {
            var head = pen.At(default, turn: new(0, 360 * (note + 0.5f) / Notes, 0)).At(0, 0.01f, -Radius - Between * (0.5f + note * 3 % 4));
            head.At(Matrix4x4.CreateScale(1.35f, 1, 1)).Lathe(10, (0.36f, 0), (0, 0));
            head.Box(0.42f, 0, 0.9f, 0.13f, 0.01f, 1.8f, 0);
            if (note % 2 == 0)
                head.At(new(0.7f, 0, 1.6f), turn: new(0, 35, 0)).Box(0, 0, 0, 0.75f, 0.01f, 0.24f, 0);
        }
    }
}
