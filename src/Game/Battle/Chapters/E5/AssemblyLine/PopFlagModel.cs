namespace Game.Battle.Chapters.E5;

/// <summary>What pops out of a toy gun: a stick with a flag, and a bang on it.</summary>
sealed class PopFlagModel : Model
{
    static readonly Paint Stick = new(0xE9D3A8, 0.2f), Cloth = new(0xFFF8E8, 0), Red = new(0xE8402E, 0), Yellow = new(0xFFC83A, 0);

    protected override Baking Baking => Baking.None;

    protected override void Draw(Pen pen)
    {
        pen.In(Stick).Rod(default, new(0, 1.7f, 0), 0.05f);
        var cloth = pen.At(new(0.62f, 1.25f, 0), turn: new(-65, 0, 0)); // towards the usual camera
        cloth.In(Cloth).Box(0, 0, 0, 1.25f, 0.04f, 0.85f, 0.01f);
        DrawBang(cloth.At(0, 0.03f, 0).In(Red), 0.4f);
        DrawBang(cloth.At(0, 0.04f, 0).In(Yellow), 0.26f);
    }

    static void DrawBang(Pen pen, float radius)
    {
        const int Rays = 9;
        for (var i = 0; i < Rays; i++)
            pen.At(default, turn: new(0, i * 360f / Rays, 0)).Plate([new(-0.35f * radius, 0), new(0.35f * radius, 0), new(0, radius * (i % 2 == 0 ? 1.15f : 0.9f))], 0, 0.01f, 0);
    }
}
